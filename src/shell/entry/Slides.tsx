/*
 * Shows the slides in a horizontal pager with buttons below. The current page has two sources, the
 * buttons and the scroll position, and the target ref settles which of them counts while the pager
 * is moving.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonRow } from '../../components/buttons/ButtonRow';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { StartImages } from '../../components/theme/startImages';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { t } from '../../i18n/t';
import { PHONE_WIDTH } from '../phoneWidth';

const slides = [
  { picture: StartImages.S1, words: 'kit_slide_costs' },
  { picture: StartImages.S2, words: 'kit_slide_phone' },
  { picture: StartImages.S3, words: 'kit_slide_bills' },
] as const;
const LAST = slides.length - 1;
const openHome = () => RouterDirector('DASHBOARD_BORROWER_NO_LOGIN');

/** Three pictures that introduce the app; the last leads on. */
export function Slides() {
  // Pages are as wide as the column, not the window; scroll positions are turned into pages with
  // this same width.
  const width = Math.min(useWindowDimensions().width, PHONE_WIDTH);
  const [current, setCurrent] = useState(0);
  const pager = useRef<ScrollViewInstance>(null);
  /** The page that a button has asked for; on the way there the pages in between don't count. */
  const target = useRef<number | null>(null);
  // Sets the page at once, without waiting for the scroll, so a quick second press on the next
  // button goes on from the new page.
  const jumpTo = (index: number) => {
    target.current = index;
    pager.current?.scrollTo({ x: index * width });
    setCurrent(index);
  };
  // With a width of 360, skipping from page 0 asks for position 720. An event at 400 rounds to
  // page 1 and is ignored, as the target is 2; one at 700 rounds to 2, clears the target, and from
  // then on swipes are followed again.
  const follow = (page: number) => {
    if (target.current !== null && target.current !== page) return;
    target.current = null;
    setCurrent(page);
  };
  return (
    <PageContainer>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={event => follow(Math.round(event.nativeEvent.contentOffset.x / width))}
        onTouchStart={() => {
          // A finger may stop the movement before its target. If the target stayed, the pages
          // swiped to would be ignored and the buttons would belong to another page.
          target.current = null;
        }}
        style={styles.pager}
        contentContainerStyle={styles.pages}
      >
        {slides.map(({ picture, words }) => (
          <Image
            key={words}
            imageSource={picture}
            label={t(words)}
            imageResizeMode="cover"
            imageStyle={{ width, height: '100%' }}
          />
        ))}
      </ScrollView>
      <View style={styles.row}>
        {current === LAST ? (
          <ButtonRow button={{ label: t('GET_STARTED'), action: openHome }} />
        ) : (
          <ButtonRow
            button={{ label: t('next_button'), action: () => jumpTo(current + 1), spamAble: true }}
            second={{ label: t('SKIP'), action: () => jumpTo(LAST), spamAble: true }}
          />
        )}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  pages: { height: '100%' },
  row: { padding: 16 },
});

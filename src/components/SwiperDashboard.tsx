/*
 * Lays pages out in a horizontal scroll view, each sized to the measured container, and keeps in
 * `shown` the place of the current one for dots, arrows and autoplay. Arrows and the timer go
 * through `show`, which scrolls and sets `shown`; a drag works the other way, from scroll offset
 * to `shown`. Measuring has to come first, since offsets are multiples of the width.
 */
import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '../i18n/t';
import { Button } from './buttons/Button';
import { Icon } from './Icon';
import { Colors } from './theme/colors';

/**
 * Milliseconds between one page and the next under autoplay.
 */
const ADVANCE = 3500;

interface Props {
  children?: ReactNode;
  /** The page shown first. */
  index?: number;
  /** Goes on by itself until it is touched. */
  autoplay?: boolean;
  showsButtons?: boolean;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  dotColor?: string;
  activeDotColor?: string;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
}

/** Pages side by side, each as large as the place it is given, with a dot for each. */
export function SwiperDashboard({
  children,
  index = 0,
  autoplay = false,
  showsButtons = false,
  dotStyle,
  activeDotStyle,
  dotColor = Colors.SHADE_GREY,
  activeDotColor = Colors.BUTTON_V2_BLUE,
  buttonWrapperStyle,
}: Props) {
  const pages = Children.toArray(children);
  const strip = useRef<ScrollViewInstance>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [shown, setShown] = useState(index);
  const [touched, setTouched] = useState(false);

  const show = (page: number, animated = true) => {
    // Wraps round at both ends: of 4 pages, 4 becomes 0 and -1 becomes 3. The length is added
    // first because `%` keeps the sign of a negative left side.
    const next = (page + pages.length) % pages.length;
    strip.current?.scrollTo({ x: next * size.width, animated });
    setShown(next);
  };
  // `show` is a new function on each render. Through this ref the effects reach the latest one,
  // with the current width and page count, without having to run again for it.
  const latestShow = useRef(show);
  latestShow.current = show;

  // The first page can only be found once the width is known.
  useEffect(() => {
    // At width 0 every page would lie at offset 0. A later change of width also leads back to
    // `index`, without animation.
    if (size.width > 0) latestShow.current(index, false);
  }, [size.width, index]);

  const advances = autoplay && !touched && pages.length > 1;
  useEffect(() => {
    if (!advances) return;
    // One timeout for each page: `show` changes `shown`, which runs the effect again and sets the
    // next. The cleanup drops the pending one when the page changes or a drag begins, so a page
    // reached by an arrow gets its full time too.
    const timer = setTimeout(() => latestShow.current(shown + 1), ADVANCE);
    return () => clearTimeout(timer);
  }, [advances, shown]);

  return (
    <View
      style={styles.whole}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScrollBeginDrag={() => setTouched(true)}
        onScroll={({ nativeEvent }) => {
          // The nearest page counts as shown: at a width of 360, an offset of 500 gives 1 and 560
          // gives 2. The check avoids dividing by 0 before the layout is known.
          if (size.width > 0) setShown(Math.round(nativeEvent.contentOffset.x / size.width));
        }}
      >
        {pages.map((page, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
          <View key={place} collapsable={false} style={size} aria-hidden={place !== shown}>
            {page}
          </View>
        ))}
      </ScrollView>
      {showsButtons && pages.length > 1 && (
        <View style={[styles.buttons, buttonWrapperStyle]} pointerEvents="box-none">
          <Turn label={t('kit_previous')} icon="chevron-left" action={() => show(shown - 1)} />
          <Turn label={t('kit_next')} icon="chevron-right" action={() => show(shown + 1)} />
        </View>
      )}
      {pages.length > 1 && (
        <View
          style={styles.dots}
          accessible
          aria-label={t('kit_page', { page: shown + 1, pages: pages.length })}
          pointerEvents="none"
        >
          {pages.map((_, place) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
              key={place}
              style={[
                styles.dot,
                place === shown
                  ? [{ backgroundColor: activeDotColor }, activeDotStyle]
                  : [{ backgroundColor: dotColor }, dotStyle],
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `buttonSpamAble` lets quick taps turn a page each, instead of being held back by the press
 * guard.
 */
const Turn = ({
  label,
  icon,
  action,
}: {
  label: string;
  icon: 'chevron-left' | 'chevron-right';
  action: () => void;
}) => (
  <Button label={label} action={action} buttonSpamAble buttonStyle={styles.turn}>
    <Icon iconType="material" iconName={icon} iconSize={32} iconColor={Colors.BUTTON_V2_BLUE} />
  </Button>
);

/**
 * `buttons` covers the whole strip; its `box-none` lets drags between the arrows reach the pages
 * below.
 */
const styles = StyleSheet.create({
  whole: { flex: 1, alignSelf: 'stretch' },
  buttons: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { justifyContent: 'center' },
  dots: { position: 'absolute', bottom: 8, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

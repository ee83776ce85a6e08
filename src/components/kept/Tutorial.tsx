/*
 * Covers the screen with a dark layer, fades in a greeting and three sentences, then shows a
 * picture with a button to close it. On mount an effect reads a stored flag; if it is unset, play
 * runs one animation per sentence and calls itself for the next. Past the last sentence the page
 * turns to the picture, and closing is left to the parent through tutorialOnClose.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { read } from '../../core/storage';
import { loginStore } from '../../core/stores/loginStore';
import { tutorialStore } from '../../core/stores/tutorialStore';
import { t } from '../../i18n/t';
import { hasNativeDriver } from '../../platform/drawing/hasNativeDriver';
import { Button } from '../buttons/Button';
import { Image } from '../Image';
import { Text } from '../Text';
import { Colors } from '../theme/colors';
import { Images } from '../theme/images';

/** Each sentence comes, stays and goes; the last one stays until the picture takes its place. */
const sentences = [
  { text: 'TUTORIAL_WELCOME', before: 2000, stays: 1000 },
  { text: 'TUTORIAL_ONLY_KELVORA', before: 0, stays: 2000 },
  { text: 'TUTORIAL_EASY_KELVORA', before: 0, stays: 2000 },
] as const;
/**
 * Milliseconds. The first sentence takes 2000 before, 2000 to come, 1000 to stay and 1000 to go,
 * 6000 in all; the second takes 5000. The last skips the going and takes 4000.
 */
const COMES = 2000;
const GOES = 1000;

/**
 * Makes the animation without starting it; the sequence below does that.
 */
const fade = (value: Animated.Value, toValue: number, duration: number, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, useNativeDriver: hasNativeDriver });

interface Props {
  tutorialVisible?: boolean;
  tutorialOnClose?: () => void;
}

/** Greets whoever opens a home for the first time on this phone, then shows a picture of the home. */
export function Tutorial({ tutorialVisible = false, tutorialOnClose }: Props) {
  const [page, setPage] = useState<'greeting' | 'picture'>('greeting');
  // Holds the button back until the sentences are over.
  const [finished, setFinished] = useState(false);
  const [sentence, setSentence] = useState(0);
  // Refs keep the same animated values through renders, so a new sentence does not reset the
  // opacity or run the effect again.
  const greeting = useRef(new Animated.Value(0)).current;
  const words = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    let playing: Animated.CompositeAnimation | undefined;
    // Guards what may arrive after unmounting: the read of the flag and the end of an animation.
    let isGone = false;
    const play = (index: number) => {
      const step = sentences[index];
      if (isGone) return;
      // Index 3 has no sentence, which is the sign to turn to the picture.
      if (!step) {
        setFinished(true);
        setPage('picture');
        return;
      }
      // Changes the text while its opacity is 0, so the swap is not seen.
      setSentence(index);
      const isLast = index === sentences.length - 1;
      // The name comes with the first sentence alone and goes with it; later its target is 0,
      // where it already is. The first sentence's words wait until the name is fully there.
      playing = Animated.sequence([
        Animated.parallel([fade(greeting, index === 0 ? 1 : 0, COMES), fade(words, 1, COMES, step.before)]),
        Animated.delay(step.stays),
        ...(isLast ? [] : [Animated.parallel([fade(greeting, 0, GOES), fade(words, 0, GOES)])]),
      ]);
      // A stopped animation reports finished as false, which keeps the chain from going on.
      playing.start(({ finished: ended }) => ended && play(index + 1));
    };
    // Any non-empty value counts as seen. The key is only read here, not written.
    void read('firstInstallDashboard').then(known => {
      if (known || isGone) return;
      tutorialStore.onTutorial = true;
      play(0);
    });
    // The mark is set before the stop, so the stop's callback already finds it.
    return () => {
      isGone = true;
      playing?.stop();
    };
  }, [greeting, words]);

  // Comes after the hooks, so the flag is read and the sentences run even while nothing is shown.
  if (!tutorialVisible) return null;
  return (
    <View style={styles.layer}>
      {page === 'greeting' ? (
        <View style={styles.page}>
          <Animated.View style={{ opacity: greeting }}>
            <Text
              textLabel={t('TUTORIAL_HI', { name: loginStore.name ?? '' })}
              kind="figure"
              strong={false}
              textStyle={styles.white}
            />
          </Animated.View>
          <Animated.View style={{ opacity: words }}>
            <Text
              textLabel={t(sentences[sentence]?.text ?? 'TUTORIAL_WELCOME')}
              kind="figure"
              strong={false}
              textFontAlign="center"
              textStyle={styles.white}
            />
          </Animated.View>
        </View>
      ) : (
        <Image
          imageSource={t('languageType') === 'ID' ? Images.Tutor2_id : Images.Tutor2_en}
          imageStyle={styles.picture}
        />
      )}
      <View style={styles.footer}>
        {finished && page === 'greeting' && <Choice text={t('next_button')} action={() => setPage('picture')} />}
        {finished && page === 'picture' && (
          <Choice text={t('LABEL_GLOBAL_CAPS_I_UNDERSTAND')} action={tutorialOnClose} />
        )}
      </View>
    </View>
  );
}

const Choice = ({ text, action }: { text: string; action?: () => void }) => (
  <Button buttonSpamAble action={action} buttonStyle={styles.choice}>
    <Text textLabel={text} kind="small" textStyle={styles.white} />
  </Button>
);

/**
 * The footer keeps its height while empty, so the button's arrival does not move the picture.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  page: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 },
  white: { color: Colors.WHITE },
  picture: { flex: 1, width: '100%', height: undefined },
  footer: { flexDirection: 'row', height: 50 },
  choice: { flex: 1, justifyContent: 'center' },
});

import { createContext, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackKey } from './BackKey';
import { useSettled } from './parts/useSettled';

/** Whether buttons here may be pressed: keys and screen readers reach them past `pointerEvents`. Asked at each press. */
export const Seen = createContext({ current: true });

/** In milliseconds. Whoever still taps for his answer would close it unseen, and might file or pay once more. */
const FIRST_LOOK = 1000;

const stay = () => {};

/** Around a page that tells what became of a submit: for its first second in sight nothing closes it. */
export function FirstLook({ children }: { children: ReactNode }) {
  const isSeen = useSettled(FIRST_LOOK);
  const newest = useRef(isSeen);
  newest.current = isSeen;
  return (
    <View style={styles.whole}>
      {!isSeen && <BackKey action={stay} />}
      <Seen value={newest}>{children}</Seen>
      {/* Takes the taps. Browsers give them to whatever in it has `pointerEvents` of its own. */}
      {!isSeen && <View aria-hidden style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });

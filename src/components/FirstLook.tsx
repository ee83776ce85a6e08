import { createContext, type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FIRST_LOOK } from '../platform/dialogs/secondTap';
import { BackKey } from './BackKey';
import { useSettled } from './parts/useSettled';

/** Whether buttons here may be pressed: keys and screen readers reach them past `pointerEvents`. Asked at each press. */
export const Seen = createContext({ current: true });

const stay = () => {};

/** Until it has been seen, neither a button in it nor the back key does anything. */
export function UntilSeen({ isSeen, children }: { isSeen: boolean; children: ReactNode }) {
  const newest = useRef(isSeen);
  newest.current = isSeen;
  return (
    <>
      {!isSeen && <BackKey action={stay} />}
      <Seen value={newest}>{children}</Seen>
    </>
  );
}

/** Around a page that tells what became of a submit: for its first second in sight nothing closes it. */
export function FirstLook({ children }: { children: ReactNode }) {
  const isSeen = useSettled(FIRST_LOOK);
  return (
    <View style={styles.whole}>
      <UntilSeen isSeen={isSeen}>{children}</UntilSeen>
      {/* Takes the taps. Browsers give them to whatever in it has `pointerEvents` of its own. */}
      {!isSeen && <View aria-hidden style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });

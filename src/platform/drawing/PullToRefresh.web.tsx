import { type ReactNode, useRef, useState } from 'react';
import {
  ActivityIndicator,
  PanResponder,
  type RefreshControlProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';

/** Whoever draws the list down so far means it. */
const FAR = 64;

interface Props extends Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'style'> {
  /** The list; it comes from the list itself. */
  children?: ReactNode;
}

/** In browsers lists can't be drawn down, so this watches the finger, or the mouse, itself. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: Props) {
  const [drawn, setDrawn] = useState(0);
  const box = useRef<ViewInstance>(null);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;

  const [pan] = useState(() => {
    const isAtTop = () => ((box.current as unknown as HTMLElement | null)?.lastElementChild?.scrollTop ?? 1) <= 0;
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) => dy > 8 && dy > 2 * Math.abs(dx) && isAtTop(),
      onPanResponderMove: (_event, { dy }) => setDrawn(Math.max(0, Math.min(dy, FAR))),
      onPanResponderRelease: (_event, { dy }) => {
        setDrawn(0);
        if (dy >= FAR) refresh.current?.();
      },
      onPanResponderTerminate: () => setDrawn(0),
    });
  });

  return (
    <View ref={box} style={[style, styles.box]} {...pan.panHandlers}>
      {(refreshing || drawn > 0) && (
        <View style={[styles.sign, { height: refreshing ? FAR : drawn }]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // It gets the list's own style, and would be a second scroller around it.
  box: { overflow: 'hidden', transform: 'none' },
  sign: { overflow: 'hidden', justifyContent: 'center' },
});

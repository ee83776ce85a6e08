import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type StackNavigationState,
  StackRouter,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createContext, useEffect, useLayoutEffect, useReducer, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { afterNextFrame } from '../../platform/drawing/afterNextFrame';
import { laidOut } from '../../platform/drawing/laidOut';
import { outOfSight } from '../../platform/drawing/outOfSight';
import { arrange, type Cards, type StackCard, settle } from './cards';
import { type Actions, type Events, SLIDE } from './motion';

type State = StackNavigationState<ParamListBase>;
/** `atOnce`: the screen comes and goes in one frame. */
type Options = { atOnce?: boolean };
type Navigation = NavigationProp<ParamListBase, string, undefined, State, Options>;
type Props = DefaultNavigatorOptions<ParamListBase, undefined, State, Options, Events, Navigation>;

/** How far the screen below moves along, in widths of the stack, and how dark it gets. */
const BELOW = -0.3;
const SHADE = 0.07;

function StackNavigator(props: Props) {
  const { state, describe, descriptors, render } = useNavigationBuilder<State, object, Actions, Options, Events>(
    StackRouter,
    props,
  );
  const cards = useRef<Cards>({ all: [] });
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const screens = state.routes.map(({ key }) => {
    const screen = descriptors[key];
    return { key, content: screen?.render(), slides: !screen?.options.atOnce };
  });
  cards.current = arrange(cards.current, screens);
  const { all, moving } = cards.current;

  const { shift, isGone } = moving ?? {};
  useEffect(() => {
    if (!shift) return;
    let isNewest = true;
    const slide = () =>
      isNewest &&
      Animated.spring(shift, { ...SLIDE, toValue: isGone ? 1 : 0 }).start(({ finished }) => {
        // A newer move ends for both.
        if (!finished || !isNewest) return;
        cards.current = settle(cards.current);
        redraw();
      });
    // What is new must be there before it moves: phones would drop its first frames.
    if (isGone) slide();
    else void afterNextFrame().then(slide);
    return () => {
      isNewest = false;
    };
  }, [shift, isGone]);

  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const top = all.findLast(card => !card.isGone);
  const waiting = state.preloadedRoutes.map(route => {
    const content = describe(route, true).render();
    return { key: route.key, content, slides: true, shift: NOWHERE, isGone: false, isCovered: true };
  });
  return render(
    <View style={styles.stack} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {[...all, ...waiting].map((card, index) => (
        <Layer
          key={card.key}
          card={card}
          above={card.isCovered ? undefined : all[index + 1]}
          width={width}
          isOnTop={card === top}
          isWaiting={index >= all.length}
          // The second tap on a back button must not reach the screen that the first has uncovered.
          isDeaf={card !== top || isGone === true}
        />
      ))}
    </View>,
  );
}

/** Of a screen: prepared for a move that may happen, open, or left and on its way out. */
export const Presence = createContext<'waiting' | 'open' | 'left'>('open');
const NOWHERE = new Animated.Value(0);

type LayerProps = {
  card: StackCard;
  above?: StackCard;
  width: number;
  isOnTop: boolean;
  isWaiting: boolean;
  isDeaf: boolean;
};

/** One screen. While others lie above it, it stays as it is and is only not drawn. */
function Layer({ card: { content, shift, isCovered, isGone }, above, width, isOnTop, isWaiting, isDeaf }: LayerProps) {
  // Before the next screen is there, which may open the keyboard for a field of its own.
  useLayoutEffect(() => (isOnTop ? () => Keyboard.dismiss() : undefined), [isOnTop]);
  const between = (away: number, there: number) => ({ inputRange: [0, 1], outputRange: [there, away] });
  const translateX = shift.interpolate(between(width, 0));
  const along = above && { translateX: above.shift.interpolate(between(0, BELOW * width)) };
  return (
    <Animated.View
      aria-hidden={!isOnTop}
      style={[
        styles.screen,
        { pointerEvents: isDeaf ? 'none' : 'auto', transform: along ? [{ translateX }, along] : [{ translateX }] },
        isWaiting ? laidOut : isCovered && outOfSight,
      ]}
    >
      <Presence value={isWaiting ? 'waiting' : isGone ? 'left' : 'open'}>{content}</Presence>
      {above && <Animated.View style={[styles.shade, { opacity: above.shift.interpolate(between(0, SHADE)) }]} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  screen: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: 'white' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'black', pointerEvents: 'none' },
});

/**
 * Screens that slide over one another from the right edge, as phones do it. The app draws its stack and drawer itself, which
 * spares each start the gesture and animation libraries of the ready-made ones.
 */
export const Stack: TypedNavigator<{
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: State;
  ScreenOptions: Options;
  EventMap: Events;
  NavigationList: Record<string, Navigation>;
  Navigator: typeof StackNavigator;
}> = createNavigatorFactory(StackNavigator)();

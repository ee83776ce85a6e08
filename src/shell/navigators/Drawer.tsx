/*
 * Builds a navigator that shows one page with a menu sliding in from the right. The router's state
 * says whether the drawer is open, while `share`, from 0 for shut to 1 for open, says how far out
 * it is drawn. A tap on the veil or a finished swipe dispatches an action, and the changed state
 * then starts the spring. `isOut` keeps the menu displayed until a closing spring has ended.
 */
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  DrawerActions,
  type DrawerNavigationState,
  DrawerRouter,
  type NavigationProp,
  type ParamListBase,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { DrawerIsOpen } from '../../core/navigation/DrawerIsOpen';
import { type Actions, type Events, SLIDE } from './motion';
import { useSwipe } from './useSwipe';

type State = DrawerNavigationState<ParamListBase>;
type Navigation = NavigationProp<ParamListBase, string, undefined, State>;
type Props = DefaultNavigatorOptions<ParamListBase, undefined, State, object, Events, Navigation> & {
  /** What lies in the drawer. */
  menu: ReactNode;
  width: number;
  /** What a tap beside the open drawer does, for screen readers. */
  closeLabel: string;
  /** No swipe moves it. */
  isLocked: boolean;
};

function DrawerNavigator({ menu, width, closeLabel, isLocked, ...props }: Props) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<State, object, Actions, object, Events>(
    DrawerRouter,
    props,
  );
  // `DrawerRouter` keeps such an entry while the drawer differs from its default status, which is
  // closed unless set otherwise.
  const isOpen = state.history.some(entry => entry.type === 'drawer');
  // From its first move to the end of its last.
  const [isOut, setIsOut] = useState(isOpen);
  // Set while rendering, so React draws again before it commits and the menu is displayed when the
  // spring starts. The condition keeps this from looping.
  if (isOpen && !isOut) setIsOut(true);

  const [share] = useState(() => new Animated.Value(0));
  const slide = useCallback(
    (opens: boolean) =>
      Animated.spring(share, { ...SLIDE, toValue: opens ? 1 : 0 }).start(({ finished }) => {
        // A spring that is interrupted reports `finished` as false. The menu then stays displayed
        // for the newer move.
        if (finished && !opens) setIsOut(false);
      }),
    [share],
  );
  useEffect(() => {
    if (isOut) slide(isOpen);
  }, [isOut, isOpen, slide]);

  // `target` names this navigator's state, so no other navigator takes the action.
  const move = (opens: boolean) =>
    navigation.dispatch({ ...(opens ? DrawerActions.openDrawer() : DrawerActions.closeDrawer()), target: state.key });
  const swipe = useSwipe({
    isOpen,
    isLocked,
    drag: distance => {
      setIsOut(true);
      // A finger moving left gives a negative distance. At a width of 300, -120 from shut gives
      // 0.4, and 75 from open gives 0.75; beyond the ends the value is held at 0 or 1.
      share.setValue(Math.min(1, Math.max(0, (isOpen ? 1 : 0) - distance / width)));
    },
    // Letting go where the drawer already stood changes no state, so no effect would run and the
    // spring must be started here. Otherwise the dispatched action changes `isOpen`, and the
    // effect slides.
    release: opens => (opens === isOpen ? slide(opens) : move(opens)),
  });

  const [route] = state.routes;
  // At 0 the menu lies its whole width to the right, at 1 it is in place; a share of 0.4 at 300
  // leaves it 180 away.
  const translateX = share.interpolate({ inputRange: [0, 1], outputRange: [width, 0] });
  return render(
    <View style={styles.page} {...swipe}>
      <View collapsable={false} aria-hidden={isOpen} style={styles.page}>
        {route && descriptors[route.key]?.render()}
      </View>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.veil, { opacity: share, pointerEvents: isOpen ? 'auto' : 'none' }]}
      >
        <Pressable
          role="button"
          aria-label={closeLabel}
          disabled={!isOpen}
          onPress={() => move(false)}
          style={styles.page}
        />
      </Animated.View>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.drawer, !isOut && styles.away, { width, transform: [{ translateX }] }]}
      >
        <DrawerIsOpen value={isOpen}>{menu}</DrawerIsOpen>
      </Animated.View>
    </View>,
  );
}

/**
 * `maxWidth` may draw the menu narrower than `width`: on a page of 320, 300 becomes 272. The shift
 * still uses 300, so a shut drawer lies fully outside.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  drawer: { position: 'absolute', top: 0, bottom: 0, right: 0, maxWidth: '85%', backgroundColor: 'white' },
  away: { display: 'none' },
});

/** A screen with a drawer at its right edge. */
export const Drawer: TypedNavigator<{
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: State;
  ScreenOptions: object;
  EventMap: Events;
  NavigationList: Record<string, Navigation>;
  Navigator: typeof DrawerNavigator;
}> = createNavigatorFactory(DrawerNavigator)();

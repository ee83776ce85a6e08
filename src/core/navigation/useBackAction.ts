import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useRef } from 'react';
import { backButtonStore } from '../stores/backButtonStore';
import { NavigationService } from './navigationService';

/**
 * What the hardware back key does while this screen is on top; null makes the key do nothing there.
 * The entry comes when the screen gets the focus and goes when it loses it, whatever way it was left.
 */
export function useBackAction(action: (() => void) | null): void {
  const newest = useRef(action);
  newest.current = action;
  const blocks = action === null;
  const navigation = useContext(NavigationContext);
  const scene = useContext(NavigationRouteContext)?.name;

  // Before the screen is painted: a later effect would leave the key dead, or with the last screen, for a moment.
  useLayoutEffect(() => {
    let entry: object | undefined;
    const leave = () => {
      backButtonStore.action = backButtonStore.action.filter(other => other !== entry);
    };
    const enter = () => {
      leave();
      const currentScene = scene ?? NavigationService.currentScene() ?? '';
      backButtonStore.action.push({ currentScene, action: blocks ? null : () => newest.current?.() });
      // The store keeps a copy of its own.
      entry = backButtonStore.action.at(-1);
    };
    if (navigation?.isFocused() ?? true) enter();
    const stopListening = [navigation?.addListener('focus', enter), navigation?.addListener('blur', leave)];
    return () => {
      for (const stop of stopListening) stop?.();
      leave();
    };
  }, [navigation, scene, blocks]);
}

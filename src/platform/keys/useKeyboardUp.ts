/*
 * Starts from what `Keyboard` knows at the first render, then follows its events: a keyboard that
 * is already up sends none to a component that comes later.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the keyboard covers a part of the screen. */
export function useKeyboardUp(): boolean {
  const [isUp, setIsUp] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setIsUp(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setIsUp(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isUp;
}

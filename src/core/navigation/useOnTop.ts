import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';

/**
 * Runs `enter` whenever the screen comes on top, also when it is uncovered again, and what `enter` gives back when it is
 * covered or left. The component isn't drawn anew for it.
 */
export function useVisits(enter: () => undefined | (() => void)): void {
  const newest = useRef(enter);
  newest.current = enter;
  const navigation = useContext(NavigationContext);

  useEffect(() => {
    let leave: undefined | (() => void);
    let entered = false;
    const onFocus = () => {
      if (entered) return;
      entered = true;
      leave = newest.current();
    };
    const onBlur = () => {
      entered = false;
      leave?.();
      leave = undefined;
    };
    if (navigation?.isFocused() ?? true) onFocus();
    const stopListening = [navigation?.addListener('focus', onFocus), navigation?.addListener('blur', onBlur)];
    return () => {
      for (const stop of stopListening) stop?.();
      leave?.();
    };
  }, [navigation]);
}

/** Whether the screen is on top. */
export function useOnTop(): boolean {
  const navigation = useContext(NavigationContext);
  const [isOnTop, setIsOnTop] = useState(navigation?.isFocused() ?? true);
  useVisits(() => {
    setIsOnTop(true);
    return () => setIsOnTop(false);
  });
  return isOnTop;
}

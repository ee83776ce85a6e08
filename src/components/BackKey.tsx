import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect, useRef } from 'react';
import { hardwareBack } from '../platform/keys/hardwareBack';

/** While it is drawn, the back key runs this action and nothing below hears it. On a covered screen it is deaf. */
export function BackKey({ action }: { action: () => void }) {
  const newest = useRef(action);
  newest.current = action;
  const screen = useContext(NavigationContext);
  // With the paint, not after it: the key must neither miss what has just opened nor stay with what has gone.
  useLayoutEffect(
    () =>
      hardwareBack.listen(() => {
        if (screen && !screen.isFocused()) return false;
        newest.current();
        return true;
      }),
    [screen],
  );
  return null;
}

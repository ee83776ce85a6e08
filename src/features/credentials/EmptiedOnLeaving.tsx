import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useCallback, useEffect, useState } from 'react';
import { createStore } from '../../core/createStore';
import { useVisits } from '../../core/navigation/useOnTop';
import { onLongAway } from './onLongAway';

/**
 * Makes its content anew once another screen covers it, or the app was left for long, so that no password, PIN or code
 * waits in a field for whoever holds the phone by then.
 */
export const EmptiedOnLeaving = observer(function EmptiedOnLeaving({ children }: { children: ReactNode }) {
  // A store, as its changes are drawn before the next frame: the app's privacy cover goes with the same one.
  const [content] = useState(() => createStore(() => ({ visit: 0 })));
  const empty = useCallback(() => {
    content.visit += 1;
  }, [content]);
  useVisits(() => empty);
  useEffect(() => onLongAway(empty), [empty]);
  return <Fragment key={content.visit}>{children}</Fragment>;
});

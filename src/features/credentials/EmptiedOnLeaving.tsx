import { Fragment, type ReactNode, useState } from 'react';
import { useVisits } from '../../core/navigation/useOnTop';

/** Makes its content anew once another screen covers it, so that no password, PIN or code waits in a field. */
export function EmptiedOnLeaving({ children }: { children: ReactNode }) {
  const [visit, setVisit] = useState(0);
  useVisits(() => () => setVisit(count => count + 1));
  return <Fragment key={visit}>{children}</Fragment>;
}

import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { View } from 'react-native';

/** Given by the screen that scrolls: brings a view into sight. */
export const ShowView = createContext<((view: View) => void) | undefined>(undefined);

/** Comes into sight when the form points at its field. */
export function FieldPlace({ calls, children }: { calls: number; children: ReactNode }) {
  const view = useRef<View>(null);
  const show = useContext(ShowView);
  useEffect(() => {
    if (calls > 0 && view.current) show?.(view.current);
  }, [calls, show]);
  return (
    <View ref={view} collapsable={false}>
      {children}
    </View>
  );
}

import { createContext, type RefCallback, type RefObject, useEffect, useRef, useState } from 'react';
import type { TextInstance, ViewInstance } from 'react-native';
import { focusOn } from '../../platform/keys/focusOn';

/** Takes every heading inside a page or dialog. */
export const TitlePlace = createContext<RefCallback<TextInstance> | undefined>(undefined);

/** Leads who hears the screen to the title of a page or dialog once that is there: to its first heading, or to all of it. */
export function useTitle(isThere: boolean, whole?: RefObject<ViewInstance | null>): RefCallback<TextInstance> {
  const title = useRef<TextInstance>(null);
  useEffect(() => {
    const first = title.current ?? whole?.current;
    if (isThere && first) focusOn(first);
  }, [isThere, whole]);
  const [take] = useState(() => (heading: TextInstance | null) => {
    title.current ??= heading;
    return () => {
      if (title.current === heading) title.current = null;
    };
  });
  return take;
}

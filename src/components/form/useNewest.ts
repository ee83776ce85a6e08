import { useCallback, useEffect, useRef, useState } from 'react';

interface State<Value> {
  value?: Value;
  isAsking: boolean;
  hasFailed: boolean;
}

/**
 * Asks the server for what depends on a choice. A new question empties the old answer at once, and answers to old
 * questions are dropped, as are those that come after leaving. `load` gives nothing when it failed.
 */
export function useNewest<Question extends unknown[], Value>(
  load: (...question: Question) => Promise<Value | undefined>,
) {
  const [state, setState] = useState<State<Value>>({ isAsking: false, hasFailed: false });
  const latestLoad = useRef(load);
  latestLoad.current = load;
  const newest = useRef(0);

  const forget = useCallback(() => {
    newest.current += 1;
    setState({ isAsking: false, hasFailed: false });
  }, []);

  /** Gives the answer too, unless it is no longer wanted. */
  const ask = useCallback(async (...question: Question): Promise<Value | undefined> => {
    newest.current += 1;
    const mine = newest.current;
    setState({ isAsking: true, hasFailed: false });
    let value: Value | undefined;
    try {
      value = await latestLoad.current(...question);
    } finally {
      if (mine === newest.current) setState({ value, isAsking: false, hasFailed: value === undefined });
    }
    return mine === newest.current ? value : undefined;
  }, []);

  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );
  return { ...state, ask, forget };
}

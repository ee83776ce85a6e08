import { useCallback, useEffect, useRef, useState } from 'react';
import { Refusal } from '../../core/Refusal';

interface State<Value> {
  value?: Value;
  isAsking: boolean;
  hasFailed: boolean;
  /** What the server said, when it has answered and refused. */
  refusal?: string;
}

/** The same state again draws nothing, so that quick questions, as from a slider, cost no frames. */
const turn =
  <Value>(next: State<Value>) =>
  (old: State<Value>): State<Value> =>
    old.value === undefined && old.isAsking === next.isAsking && old.hasFailed === next.hasFailed ? old : next;

/**
 * Asks the server for what depends on a choice. A new question empties the old answer at once, and answers to old
 * questions are dropped, as are those that come after leaving. `load` gives nothing when it failed.
 */
export function useNewest<Question extends unknown[], Value>(
  load: (...question: Question) => Promise<Value | Refusal | undefined>,
) {
  const [state, setState] = useState<State<Value>>({ isAsking: false, hasFailed: false });
  const latestLoad = useRef(load);
  latestLoad.current = load;
  const newest = useRef(0);

  const forget = useCallback(() => {
    newest.current += 1;
    setState(turn({ isAsking: false, hasFailed: false }));
  }, []);

  /** Gives the answer too, unless it is no longer wanted. */
  const ask = useCallback(async (...question: Question): Promise<Value | undefined> => {
    newest.current += 1;
    const mine = newest.current;
    setState(turn({ isAsking: true, hasFailed: false }));
    let value: Value | undefined;
    let refusal: string | undefined;
    try {
      const found = await latestLoad.current(...question);
      if (found instanceof Refusal) refusal = found.message;
      else value = found;
    } finally {
      if (mine === newest.current) setState({ value, isAsking: false, hasFailed: value === undefined, refusal });
    }
    return mine === newest.current ? value : undefined;
  }, []);

  /** Asks for a known answer anew. That one stays until a newer has come. */
  const refresh = useCallback(async (...question: Question): Promise<Value | undefined> => {
    newest.current += 1;
    const mine = newest.current;
    const found = await latestLoad.current(...question);
    if (mine !== newest.current || found === undefined || found instanceof Refusal) return undefined;
    setState({ value: found, isAsking: false, hasFailed: false });
    return found;
  }, []);

  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );
  return { ...state, ask, refresh, forget };
}

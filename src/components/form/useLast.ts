import { useRef } from 'react';

/** The last value that there was: it stays in sight while the same is asked for anew. */
export function useLast<Value>(value: Value | undefined): Value | undefined {
  const last = useRef(value);
  last.current = value ?? last.current;
  return last.current;
}

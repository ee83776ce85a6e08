import { useEffect, useState } from 'react';

/** As long as the second tap of a double one may take, in milliseconds. */
const DOUBLE_TAP = 500;

/** False while a tap may still be meant for what lay here before. */
export function useSettled(): boolean {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}

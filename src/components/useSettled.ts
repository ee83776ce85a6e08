import { useEffect, useState } from 'react';

/** Nobody sees what has just appeared and taps it sooner, in milliseconds. The second tap of a double one is. */
const REACTION = 300;

/** False while a tap may still be meant for what lay here before. */
export function useSettled(): boolean {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), REACTION);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}

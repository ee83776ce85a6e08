import { useEffect, useState } from 'react';

/** Quick answers come sooner: a loading mark for them would only flash, and cost the phone time that they need. */
const LATE = 300;

/** True once this has been there for so many milliseconds. */
export function useLate(delay = LATE): boolean {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return isLate;
}

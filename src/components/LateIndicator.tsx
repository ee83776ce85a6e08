import { useEffect, useState } from 'react';
import { ActivityIndicator } from './ActivityIndicator';

const DELAY = 300;

/** The loading mark for what rarely takes long: quick answers don't let it flash. */
export function LateIndicator({ indicatorSize }: { indicatorSize: number }) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <ActivityIndicator indicatorSize={indicatorSize} />;
}

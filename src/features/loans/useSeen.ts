import { useEffect, useState } from 'react';

/** Milliseconds that he needs to see something and let go of a tap that was meant for what stood there before. */
const REACTION = 500;

/** False at first for what comes by itself; true again when there is nothing of the kind. */
export function useSeen(news: object | undefined): boolean {
  const [seen, setSeen] = useState<object>();
  useEffect(() => {
    if (!news) return undefined;
    const timer = setTimeout(() => setSeen(news), REACTION);
    return () => clearTimeout(timer);
  }, [news]);
  return !news || seen === news;
}

import { useMemo, useRef, useState } from 'react';
import { rewritesWords } from '../../platform/keys/caret';

interface Word {
  text: string;
  /** If the app still has this, it has not taken what was typed. */
  refusal?: string;
}

/**
 * Under keyboards that write a word anew with each letter, a field shows it as it was typed until he leaves, and not as
 * the app has it; but a value from elsewhere at once.
 */
export function useTypedWord(value: string, tidied: string) {
  const isInside = useRef(false);
  const [word, setWord] = useState<Word>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the app has made of this word, and not what came later
  const made = useMemo(() => value, [word]);
  const shown = word && value === made && value !== word.refusal ? word.text : tidied;
  return {
    shown,
    enter: () => {
      isInside.current = true;
    },
    leave: () => {
      isInside.current = false;
      setWord(undefined);
    },
    /** What was typed, if it may stay, and the value that the app has been given for it. */
    type: (text: string | undefined, given: string) => {
      const stays = text !== undefined && isInside.current && rewritesWords();
      setWord(stays ? { text, refusal: given !== value && text !== shown ? value : undefined } : undefined);
    },
  };
}

import { useEffect } from 'react';
import { useNewest } from '../../components/form/useNewest';
import { refusalOf } from '../../network/accepted';
import { type Answer, isSuccess } from '../../network/answer';

/** Asks for a server text that a page needs and the app's start didn't get. Once that has failed, `ask` tries again. */
export function useMissingText(isMissing: boolean, load?: () => Promise<Answer>) {
  const {
    value: hasCome,
    hasFailed,
    refusal,
    ask,
  } = useNewest(async () => {
    const answer = await load?.();
    return answer && (isSuccess(answer) || refusalOf(answer));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens.
  useEffect(() => {
    if (isMissing) void ask();
  }, []);
  return { hasCome, hasFailed, refusal, ask };
}

import { useRef, useState } from 'react';
import { Dialog } from '../../components/Dialog';
import { type Wording, word } from '../../components/form';
import { Notice } from '../../components/Notice';
import { openHome } from '../../core/navigation/openHome';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { whileLoading } from '../../core/overlays/whileLoading';
import { t } from '../../i18n/t';
import type { Answer, RealAnswer } from '../../network/answer';
import { doubtProcess } from '../standing/lastStanding';

interface Options {
  /** The statuses that lead on; "SUCCESS" alone if not given. */
  accepts?: (status: string) => boolean;
  /** The words of a refusal stand in quotes. */
  quoted?: boolean;
}

interface Place {
  /** Where the borrower learns what became of it, if the home doesn't show it. */
  follow?: Wording;
}

/**
 * Hands in an application for a loan or a limit, once. When its answer is lost nobody knows whether the server has it:
 * from then on this page files nothing more, and shows where to look. The page draws `unknownOutcome`.
 */
export function useFiling({ follow }: Place = {}) {
  const state = useRef<'free' | 'sending' | 'unknown'>('free');
  const [isTelling, setIsTelling] = useState(false);

  /** `send` is called with what leaves the telling of an unknown outcome to this page. Gives the answer of a success. */
  async function file(
    send: (options: { tellsUnknown: true }) => Promise<Answer>,
    { accepts = status => status === 'SUCCESS', quoted = false }: Options = {},
  ): Promise<RealAnswer | undefined> {
    if (state.current === 'unknown') setIsTelling(true);
    if (state.current !== 'free') return undefined;
    state.current = 'sending';
    let answer: Answer | undefined;
    try {
      answer = await whileLoading(send({ tellsUnknown: true }), 'loading_application');
    } finally {
      const isLost = answer?.kind === 'none' && answer.reason === 'outcomeUnknown';
      state.current = isLost ? 'unknown' : 'free';
      setIsTelling(isLost);
      if (isLost) doubtProcess();
    }
    if (answer.kind === 'none') return undefined;
    if (accepts(answer.status)) return answer;
    CustomAlert(quoted ? JSON.stringify(answer.message) : answer.message);
    return undefined;
  }

  const unknownOutcome = (
    <Dialog
      visible={isTelling}
      close={() => setIsTelling(false)}
      title={t('loan_unknown')}
      text={[t('loan_unknown_text'), word(follow)].filter(Boolean).join(' ')}
      button={{ label: t(follow ? 'kit_home' : 'loan_look_home'), action: openHome }}
    >
      <Notice tone="doubtful" title={t('loan_unknown_wait')} text={t('loan_unknown_why')} />
    </Dialog>
  );
  return { file, unknownOutcome };
}

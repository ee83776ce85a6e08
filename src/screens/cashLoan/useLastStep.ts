import { type ComponentProps, useRef, useState } from 'react';
import { tell } from '../../core/dialogs';
import { openOutcome } from '../../core/navigation/RouterDirector';
import { useVisits } from '../../core/navigation/useOnTop';
import { type Moment, rememberMoment } from '../../core/visit';
import { fileCashLoan } from '../../features/cashLoan/fileCashLoan';
import { handInCashLoan } from '../../features/cashLoan/handInCashLoan';
import { useFiling } from '../../features/loans/useFiling';
import type { ContactsPage } from '../../features/registration';
import { requestInAppReview } from '../../features/registration/requestInAppReview';
import { t } from '../../i18n/t';
import type { RealAnswer } from '../../network/answer';
import { loadSteps, missingBeside, openStep, type StepCode } from './steps';

const REVIEW_AFTER = 3000;

function tellAtHome({ message }: RealAnswer): void {
  openOutcome('DASHBOARD_BORROWER');
  tell(message);
}

interface Settings {
  /** What the page has saved. */
  given?: unknown;
  /** Opens what says that the server has the application; the home if not given. */
  onFiled?: (answer: RealAnswer) => void;
  /** Hears the status of each answer. */
  tracks?: (status: string) => void;
}

/**
 * Hands the application in after a step. The server alone decides whether it is complete; once it has refused, the page
 * leads to the step that its list still misses, until `given` is changed. The page draws `unknownOutcome`.
 */
export function useLastStep(here: StepCode, { given, onFiled = tellAtHome, tracks }: Settings = {}) {
  const { file, unknownOutcome } = useFiling('registration');
  const [refused, setRefused] = useState<{ given: unknown }>();
  const missing = missingBeside(here);
  const [next] = missing;
  const moment = useRef<Moment>(undefined);
  useVisits(() => {
    moment.current = rememberMoment();
  });

  async function send(): Promise<void> {
    const filed = await file(async options => {
      const answer = await fileCashLoan(options);
      if (answer.kind === 'answer') tracks?.(answer.status);
      return answer;
    });
    if (filed) {
      onFiled(filed);
      // Wherever the borrower is by then.
      setTimeout(() => void requestInAppReview('In-app Review - Submit data/Submit pengajuan'), REVIEW_AFTER);
    } else {
      await loadSteps();
      setRefused({ given });
    }
  }

  /** The step is saved by now, and he may have been led to another one meanwhile. */
  async function handIn(): Promise<void> {
    if (!moment.current?.isElsewhere()) await handInCashLoan(send);
  }

  return {
    handIn,
    unknownOutcome,
    foot: {
      line: next
        ? { text: t('steps_empty', { steps: missing.map(({ list }) => list).join(', ') }) }
        : 'next_data_filed',
      way:
        next && refused && refused.given === given
          ? { label: next.list, action: () => openStep(next.code) }
          : undefined,
    } satisfies Pick<ComponentProps<typeof ContactsPage>, 'line' | 'way'>,
  };
}

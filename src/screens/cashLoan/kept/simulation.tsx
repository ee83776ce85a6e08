/*
 * Shows the shared loan sliders with the settings of the current simulation, in an older look and
 * with a dialog before going on.
 */
import { TermCondition } from '../../../components/terms/TermCondition';
import { askNatively } from '../../../core/dialogs';
import { LoanSliders, type SliderLoan } from '../../../features/loans';
import { t } from '../../../i18n/t';
import { amountWords } from '../loanAnswers';
import { costsWith, goOn, simulation } from '../simulation';

/**
 * The spread comes first so that the keys below win; `ending` is replaced whole, not merged with
 * the simulation's.
 */
const older: SliderLoan = {
  ...simulation,
  title: 'APPLY_LOAN_PULSA',
  look: 'navy',
  showHomeButton: true,
  costs: costsWith(''),
  amountWords,
  amountEnds: ['Rp. 1 Jt', 'Rp. 7,5 Jt'],
  terms: <TermCondition agreeLabel="" termLabel={t('syarat_ketentuan_kasviro')} />,
  ending: {
    goesOn: () => askNatively('', t('syarat_ketentuan_kasviro_dialog'), () => void goOn()),
  },
};

/** An earlier form of the simulation. */
export const CreateLoanUPL = () => <LoanSliders loan={older} />;

import { rupiah } from '../../core/formatters';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { Refusal } from '../../core/Refusal';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { triedOut } from '../../features/cashLoan/progress';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import { LoanSliders, ResultPage, type SliderLoan } from '../../features/loans';
import { t } from '../../i18n/t';
import { accepted, refusalOf, tellOf } from '../../network/accepted';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncryptBackground, postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { quoteOfCashLoan, readCosts, readTenors } from './loanAnswers';
import { useOpeningEvent } from './useOpeningEvent';

const amounts = { least: 1_000_000, most: 7_500_000, step: 500_000 };

/** Whoever has tried the loan out begins with his data from now on. */
export async function goOn() {
  await triedOut();
  RouterDirector('BORROWER_UPL_CONFIRMATION');
}

/** `noCode` is what the server gets when no promo code was typed. */
export const costsWith =
  (noCode: '' | null): SliderLoan['costs'] =>
  async ({ amount, tenor, promoCode }) =>
    quoteOfCashLoan(
      await postAPIEncryptBackgroundV2(Endpoints.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL_NO_LOGIN, {
        // Here the server counts in months, whatever the range says.
        data: {
          productId: borrowerGlobalStore.loanProductIdHolvira,
          amount,
          tenor,
          unit: 'MONTH',
          promoCode: promoCode || noCode,
        },
        reads: readCosts,
      }),
    );

/** The cash loan tried out, by guests and by borrowers who haven't registered for it. Nothing is applied for. */
export const simulation: SliderLoan = {
  title: 'CREATE_LOAN_KASVIRO',
  look: 'white',
  showHomeButton: false,
  async ranges() {
    const answer = await postAPIEncryptBackground(Endpoints.BORROWER_TENOR_SLIDER_NO_LOGIN, { reads: readTenors });
    const tenors = accepted(answer)?.value;
    if (tenors !== 'nothing') return tenors ? { amounts, tenors } : refusalOf(answer);
    const empty = new Refusal('Tenor Kosong');
    tellOf(answer, empty.message);
    return empty;
  },
  costs: costsWith(null),
  amountWords: rupiah,
  noAmount: rupiah(0),
  promoLength: 1,
  line: 'loan_tried',
  tried: {},
  ending: { goesOn: () => void goOn() },
};

export function CreateLoanUPLNoLogin() {
  useOpeningEvent('on simulation loan');
  return <LoanSliders loan={simulation} />;
}

/** Between the simulation and the registration. */
export const CreateLoanUPLConfirmation = () => (
  <ResultPage
    title="APPLY_LOAN_PULSA"
    verdict="approved"
    message={t('LABEL_GLOBAL_CONGRATS')}
    text={t('CREATE_LOAN_CONFIRMATION')}
    showHomeButton={false}
    line="loan_chosen_later"
    button="next_button"
    next={() => {
      void showDataPersonalDataFirstCallUPL();
      appsFlyerTrackStatus('ksv_load_registration_form', 'SUCCESS');
    }}
  />
);

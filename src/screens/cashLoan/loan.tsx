/*
 * Tells the shared `LoanSliders` form how a cash loan works: where its ranges and costs come from,
 * what is filed and what follows. The amounts are loaded first, because tenors are asked for a
 * certain amount, and each later change of amount asks for tenors again. A loader returns its
 * range, a `Refusal` with words to show, or undefined, and `ranges` passes the last two on. The
 * product in progress must be set before the first request, since its id goes into every one of
 * them.
 */
import { tell } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import { Refusal } from '../../core/Refusal';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { LoanSliders, type SliderApplication, type SliderLoan } from '../../features/loans';
import { requestInAppReview } from '../../features/registration';
import { accepted, refusalOf, tellOf } from '../../network/accepted';
import { appsFlyerTrackEvent } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackEventLoan } from '../../network/analytics/netcoreEvents';
import { type Answer, isSuccess, type RealAnswer } from '../../network/answer';
import { postAPIEncryptBackgroundV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { amountWords, quoteOfCashLoan, readAmounts, readCosts, readTenors } from './loanAnswers';
import { useOpeningEvent } from './useOpeningEvent';

const REVIEW_AFTER = 3000;
/**
 * A function, not a constant, so that each request reads the product of that moment and not the
 * one at import.
 */
const productId = () => productInProgress().id;

/** Without a range there is nothing to apply for. */
function leave(answer: Answer, why: string): Refusal {
  // The words go both ways: into the dialog over the dashboard, and with the returned `Refusal` to
  // the form.
  tellOf(answer, () => {
    RouterDirector('DASHBOARD_BORROWER');
    tell(why);
  });
  return new Refusal(why);
}

const askAmounts = () =>
  postAPIEncryptBackgroundV2(Endpoints.BORROWER_AMOUNT_SLIDER, {
    data: { loanProductId: productId() },
    reads: readAmounts,
  });

async function loadAmounts() {
  const answer = await askAmounts();
  const amounts = accepted(answer)?.value;
  // 'nothing' is an answer that was read but holds no range. Undefined means that the answer
  // wasn't accepted, and then `refusalOf` decides what the form gets.
  return amounts === 'nothing' ? leave(answer, 'Amount Null') : (amounts ?? refusalOf(answer));
}

async function loadTenors(amount: number) {
  const data = { username: loginStore.telephone, loanProductId: productId(), amount };
  const answer = await postAPIEncryptBackgroundV2(Endpoints.BORROWER_TENOR_SLIDER, { data, reads: readTenors });
  const tenors = accepted(answer)?.value;
  return tenors === 'nothing' ? leave(answer, 'Tenor Kosong') : (tenors ?? refusalOf(answer));
}

/**
 * The amount is sent twice, as text and as a number: 500,000 gives `amount` "500000" and
 * `loanAmount` 500000.
 */
const payload = ({ amount, tenor, purpose, source, promoCode }: SliderApplication) => ({
  amount: String(amount),
  tenor,
  productId: productId(),
  loanAmount: amount,
  purposeLoanId: purpose,
  sourcePaymentId: source,
  promoCode,
});

/**
 * The first event carries the ids as they are filed, the second the names of purpose and source,
 * together with the status of the answer.
 */
function track(application: SliderApplication, { status }: RealAnswer) {
  const { name, email } = informationStoreBorrower;
  appsFlyerTrackEvent('ksv_create_loan', payload(application));
  netcoreTrackEventLoan('on loan submited', {
    name,
    email,
    amount: String(application.amount),
    tenor: application.tenor,
    purpose: application.purposeName,
    payment: application.sourceName,
    promocode: application.promoCode,
    responseStatus: status,
  });
}

const cashLoan: SliderLoan = {
  title: 'APPLY_LOAN_PULSA',
  look: 'white',
  showHomeButton: false,
  async ranges() {
    const amounts = await loadAmounts();
    if (!amounts || amounts instanceof Refusal) return amounts;
    // Asks for the tenors of the least amount, where the slider begins. If the amounts failed,
    // this request isn't sent at all.
    const tenors = await loadTenors(amounts.least);
    return !tenors || tenors instanceof Refusal ? tenors : { amounts, tenors };
  },
  tenorsOf: loadTenors,
  // The quiet way to the amounts: any failure gives undefined, without a dialog and without
  // leaving the form, unlike `loadAmounts`.
  async amountsAgain() {
    const answer = await askAmounts();
    return isSuccess(answer) && answer.value !== 'nothing' ? answer.value : undefined;
  },
  costs: async choice =>
    quoteOfCashLoan(
      await postAPIEncryptBackgroundV2(Endpoints.BORROWER_DETAIL_NILAI_PENCAIRAN_UPL, {
        data: { productId: productId(), ...choice },
        reads: readCosts,
      }),
    ),
  amountWords,
  ending: {
    files: {
      submit: 'BORROWER_APPLY_LOAN_UPL2',
      payload,
      quoted: true,
      filed: 'cashLoan',
      tracks: track,
      // Nothing clears this timer, so the review is asked for even if the form has closed within
      // the three seconds.
      afterwards: () => void setTimeout(() => void requestInAppReview('In-app Review - Pencairan UPL'), REVIEW_AFTER),
    },
  },
};

export function CreateLoanUPLREAL() {
  useOpeningEvent('on create loan');
  return <LoanSliders loan={cashLoan} />;
}

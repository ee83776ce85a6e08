import { tell, tellNatively } from '../../core/dialogs';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import type { ProductKey } from '../../core/productInProgress';
import { loginStore } from '../../core/stores/loginStore';
import type { RealAnswer } from '../../network/answer';
import { type ClientCall, postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { showHome } from '../standing/showHome';
import { cashLoanOutcomes, trackCashLoanStatus } from './cashLoan';

/** What an answer leads to: a screen, a pop-up or a message. */
export type Outcome = (answer: RealAnswer) => void;

/** The question how far the borrower has come with a product, and where each answer leads. */
export interface StatusCheck {
  asks: ClientCall;
  payload: (product: ProductKey) => Record<string, unknown>;
  /** The field of the answer that names the outcome. */
  word: 'flag' | 'status';
  /** For whoever never borrowed, whatever the word says. */
  first?: Outcome;
  outcomes: Record<string, Outcome>;
  /** Refusals, and words that aren't in the table. */
  otherwise: Outcome;
  /** Also refusals that say nothing but their message; left out, they are as any other. */
  withoutData?: Outcome;
  track?: (word: string) => void;
}

const open = (route: PlainDestination) => () => RouterDirector(route);

const tellMessage: Outcome = ({ message }) => tell(message);
const tellAndGoHome: Outcome = answer => {
  tellMessage(answer);
  showHome();
};

const productId = ({ id }: ProductKey) => ({ productId: id });

export const traderCheck: StatusCheck = {
  asks: [postAPIEncrypt, Endpoints.CHECK_STATUS_CREATE_LOAN_PEDAGANG_PULSA],
  payload: productId,
  word: 'flag',
  first: open('REGISTRATION_BORROWER_NAVIGATOR'),
  outcomes: {
    NEW: open('REGISTRATION_BORROWER_NAVIGATOR'),
    OK: open('CREATE_LOAN'),
  },
  otherwise: tellAndGoHome,
  withoutData: tellMessage,
};

export const cashLoanCheck: StatusCheck = {
  asks: [postAPIEncryptV2, Endpoints.BORROWER_CHECK_STATUS_CREATE_LOAN_UPL],
  payload: productId,
  word: 'status',
  first: open('CREATE_LOAN_UPL_NO_LOGIN'),
  outcomes: cashLoanOutcomes,
  otherwise: tellAndGoHome,
  track: trackCashLoanStatus,
};

const openPaylater = open('CREATE_LOAN_PAYLATER');
export const paylaterCheck: StatusCheck = {
  asks: [postAPIEncrypt, Endpoints.BORROWER_CHECK_STATUS_CREATE_LOAN_PAYLATER],
  payload: productId,
  word: 'status',
  first: open('DISCLAIMER_PAYLATER'),
  outcomes: {
    NEW: open('DISCLAIMER_PAYLATER'),
    true: openPaylater,
    True: openPaylater,
    TRUE: openPaylater,
  },
  otherwise: ({ message }) => {
    void tellNatively('', message);
    showHome();
  },
};

/** The farming products differ only in where they lead. */
const farmingCheck = (registration: PlainDestination, loan: PlainDestination): StatusCheck => ({
  asks: [postAPIEncrypt, Endpoints.APPLY_AGRICULTURAL_DATA_CHECKING],
  payload: product => ({
    username: loginStore.telephone,
    ...productId(product),
    productForm: product.codeName,
  }),
  word: 'flag',
  outcomes: { NEW: open(registration), OK: open(loan) },
  otherwise: ({ message }) => void tellNatively('Informasi', message),
});

export const agricultureCheck = farmingCheck('AGRICULTURE_REGISTRATION_NAVIGATOR', 'AGRICULTURE_CREATE_LOAN');
export const livestockCheck = farmingCheck('PETERNAK_REGISTRATION_NAVIGATOR', 'PETERNAK_CREATE_LOAN');

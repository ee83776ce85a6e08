import { tellNatively } from '../../core/dialogs';
import type { PlainDestination } from '../../core/navigation/ScreenParams';
import { productInProgress } from '../../core/productInProgress';
import { loginStore } from '../../core/stores/loginStore';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { TransactionIdentities, type TransactionIdentity } from '../../network/transactionIdentities';
import { cashLoanCheck } from '../cashLoan/statusCheck';
import { showHome } from '../standing/showHome';
import { open, type StatusCheck, tellAndGoHome, tellMessage, whenTrue } from './statusCheck';

/** What its registration does with the ID card. */
export interface IdCardWay {
  /** Only photographs the card, when it can't be read; without it there is no way on but home. */
  photoOnly?: PlainDestination;
  /** The list of occupations to choose from. */
  jobs: 'job' | 'position';
  /** The form that goes on with what was read, or with the photo alone. */
  next: PlainDestination;
}

export interface Product {
  /** The menu whose gate must be open. */
  menu: TransactionIdentity;
  /** It leaves the loan in progress as it is. */
  isPurchase?: true;
  /** Nobody gets it beside one that is in process or has a bill to be paid. */
  oneAtATime?: true;
  /** Asks first whether the borrower's employer takes part. */
  asksEmployer?: true;
  /** Where a signed-in borrower gets: at once, or by the answer to a check. */
  start: PlainDestination | StatusCheck;
  /** Without the one-device check before the first question. */
  skipsSingleLogin?: true;
  /** What guests may see; without it they are asked to sign in. */
  guestRoute?: PlainDestination;
  /** The tap codes of the banners that advertise it. */
  banners?: readonly string[];
  idCard?: IdCardWay;
}

/** The farming products differ only in where they lead. */
const farmingCheck = (registration: PlainDestination, loan: PlainDestination): StatusCheck => ({
  asks: [postAPIEncrypt, Endpoints.APPLY_AGRICULTURAL_DATA_CHECKING],
  payload: ({ id, codeName }) => ({ username: loginStore.telephone, productId: id, productForm: codeName }),
  word: 'flag',
  outcomes: { NEW: open(registration), OK: open(loan) },
  otherwise: ({ message }) => void tellNatively('Informasi', message),
});

const agriculture = {
  start: farmingCheck('AGRICULTURE_REGISTRATION_NAVIGATOR', 'AGRICULTURE_CREATE_LOAN'),
  guestRoute: 'AGRICULTURE_CREATE_LOAN_NO_LOGIN',
  idCard: { photoOnly: 'AGRICULTURE_PHOTOS_NAVIGATOR', jobs: 'position', next: 'AGRICULTURE_DATA_PERSONAL_1' },
} satisfies Partial<Product>;

/** Every product of the two menus, the banners and the home's cash-loan offer, by the server's code. */
export const catalogue = {
  KASVIRO_FORM: {
    menu: TransactionIdentities.HOLVIRA,
    oneAtATime: true,
    asksEmployer: true,
    start: cashLoanCheck,
    guestRoute: 'CREATE_LOAN_UPL_NO_LOGIN',
    banners: ['CREATE_LOAN_UPL_REAL'],
    idCard: {
      photoOnly: 'REGISTRATION_PHOTOS_UPLOAD',
      jobs: 'job',
      next: 'UPL_DATA_PERSONAL',
    },
  },
  PREPAID_RESELLER_FORM: {
    menu: TransactionIdentities.PEDAGANG_PULSA_BORROWER,
    start: {
      asks: [postAPIEncrypt, Endpoints.CHECK_STATUS_CREATE_LOAN_PEDAGANG_PULSA],
      word: 'flag',
      first: open('REGISTRATION_BORROWER_NAVIGATOR'),
      outcomes: { NEW: open('REGISTRATION_BORROWER_NAVIGATOR'), OK: open('CREATE_LOAN') },
      otherwise: tellAndGoHome,
      withoutData: tellMessage,
    },
    guestRoute: 'CREATE_LOAN_NO_LOGIN',
    banners: ['CREATE_LOAN'],
    idCard: { photoOnly: 'REGISTRATION_PHOTOS_UPLOAD', jobs: 'job', next: 'BORROWER_DATA_PERSONAL_1' },
  },
  KELVORA_PAYLATER_FORM: {
    menu: TransactionIdentities.KELVORA_PAYLATER,
    asksEmployer: true,
    start: {
      asks: [postAPIEncrypt, Endpoints.BORROWER_CHECK_STATUS_CREATE_LOAN_PAYLATER],
      word: 'status',
      first: open('DISCLAIMER_PAYLATER'),
      outcomes: { NEW: open('DISCLAIMER_PAYLATER'), ...whenTrue(open('CREATE_LOAN_PAYLATER')) },
      otherwise: ({ message }) => {
        void tellNatively('', message);
        showHome();
      },
    },
    skipsSingleLogin: true,
    guestRoute: 'DISCLAIMER_PAYLATER',
    banners: ['CREATE_LOAN_PAYLATER', 'KELVORA_PAYLATER_FORM'],
    idCard: {
      photoOnly: 'BORROWER_PAYLATER_DATA_PERSONAL_PHOTO_UPLOAD',
      jobs: 'job',
      next: 'BORROWER_PAYLATER_DATA_PERSONAL_1',
    },
  },
  AGRICULTURE_FORM: {
    ...agriculture,
    menu: TransactionIdentities.AGRICULTURE_BORROWER,
    banners: ['AGRICULTURE_CREATE_LOAN'],
  },
  AGRICULTURE_PAYLATER_FORM: { ...agriculture, menu: TransactionIdentities.AGRICULTURE_PAYLATER_BORROWER },
  AGRICULTURE_INTEREST_PAYLATER_FORM: {
    menu: TransactionIdentities.BORROWER_PETERNAK,
    start: farmingCheck('PETERNAK_REGISTRATION_NAVIGATOR', 'PETERNAK_CREATE_LOAN'),
    guestRoute: 'AGRICULTURE_CREATE_LOAN_NO_LOGIN',
    idCard: { photoOnly: 'PETERNAK_PHOTOS_NAVIGATOR', jobs: 'position', next: 'PETERNAK_DATA_PERSONAL_1' },
  },
  OMBREVIX_FORM: {
    menu: TransactionIdentities.OMBREVIX,
    start: 'OMBREVIX_DISCLAIMER',
    idCard: { jobs: 'job', next: 'OMBREVIX_DATA_PERSONAL_1' },
  },
  prepaidPurchase: {
    menu: TransactionIdentities.PREPAID_TRANSACTION_BORROWER,
    isPurchase: true,
    start: 'PURCHASE_PREPAID',
    guestRoute: 'PURCHASE_PREPAID_NO_LOGIN',
    banners: ['UANG_ELEKTRONIK', 'PREPAID_TRANSACTION'],
  },
  bankPravenko: {
    menu: TransactionIdentities.EFORM_BANK_PRAVENKO,
    start: 'HOME_BANK_PRAVENKO',
    guestRoute: 'HOME_BANK_PRAVENKO',
  },
} satisfies Record<string, Product>;

export type ProductCode = keyof typeof catalogue;

const isKnown = (codeName: string): codeName is ProductCode => Object.hasOwn(catalogue, codeName);

/** Nothing for a code that this version of the app doesn't know. */
export const productOf = (codeName: string): Product | undefined =>
  isKnown(codeName) ? catalogue[codeName] : undefined;

/** Nobody borrows without his ID card. A code that this version of the app doesn't know may be that of a loan, too. */
export const isLoan = (codeName: string): boolean => !isKnown(codeName) || productOf(codeName)?.idCard !== undefined;

export const productOfBanner = (code: string): ProductCode | undefined =>
  Object.keys(catalogue)
    .filter(isKnown)
    .find(codeName => productOf(codeName)?.banners?.includes(code));

/** The row of the product in progress. */
export const inProgress = () => productOf(productInProgress().codeName);

import { createPersonalStore } from '../createStore';
import type { ServerId } from '../received';
import { emptyRegistration } from './emptyRegistration';

/** A number as the server sent it, or '' while there is none. */
type Balance = string | number;

/** The registration data of the product in progress, and what screens far apart share. */
export const onBoardingBorrowerStore = createPersonalStore(() => ({
  ...emptyRegistration(),

  // Spouse and dependants, of farmers
  namaPasangan: '',
  nikPasangan: '',
  /** Epoch milliseconds */
  dateOfPasanganSelectedMillis: '' as number | '',
  jumlahTanggungan: '',

  /** The server's words on the loan that was just filed. */
  createLoanResult: '',
  /** The cash-loan simulation has not been passed on this device. */
  firstOpen: false,
  /** The server has some of the cash loan's data. */
  begun: false,
  /** The cash loan's registration has been handed in. */
  handedIn: false,

  // Balances
  wallet: '' as Balance,
  saldoVA: '' as Balance,

  /** A guest wants what only a signed-in borrower has. */
  noLogin: false,
  /** Goes with the one-time code that was sent last. */
  challengeCharacter: '',
}));

/** The server holds a photo: an empty id, 0 and "0" all mean none. */
export function hasPhotoId(id: ServerId | undefined) {
  return id !== undefined && id !== null && id !== '' && Number(id) !== 0;
}

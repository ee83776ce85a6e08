/*
 * Sets up the trader's sections from shared descriptions, adding what is his own: the calls that
 * load and save, and a row for the referral code.
 */
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import {
  businessData,
  cashLoanDomicile,
  createSection,
  domicileSection,
  personalData,
} from '../../features/registration';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The sections of the phone-credit trader. */

export const personal = createSection({
  ...personalData,
  rows: { ...personalData.rows, kodeReferral: { load: 'referralCode' } },
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_PERSONAL_DATA],
});

export const business = createSection({
  ...businessData,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_DATA_USAHA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_DATA_USAHA],
});

/**
 * The draft is the store that the personal data are loaded into as well, so the address of the ID
 * card is at hand for the domicile.
 */
export const domicile = domicileSection({ ...cashLoanDomicile, draft: onBoardingBorrowerStore, opensEmpty: true });

/*
 * Sets up the trader's personal, bank and contact sections, each with the endpoints it loads from
 * and saves to. Each endpoint is paired with the client that posts to it.
 */
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { bankSection, createContacts, createSection, personalData } from '../../features/registration';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The phone-credit trader's own sections. The others are also the cash loan's. */

export const personal = createSection({
  ...personalData,
  rows: { ...personalData.rows, kodeReferral: { load: 'referralCode' } },
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_PERSONAL_DATA],
});

/**
 * The account number is named as a field that can be locked.
 */
export const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber'],
});

/**
 * The contacts live in dataKerabatStore, so whatever else uses that store sees them too.
 */
export const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 1,
  most: 100,
});

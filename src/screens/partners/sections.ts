/*
 * Declares the three sections of the collateral loan as shared objects, created once when the
 * module is first imported. Each one names the request that fills it and the request that saves
 * it.
 */
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { bankSection, createContacts, createSection, personalData } from '../../features/registration';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The sections of the collateral loan. */

export const personal = createSection({
  ...personalData,
  rows: { ...personalData.rows, validIdCard: { load: 'validPeriod' }, kodeReferral: { load: 'referralCode' } },
  load: [postAPIEncryptV2, Endpoints.OMBREVIX_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.OMBREVIX_SAVE_PERSONAL_DATA],
});

export const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.OMBREVIX_SHOW_BANK_DATA],
  save: [postAPIEncrypt, Endpoints.OMBREVIX_SAVE_BANK_DATA],
  locks: ['accountNumber'],
});

/**
 * The contacts live in `dataKerabatStore`, so they don't depend on a page staying open. Their
 * number is bound to 1 at least and 10 at most.
 */
export const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.OMBREVIX_SHOW_FAMILY_DATA],
  save: [postAPIEncryptV2, Endpoints.OMBREVIX_SAVE_FAMILY_DATA],
  least: 1,
  most: 10,
  oneFriend: true,
});

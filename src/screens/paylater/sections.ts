/*
 * Describes the registration as data, without any pages: two photo slots and five sections, each
 * joining a draft store to the endpoints that load and save it. A request is given as a pair of
 * client function and endpoint, for the section to call. Personal data, domicile and bank account
 * write to the same paylaterStore, so their field names must not clash; employment and contacts
 * are kept apart in their own stores.
 */
import { dataFamilyStore } from '../../core/stores/dataFamilyStore';
import { dformDataEmployeePaylaterStore } from '../../core/stores/dformDataEmployeePaylaterStore';
import { paylaterStore } from '../../core/stores/paylaterStore';
import { idIn, type PhotoSlot } from '../../features/capture/PhotoSlot';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import {
  bankSection,
  createContacts,
  createSection,
  domicileSection,
  employmentSection,
  personalData,
  withUsername,
} from '../../features/registration';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/** The sections of the paylater registration. */

/** The photos, each with the field that holds its id. */
export const slots = {
  ktp: { ...registrationPhotosUploadStore.ktp, guide: 'card', name: 'KTP', id: idIn(paylaterStore, 'idFotoKtp') },
  employeeCard: {
    ...registrationPhotosUploadStore.employeeCard,
    name: 'idCard',
    id: idIn(dformDataEmployeePaylaterStore, 'employeeCardId'),
  },
} satisfies Record<string, PhotoSlot>;

/**
 * Kept local, because personal is the one to use: it differs in locking the name. The entries
 * below the spread replace those of personalData, and rows is spread once more so that the common
 * rows are not lost when the referral code is added.
 */
const card = createSection({
  ...personalData,
  draft: paylaterStore,
  rows: { ...personalData.rows, kodeReferral: { save: 'referralCode' } },
  // A postal code may have several villages.
  locks: personalData.locks.filter(field => field !== 'village'),
  load: [postAPIEncrypt, Endpoints.SHOW_PERSONAL_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_PERSONAL_DATA_PAYLATER],
  photo: slots.ktp,
});

/** A name that is known stays, whether the server or the ID card told it. */
export const personal = { ...card, isLocked: (field: string) => field === 'name' || card.isLocked(field) };

/**
 * card names where the address of the ID card is read: the endpoint that loads the personal data,
 * but asked through the background client.
 */
export const domicile = domicileSection({
  draft: paylaterStore,
  load: [postAPIEncrypt, Endpoints.SHOW_RESIDENCE_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_RESIDENCE_DATA_PAYLATER],
  card: [postAPIEncryptBackground, Endpoints.SHOW_PERSONAL_DATA_PAYLATER],
});

/**
 * The slot writes the id of the photo into the store that is also the draft, so both belong to one
 * record.
 */
export const employment = employmentSection({
  draft: dformDataEmployeePaylaterStore,
  load: [postAPIEncrypt, Endpoints.SHOW_EMPLOYEE_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_EMPLOYEE_DATA_PAYLATER],
  photo: slots.employeeCard,
});

export const bank = bankSection({
  draft: paylaterStore,
  load: [postAPIEncrypt, Endpoints.BORROWER_PAYLATER_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_PAYLATER_SAVE_DATA_BANK],
  sends: withUsername,
});

/**
 * The number of contacts is bounded on both sides, 3 and 100.
 */
export const contacts = createContacts({
  store: dataFamilyStore,
  load: [postAPIEncrypt, Endpoints.SHOW_FAMILY_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_FAMILY_DATA_PAYLATER],
  least: 3,
  most: 100,
  removesAny: true,
});

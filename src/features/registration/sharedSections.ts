/*
 * Sets up the registration sections that two products share and the checklist steps leading into
 * them. Each section joins a store, which holds what the borrower types, to the calls that load
 * and save it. Steps for the domicile, employment and business go through `openSection`, which
 * loads the section first and navigates only if that load gives `true`; the relatives and photo
 * steps navigate at once.
 */
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIBackgroundByToken, postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { businessData } from './businessData';
import { cardAddress } from './cardAddress';
import { number } from './conversions';
import { createSection } from './createSection';
import { type DomicileSettings, domicileSection } from './domicileSection';
import { employmentSection } from './employmentSection';
import { openSection } from './openSection';

// The phone-credit trader and the cash loan have these sections in common: one record of the server for both.

/** The ID card's address, which the domicile may be. */
export const personalAddress = cardAddress([postAPIBackgroundByToken, Endpoints.BORROWER_SHOW_PERSONAL_DATA]);

/**
 * Has no draft yet, so this is only part of the settings: `domicile` below spreads it and adds the
 * store.
 */
export const domicileCalls = {
  card: personalAddress,
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DOMISILI],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DOMISILI],
  tracks: status => appsFlyerTrackStatus('ksv_reg_personal_information', status),
} satisfies Partial<DomicileSettings>;

export const employment = employmentSection({
  draft: dformDataEmployeeStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_EMPLOYMENT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_EMPLOYMENT],
  photo: registrationPhotosUploadStore.employeeCard,
  payDay: number,
  tracks: status => appsFlyerTrackStatus('ksv_reg_employment', status),
});

export const domicile = domicileSection({ ...domicileCalls, draft: onBoardingBorrowerStore, opensEmpty: true });

/**
 * Load and save use different clients here, unlike the domicile and employment, so copying one
 * pair over the other changes the client too.
 */
export const business = createSection({
  ...businessData,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_DATA_USAHA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_DATA_USAHA],
});

/** Opens the photo that comes before a section's form. */
const openPhoto = (fromWhere: 'DATA_EMPLOYMENT' | 'DATA_USAHA') => () =>
  RouterDirector('REGISTRATION_PHOTOS_UPLOAD', { data: { fromWhere } });

/** Where their checklists lead alike. */
export const sharedSteps = {
  PERSONAL_INFORMATION_DATA_TITLE: () => openSection(domicile, () => RouterDirector('BORROWER_DATA_ALAMAT_DOMISILI')),
  // `openPhoto` merely returns a function at this point. The photo page opens when `openSection`
  // calls it after a successful load, and `fromWhere` tells that page which section it was opened
  // for.
  PERSONAL_EMPLOYMENT_DATA_TITLE: () => openSection(employment, openPhoto('DATA_EMPLOYMENT')),
  PERSONAL_BUSINESS_TITLE: () => openSection(business, openPhoto('DATA_USAHA')),
  PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('BORROWER_PEDAGANG_PULSA_DATA_KERABAT_1'),
  PERSONAL_PHOTO_DATA_TITLE: () => RouterDirector('PERSONAL_PHOTOS_NAVIGATOR'),
};

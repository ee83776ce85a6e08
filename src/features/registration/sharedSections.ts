import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIBackgroundByToken, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { cardAddress } from './cardAddress';
import { number } from './conversions';
import type { DomicileSettings } from './domicileSection';
import { employmentSection } from './employmentSection';

// The phone-credit trader and the cash loan have these sections in common: one record of the server for both.

export const domicileCalls = {
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DOMISILI],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DOMISILI],
  tracks: status => appsFlyerTrackStatus('ksv_reg_personal_information', status),
} satisfies Partial<DomicileSettings>;

/** The ID card's address, which the domicile may be. */
export const personalAddress = cardAddress([postAPIBackgroundByToken, Endpoints.BORROWER_SHOW_PERSONAL_DATA]);

export const employment = employmentSection({
  draft: dformDataEmployeeStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_EMPLOYMENT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_EMPLOYMENT],
  photo: registrationPhotosUploadStore.employeeCard,
  payDay: number,
  tracks: status => appsFlyerTrackStatus('ksv_reg_employment', status),
});

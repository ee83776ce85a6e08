/*
 * Describes how the cash loan's personal data is loaded, saved and checked in, by extending the
 * settings that the registration shares. The card's settings stand alone for one form, and the
 * full section adds the home address, education and mother's name to them. Since a new rows object
 * replaces the spread one whole, the inherited rows are spread into it again each time. Loading,
 * saving and tracking pass unchanged from the card to the full section.
 */
import type { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { accountName, asHome, createSection, id, personalData } from '../registration';
import type { SectionSettings } from '../registration/createSection';
import { hasBegun } from './progress';

/** What stands on the ID card, as an older form has it alone. */
export const cashLoanCard = {
  ...personalData,
  rows: {
    ...personalData.rows,
    name: { load: 'nama', save: 'nama', as: accountName },
    kodeReferral: 'referralCode',
  },
  closed: ['name'],
  load: [postAPIEncryptV2, Endpoints.SHOW_PERSONAL_DATA_UPL],
  save: [postAPIEncryptV2, Endpoints.SAVE_PERSONAL_DATA_UPL],
  // Every status is reported, but only a success counts as begun. Later successes change nothing,
  // as hasBegun returns early.
  tracks: status => {
    appsFlyerTrackStatus('ksv_reg_personal_data', status);
    if (status === 'SUCCESS') hasBegun();
  },
} satisfies SectionSettings<typeof onBoardingBorrowerStore>;

/** Who the borrower is and where he lives, in one record. */
export const cashLoanPersonal = createSection({
  ...cashLoanCard,
  rows: {
    ...cashLoanCard.rows,
    livesAtCard: {},
    streetName2: 'alamatDom',
    rt2: 'rtDom',
    rw2: 'rwDom',
    province2: 'provinsiDom',
    city2: { load: 'kabupatenDom', save: 'kotaDom' },
    subDistrict2: 'kecamatanDom',
    village2: 'kelurahanDom',
    zipCode2: 'kodePosDom',
    statusTempatTinggal: {},
    statusTempatTinggalVal: { load: 'statusKepemilikanRumahIdDom', save: 'statusKepemilikanRumahIdDom', as: id },
    lamaTinggal: {},
    lamaTinggalVal: { load: 'lamaTinggalIdDom', save: 'lamaTinggalIdDom', as: id },
    education: {},
    educationVal: { load: 'educationLevelIdDom', save: 'educationLevelIdDom', as: id },
    motherName: 'namaIbuDom',
  },
  // While the switch says that he lives at the card's address, the home fields are derived from
  // the card's; otherwise the typed ones stand.
  instead: values => (values.livesAtCard ? asHome(values) : {}),
});

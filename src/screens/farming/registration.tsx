/*
 * Holds the registration of a farmer: the sections with their endpoints, the pages that fill them,
 * and the checklist that joins them and asks for a limit. The sections are built once for the
 * module and shared, so what one page enters is there for the next and for the checklist. Routes
 * are put together from the area of the product in progress at the time of rendering or pressing.
 * A granted limit is remembered while the checklist stays mounted, and leads straight to the loan
 * form from then on.
 */
import { useEffect, useRef } from 'react';
import { tell } from '../../core/dialogs';
import { openOutcome, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useVisits } from '../../core/navigation/useOnTop';
import { productInProgress } from '../../core/productInProgress';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { PhotoPage } from '../../features/capture/PhotoPage';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { useFiling } from '../../features/loans';
import {
  AddContactPage,
  BankPage,
  bankSection,
  businessData,
  ChecklistPage,
  ContactsPage,
  count,
  createContacts,
  createSection,
  day,
  npwp,
  openSection,
  personalData,
  SectionPage,
  withProduct,
  withUsername,
} from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { checkProvider, farming, withLoanProduct } from './products';

// The server keeps the sections of each farming product apart.

export const personal = createSection({
  ...personalData,
  rows: {
    ...personalData.rows,
    education: { load: 'educationLevel', save: 'educationLevelId', id: 'educationVal' },
    motherName: 'motherMaidenName',
    namaPasangan: 'namaPasangan',
    nikPasangan: 'nikPasangan',
    dateOfPasanganSelectedMillis: { load: 'tglLahirPasangan', save: 'tglLahirPasangan', as: day },
    // The server's own spelling.
    jumlahTanggungan: { load: 'jmlTanggungan', save: 'jmlhTanggungan', as: count },
  },
  locks: ['placeOfBirth', 'namaPasangan', 'nikPasangan', 'dateOfPasanganSelectedMillis', 'jumlahTanggungan'],
  load: [postAPIEncrypt, Endpoints.SHOW_PERSONAL_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_PERSONAL_AGRICULTURE_DATA],
});

/**
 * Adds the tax number of the business to the common rows; it has the same name in both directions.
 */
const business = createSection({
  ...businessData,
  rows: { ...businessData.rows, npwpUsaha: { load: 'noNpwp', save: 'noNpwp', as: npwp } },
  load: [postAPIEncrypt, Endpoints.SHOW_BUSINESS_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_BUSINESS_AGRICULTURE_DATA],
  // The product goes along with the username here, whereas the bank section below sends the
  // username alone.
  sends: () => ({ ...withUsername(), ...withProduct() }),
});

export const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  sends: withUsername,
});

/**
 * Shared by the list page, the page that adds a contact and the checklist, so a contact added on
 * one is known to the others. From 1 to 100 contacts are allowed.
 */
export const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncrypt, Endpoints.SHOW_FAMILY_AGRICULTURE_DATA],
  save: [postAPIEncrypt, Endpoints.SAVE_FAMILY_AGRICULTURE_DATA],
  least: 1,
  most: 100,
  removesAny: true,
});

/**
 * A function, because the product is not settled when the module loads; a constant would freeze
 * the area of that moment. For livestock it gives PETERNAK_REGISTRATION_NAVIGATOR, and `as const`
 * keeps the literal type of the route.
 */
const checklist = () => `${farming().area}_REGISTRATION_NAVIGATOR` as const;
const toChecklist = () => RouterDirector(checklist());

export const DataPhotos = ({ data }: ScreenParams['DataPhotosNavigatorAgriculture']) => {
  // Slot, wording and next page are chosen together so that they cannot disagree. DATA_USAHA leads
  // a livestock farmer to PETERNAK_DATA_BUSINESS; anything else, missing data included, means the
  // identity card and PETERNAK_DATA_PERSONAL_1.
  const [slot, then, next] =
    data?.fromWhere === 'DATA_USAHA'
      ? ([registrationPhotosUploadStore.business, 'photo_then_business', 'DATA_BUSINESS'] as const)
      : ([registrationPhotosUploadStore.ktp, 'photo_then_personal', 'DATA_PERSONAL_1'] as const);
  return (
    <PhotoPage
      slot={slot}
      next={() => RouterDirector(`${farming().area}_${next}`)}
      then={then}
      back={toChecklist}
      showHomeButton={false}
      checksPlaceAfter={10}
    />
  );
};

/**
 * The first of three pages on one section. It does not save: its values wait in the section until
 * the third page.
 */
export const DataPersonal1 = () => (
  <SectionPage
    section={personal}
    fields={[
      fields.heading('form_identity'),
      fields.fullName,
      fields.nik,
      fields.cardValidity,
      fields.gender,
      fields.birthplace,
      fields.birthDate,
      fields.education,
      fields.plainMotherName,
      fields.bloodType,
    ]}
    back={toChecklist}
    line="next_address"
    filled="card_filled"
    next={`${farming().area}_DATA_PERSONAL_2`}
  />
);

/**
 * `farming().family` carries the checks of the product: agriculture demands the spouse's data of a
 * married farmer, livestock lets them be left out.
 */
export const DataPersonal2 = () => (
  <SectionPage
    section={personal}
    fields={[
      fields.heading('form_card_address'),
      fields.street(),
      fields.regions('keeps'),
      fields.religion,
      farming().family,
    ]}
    line="next_job"
    filled="card_filled"
    next={`${farming().area}_DATA_PERSONAL_3`}
  />
);

/**
 * `saves` stands on this page and not on the two before it, so the personal data go to the server
 * in one piece, after which the checklist follows.
 */
export const DataPersonal3 = () => (
  <SectionPage
    section={personal}
    fields={[
      fields.heading('form_job'),
      fields.occupation('position', 'LABEL_CHOOSE_OCCUPATION'),
      fields.nationality,
      fields.taxNumber,
    ]}
    filled="card_filled"
    saves
    next={checklist()}
  />
);

/**
 * A single page makes up this section, so it saves at once and returns to the checklist.
 */
export const DataBusiness = () => (
  <SectionPage
    title="borrowerPedagangPulsaDataUsahaHeader"
    section={business}
    fields={[fields.businessTaxNumber, ...fields.business]}
    saves
    next={checklist()}
  />
);

export const DataBank = () => <BankPage section={bank} next={checklist()} />;

/**
 * The page that adds a contact has its own route, and works on the same `contacts`.
 */
export const DataFamily = () => (
  <ContactsPage contacts={contacts} add={`${farming().area}_DATA_ADD_FAMILY`} next={checklist()} />
);

export const DataAddFamily = () => <AddContactPage contacts={contacts} />;

/** The farming products share a page; each has a limit of its own. */
export const Checklist = () => <ProductChecklist key={productInProgress().id} />;

/** The sections of a farmer's registration. Once they are complete, they are handed in for a limit. */
function ProductChecklist() {
  const { area, codeName } = farming();
  const { file, unknownOutcome } = useFiling('limit');
  // A ref, as no render depends on it. It lasts as long as this mounted checklist: when the
  // product id goes from 14 to 15, the new key mounts another one, which starts at false.
  const hasLimit = useRef(false);
  // Belongs to the protocol; the form of the loan asks for itself.
  useVisits(() => void checkProvider());
  useEffect(() => {
    // Clears the message of an earlier attempt when the checklist is mounted.
    onBoardingBorrowerStore.createLoanResult = '';
  }, []);

  async function askForLimit() {
    // He is back from the form of the loan.
    if (hasLimit.current) return RouterDirector(`${area}_CREATE_LOAN`);
    // `accepts` lets every answer through, so that a refusal arrives here and can be told. If no
    // answer comes back, neither branch runs and `hasLimit` stays false.
    const answer = await file(
      options => postAPIEncrypt(Endpoints.SUBMIT_LOAN_CEILING_AGRICULTURE, { ...options, data: withLoanProduct() }),
      { accepts: () => true },
    );
    if (answer?.status === 'SUCCESS') {
      // Noted before the loan opens, so that SIMPAN on the way back leads there again and no
      // second limit is asked for.
      hasLimit.current = true;
      openOutcome(`${area}_CREATE_LOAN`);
    } else if (answer) {
      // The message is both kept in the store and told. `hasLimit` stays false, so the next SIMPAN
      // asks the server again.
      onBoardingBorrowerStore.createLoanResult = answer.message;
      tell(answer.message, () => RouterDirector('DASHBOARD_BORROWER'), { mustBeSeen: true });
    }
  }
  return (
    <>
      <ChecklistPage
        list={[postAPIEncrypt, Endpoints.LOAD_DATA_REGISTRATION]}
        open={{
          // `codeName` comes from `farming()`, not from the product itself: the paylater loan of
          // agriculture passes AGRICULTURE_FORM here.
          PERSONAL_DATA_TITLE: () => beginPersonalData(personal, codeName),
          // The way into the business data leads through its photo. `fromWhere` makes `DataPhotos`
          // take the business slot and go on to the business page.
          PERSONAL_BUSINESS_TITLE: () =>
            openSection(business, () =>
              RouterDirector(`${area}_PHOTOS_NAVIGATOR`, { data: { fromWhere: 'DATA_USAHA' } }),
            ),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector(`${area}_DATA_BANK`),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector(`${area}_DATA_FAMILY`),
        }}
        sections={{
          PERSONAL_DATA_TITLE: personal,
          PERSONAL_BUSINESS_TITLE: business,
          PERSONAL_BANK_DATA_TITLE: bank,
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: contacts,
        }}
        submit={askForLimit}
        then="then_loan"
      />
      {unknownOutcome}
    </>
  );
}

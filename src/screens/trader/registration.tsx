/*
 * Puts together the trader's registration from shared pages and sections. A section knows how to
 * load and save its data, and the pages show parts of it and lead on to the next page or back to
 * the checklist. The checklist ties its server-side titles to these sections and to the steps that
 * open them, and its button has the server check the data before the limit page opens.
 */
import { checkAhead } from '../../core/navigation/deviceCheck';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { whileLoading } from '../../core/overlays/whileLoading';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import {
  AddContactPage,
  BankPage,
  bankSection,
  business,
  ChecklistPage,
  ContactsPage,
  createContacts,
  createSection,
  domicile,
  employment,
  personalAddress,
  personalData,
  SectionPage,
  sharedSteps,
} from '../../features/registration';
import * as fields from '../../features/registration/fields';
import * as pages from '../../features/registration/pages';
import { accepted } from '../../network/accepted';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';

/**
 * One section serves three pages, so what is entered on the first is still there when the third
 * saves. The referral code is added to the shared rows, which must be spread first or they would
 * be lost.
 */
export const personal = createSection({
  ...personalData,
  rows: { ...personalData.rows, kodeReferral: { load: 'referralCode' } },
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_PERSONAL_DATA],
  save: [postAPIEncrypt, Endpoints.BORROWER_SAVE_PERSONAL_DATA],
});

const bank = bankSection({
  load: [postAPIEncrypt, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncrypt, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber'],
});

/**
 * Shared by the list and the page that adds to it, so a new contact shows up in the list at once.
 * Saving an empty list is refused.
 */
const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 1,
  most: 100,
});

const CHECKLIST = 'REGISTRATION_BORROWER_NAVIGATOR';
const toChecklist = () => RouterDirector(CHECKLIST);

export const DataPersonal1 = () => (
  <SectionPage {...pages.person} section={personal} back={toChecklist} next="BORROWER_DATA_PERSONAL_2" />
);

/**
 * Without `saves`, this page and the one before it only lead on. The section is sent from the
 * third page.
 */
export const DataPersonal2 = () => (
  <SectionPage {...pages.cardAddress} section={personal} next="BORROWER_DATA_PERSONAL_3" />
);

const job = [
  fields.heading('form_job'),
  fields.occupation(),
  fields.nationality,
  fields.cardValidity,
  fields.taxNumber,
];

export const DataPersonal3 = () => (
  <SectionPage section={personal} fields={job} saves next={CHECKLIST} filled="card_filled" />
);

export const DataBusiness1 = () => (
  <SectionPage
    title="borrowerPedagangPulsaDataUsahaHeader"
    section={business}
    fields={fields.business}
    saves
    next={CHECKLIST}
  />
);

const home = pages.domicile(personalAddress);

/**
 * The section and the next page come after the spread, so they win over values of the same name in
 * it.
 */
export const OnBoardingBorrowerDataAlamat = () => <SectionPage {...home} section={domicile} next={CHECKLIST} />;

export const DataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} add="BORROWER_DATA_KERABAT_ADD_LIST" next={CHECKLIST} />
);

export const DataAddFamily = () => <AddContactPage contacts={contacts} />;

async function goOnToLimit() {
  checkAhead();
  // If the answer isn't accepted, he stays on the checklist and can press again.
  if (accepted(await whileLoading(postAPIEncryptV2(Endpoints.BORROWER_CHECK_DATA), 'loading_check')))
    RouterDirector('CREATE_PLAFON');
}

export const Checklist = () => (
  <ChecklistPage
    list={[postAPIEncryptV2, Endpoints.BORROWER_LIST_VALIDATION]}
    open={{
      ...sharedSteps,
      // Stands after the shared steps, so it replaces a shared one of the same title. Personal
      // data is opened through beginPersonalData, not by going straight to the first page.
      PERSONAL_DATA_TITLE: () => beginPersonalData(personal, 'PREPAID_RESELLER_FORM'),
      PERSONAL_BANK_DATA_TITLE: () => RouterDirector('BORROWER_DATA_BANK'),
    }}
    sections={{
      PERSONAL_DATA_TITLE: personal,
      PERSONAL_INFORMATION_DATA_TITLE: domicile,
      PERSONAL_EMPLOYMENT_DATA_TITLE: employment,
      PERSONAL_BUSINESS_TITLE: business,
      PERSONAL_BANK_DATA_TITLE: bank,
      PERSONAL_FAMILY_CONTACT_DATA_TITLE: contacts,
    }}
    submit={goOnToLimit}
    then="then_limit"
  />
);

/*
 * Joins the stores of the paylater registration to their endpoints and puts the resulting sections
 * on pages. A section is created once for the module and shared by its pages and the checklist, so
 * what is typed on one page is there on the next. The checklist opens the sections, and hands the
 * whole in once they are complete. Personal data, domicile and bank account share paylaterStore as
 * their draft, while employment and contacts have stores of their own.
 */
import { useState } from 'react';
import { tell } from '../../core/dialogs';
import { NPWPFormat } from '../../core/formatters';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { productInProgress } from '../../core/productInProgress';
import { dataFamilyStore } from '../../core/stores/dataFamilyStore';
import { dformDataEmployeePaylaterStore } from '../../core/stores/dformDataEmployeePaylaterStore';
import { paylaterStore } from '../../core/stores/paylaterStore';
import { idIn, type PhotoSlot } from '../../features/capture/PhotoSlot';
import { registrationPhotosUploadStore } from '../../features/capture/registrationPhotosUploadStore';
import { beginPersonalData } from '../../features/idCard/beginPersonalData';
import { useFiling } from '../../features/loans';
import {
  AddContactPage,
  BankPage,
  bankSection,
  ChecklistPage,
  ContactsPage,
  cardAddress,
  checkAge,
  createContacts,
  createSection,
  domicileSection,
  employmentSection,
  forgetFormerAddress,
  keepFormerAddress,
  openSection,
  personalData,
  SectionPage,
  withUsername,
} from '../../features/registration';
import * as pages from '../../features/registration/pages';
import { postAPIEncrypt, postAPIEncryptBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asText } from '../../network/readAnswer';
import { RegistrationApprovalModal } from './RegistrationApprovalModal';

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
 * The common personal data with this product's differences; what stands below the spread wins over
 * it. Pages use personal instead, which wraps this section.
 */
const card = createSection({
  ...personalData,
  draft: paylaterStore,
  rows: { ...personalData.rows, kodeReferral: 'referralCode' },
  // A postal code may have several villages.
  locks: personalData.locks.filter(field => field !== 'village'),
  load: [postAPIEncrypt, Endpoints.SHOW_PERSONAL_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_PERSONAL_DATA_PAYLATER],
  photo: slots.ktp,
});

/** A name that is known stays, whether the server or the ID card told it. */
export const personal: typeof card = {
  ...card,
  // Says true for the name whatever its value. The page still lets a name be typed that no form
  // would accept, such as 'Li'.
  isLocked: field => field === 'name' || card.isLocked(field),
  // Takes in what was read from the ID card. The name is recorded as an edit of nameOnCard and
  // only learned as name, so that load can tell later that it came from the card. A reading
  // without a name passes an empty one.
  take: ({ name = '', ...rest }) => {
    card.take({ ...rest, nameOnCard: name });
    card.learn({ name });
  },
  // After a restart the edit of nameOnCard is still known, but the name itself was only learned,
  // so it is learned again here. This has to follow card.load, which brings the server's data.
  // Only a plain true counts as loaded; other results are handed on as they are.
  async load(heard) {
    const isLoaded = await card.load(heard);
    if (isLoaded === true && card.edited.has('nameOnCard')) card.learn({ name: paylaterStore.nameOnCard });
    return isLoaded;
  },
  // The record is read and kept before the save, while it still holds the state from before it.
  // With the two the other way round, the former address could already be the new one. It is
  // dropped again when the domicile is saved.
  async save(instead) {
    await keepFormerAddress(card.record());
    return card.save(instead);
  },
};

/**
 * Used by both the domicile section and its page, so the two work with the same address of the
 * card. It reads the endpoint that the personal data are loaded from, through the background
 * client.
 */
const idAddress = cardAddress([postAPIEncryptBackground, Endpoints.SHOW_PERSONAL_DATA_PAYLATER]);

const domicile = domicileSection({
  draft: paylaterStore,
  card: idAddress,
  load: [postAPIEncrypt, Endpoints.SHOW_RESIDENCE_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_RESIDENCE_DATA_PAYLATER],
  onSaved: forgetFormerAddress,
});

/**
 * The photo's id lies in the same store as the draft, so the slot and the form fill one record.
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
 * At least 3 contacts are needed and 100 are the limit.
 */
const contacts = createContacts({
  store: dataFamilyStore,
  load: [postAPIEncrypt, Endpoints.SHOW_FAMILY_DATA_PAYLATER],
  save: [postAPIEncrypt, Endpoints.SAVE_FAMILY_DATA_PAYLATER],
  least: 3,
  most: 100,
  removesAny: true,
});

const CHECKLIST = 'PAYLATER_REGISTRATION_NAVIGATOR';
const toChecklist = () => RouterDirector(CHECKLIST);

/**
 * The first of three pages over the same section. The age is checked here, before the other two
 * are reached.
 */
export const DataPersonal1 = () => (
  <SectionPage
    {...pages.person}
    section={personal}
    asks={checkAge(postAPIEncrypt)}
    back={toChecklist}
    next="BORROWER_PAYLATER_DATA_PERSONAL_2"
  />
);

/**
 * Built once with the module and not while rendering, so the page gets the same object each time
 * it is shown.
 */
const address = pages.cardAddressByCode();

export const DataPersonal2 = () => (
  <SectionPage {...address} section={personal} next="BORROWER_PAYLATER_DATA_PERSONAL_3" />
);

export const DataPersonal3 = () => <SectionPage {...pages.restOfCard} section={personal} next={CHECKLIST} />;

const home = pages.domicile(idAddress);

/**
 * With loads the page fetches its section itself. The checklist opens this screen directly,
 * whereas employment is loaded by openSection before its screen appears.
 */
export const DataDomicile = () => <SectionPage {...home} section={domicile} loads next={CHECKLIST} />;

export const DataEmployee1 = () => (
  <SectionPage {...pages.company} section={employment} next="PAYLATER_DATA_EMPLOYEE_2" />
);

export const DataEmployee2 = () => (
  <SectionPage {...pages.office} section={employment} next="PAYLATER_DATA_EMPLOYEE_3" />
);

export const DataEmployee3 = () => <SectionPage {...pages.position} section={employment} next={CHECKLIST} />;

export const DataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const DataFamily = () => (
  <ContactsPage contacts={contacts} back={toChecklist} add="PAYLATER_ADD_DATA_FAMILY" next={CHECKLIST} />
);

export const AddDataFamily = () => <AddContactPage contacts={contacts} />;

const toHome = () => RouterDirector('DASHBOARD_BORROWER');

/** The sections of the registration. Once they are complete, they are handed in and looked at for a limit. */
export function Checklist() {
  // unknownOutcome has to be rendered below, or the borrower would not learn that the result of a
  // filing is not known.
  const { file, unknownOutcome } = useFiling('limit');
  const [isFiled, setFiled] = useState(false);

  // Hands the registration in. SUCCESS opens the approval dialog, the other accepted status leads
  // home with the server's message, and without an answer the checklist stays as it is, to be
  // tried again.
  async function submit() {
    const data = { loanProductId: productInProgress().id };
    const answer = await file(options => postAPIEncrypt(Endpoints.PAYLATER_SUBMIT, { ...options, data }), {
      // A blacklisted borrower gets a real answer, not a failure. Were the status missing here,
      // the branch that goes home would not be reached.
      accepts: status => ['SUCCESS', 'BLACKLIST_ACCOUNT'].includes(status),
    });
    if (answer?.status === 'SUCCESS') setFiled(true);
    else if (answer) {
      // Home first, then the message, so that it is read over the dashboard and not over a
      // checklist that is about to go.
      toHome();
      tell(answer.message);
    }
  }
  const close = () => setFiled(false);
  return (
    <>
      <ChecklistPage
        title="paylater_checklist"
        list={[postAPIEncrypt, Endpoints.PAYLATER_SUBMISSIONLIST]}
        onLoaded={({ npwp }) => {
          // The tax number comes with the list and not with a section, so it is put into the draft
          // here. asText goes first, as the formatter is to get text whatever type the server
          // sent.
          paylaterStore.npwp = NPWPFormat(asText(npwp));
        }}
        open={{
          // Each entry decides what happens before its screen: personal data and employment go
          // through a step of their own, the others open at once.
          PERSONAL_DATA_TITLE: () => beginPersonalData(personal, 'KELVORA_PAYLATER_FORM'),
          PERSONAL_INFORMATION_DATA_TITLE: () => RouterDirector('PAYLATER_DATA_ALAMAT_DOMISILI'),
          // The card's photo comes first, and with it what the server knows.
          PERSONAL_EMPLOYMENT_DATA_TITLE: () =>
            openSection(employment, () => RouterDirector('PAYLATER_DATA_EMPLOYEE_PHOTO_UPLOAD')),
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('PAYLATER_DATA_BANK'),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('PAYLATER_DATA_FAMILY'),
          PERSONAL_PHOTO_DATA_TITLE: () => RouterDirector('PAYLATER_PERSONAL_PHOTO_NAVIGATOR'),
          PERSONAL_CREDIT_CARD_TITLE: {
            icon: { iconName: 'credit-card' },
            why: 'why_credit_card',
            open: () => RouterDirector('DATA_CREDIT_CARD'),
          },
        }}
        sections={{
          PERSONAL_DATA_TITLE: personal,
          PERSONAL_INFORMATION_DATA_TITLE: domicile,
          PERSONAL_EMPLOYMENT_DATA_TITLE: employment,
          PERSONAL_BANK_DATA_TITLE: bank,
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: contacts,
        }}
        submit={submit}
        then="then_review"
      />
      <RegistrationApprovalModal
        verificationVisible={isFiled}
        verificationClose={close}
        actionYes={() => {
          // Closed before leaving, so that the dialog does not stay open over the dashboard.
          close();
          toHome();
        }}
      />
      {unknownOutcome}
    </>
  );
}

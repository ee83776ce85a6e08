/*
 * Puts together the screens that register somebody for the collateral loan, from shared pages and
 * three section objects. Each section object pairs the request that loads a section with the one
 * that saves it, and the form pages and the checklist are handed the same objects. The personal
 * data runs over a chain of pages that starts from the checklist and ends there. Handing in takes
 * two requests in order, first the sections and then the filing for a limit, and whatever answer
 * the filing gives is shown on the result page.
 */
import { openOutcome, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { whileLoading } from '../../core/overlays/whileLoading';
import { PermissionCameraLocationExt } from '../../core/permissions';
import { productInProgress } from '../../core/productInProgress';
import { unlessRefused } from '../../core/Refusal';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { ResultPage, useFiling } from '../../features/loans';
import { findItem, loadLookup } from '../../features/lookups';
import {
  AddContactPage,
  BankPage,
  bankSection,
  ChecklistPage,
  ContactsPage,
  createContacts,
  createSection,
  personalData,
  SectionPage,
} from '../../features/registration';
import * as fields from '../../features/registration/fields';
import * as pages from '../../features/registration/pages';
import { t } from '../../i18n/t';
import { accepted } from '../../network/accepted';
import { isSuccess } from '../../network/answer';
import { postAPIEncrypt, postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { secureSubmit } from '../../network/secureSubmit';
import { useLoanForm } from './useLoanForm';

/**
 * The shared rows are spread again inside `rows`, because a bare `rows` key would replace them
 * all. The two entries after the spread take the place of any shared rows with the same names.
 */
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
 * The list page, the page that adds a contact and the checklist all work on this one object, so
 * the bounds of 1 to 10 contacts are set in a single place.
 */
const contacts = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.OMBREVIX_SHOW_FAMILY_DATA],
  save: [postAPIEncryptV2, Endpoints.OMBREVIX_SAVE_FAMILY_DATA],
  least: 1,
  most: 10,
  oneFriend: true,
});

const CHECKLIST = 'OMBREVIX_REGISTRATION_NAVIGATOR';

/**
 * `fields` stands after the spread, so it wins over any fields that `pages.person` brings along.
 */
export const OmbrevixDataPersonal1 = () => (
  <SectionPage
    {...pages.person}
    fields={fields.identity}
    section={personal}
    back={() => RouterDirector(CHECKLIST)}
    next="OMBREVIX_DATA_PERSONAL_2"
  />
);

export const OmbrevixDataPersonal2 = () => (
  <SectionPage {...pages.cardAddress} section={personal} next="OMBREVIX_DATA_PERSONAL_3" />
);

const job = [fields.heading('form_job'), fields.occupation(), fields.nationality, fields.taxNumber];

/**
 * `saves` is passed here, on the last page of the chain, before the way leads back to the
 * checklist.
 */
export const OmbrevixDataPersonal3 = () => <SectionPage section={personal} fields={job} saves next={CHECKLIST} />;

export const OmbrevixDataBank = () => <BankPage section={bank} next={CHECKLIST} />;

export const OmbrevixDataFamily1 = () => (
  <ContactsPage contacts={contacts} add="OMBREVIX_DATA_FAMILY_ADD_LIST" next={CHECKLIST} />
);

export const OmbrevixDataFamilyAddList = () => <AddContactPage contacts={contacts} />;

/** No form asks for the blood type, but the save brings it back, written as the server's list has it. */
async function loadPersonal() {
  // Both requests run side by side, so the wait is only as long as the slower one. The store is
  // read after both have ended, so a blood type that the load put there is the one looked up.
  const [isLoaded, bloodTypes] = await Promise.all([personal.load(), loadLookup('bloodType')]);
  // A refused list counts as an empty one: nothing is found then, and the stored blood type stays
  // as it was.
  const known = findItem(unlessRefused(bloodTypes) ?? [], onBoardingBorrowerStore.bloodType);
  if (known) onBoardingBorrowerStore.bloodType = known.pickerName;
  // Only the personal data decides whether the section opens; a missing blood type list doesn't
  // hold it up.
  return isLoaded;
}

async function openPersonal() {
  // Anything but a plain `true` stops here, so the photo page doesn't open on data that failed to
  // load.
  const isLoaded = (await whileLoading(loadPersonal(), 'kit_loading_data')) === true;
  // The permissions are asked for after the load has worked, so nobody is bothered with them for a
  // page that won't open.
  if (isLoaded && (await PermissionCameraLocationExt())) {
    RouterDirector('REGISTRATION_PHOTOS_UPLOAD', { data: { fromWhere: 'DATA_PERSONAL' } });
  }
}

/** The sections of the collateral loan's registration. Once they are complete, they are handed in for a limit. */
export function OmbrevixRegistrationNavigator() {
  const { file, unknownOutcome } = useFiling('limit');

  async function askForLimit() {
    // The sections are handed in first. If that isn't accepted, the filing for a limit is never
    // sent.
    if (!accepted(await whileLoading(postAPIEncryptV2(Endpoints.OMBREVIX_LIST_DATA_SUBMIT)))) return;
    const request = { loanProductId: productInProgress().id };
    // A refusal has its page too.
    const answer = await file(options => secureSubmit('OMBREVIX_LOAN_LIST_SUBMIT', request, options), {
      accepts: Boolean,
    });
    // `Boolean` lets every status through that isn't empty, so a granted and a refused limit both
    // arrive here. Without an answer the checklist stays open.
    if (answer) openOutcome('OMBREVIX_PENGAJUAN_PLAFON_RESULT', { data: answer });
  }
  return (
    <>
      <ChecklistPage
        list={[postAPIEncryptV2, Endpoints.OMBREVIX_LIST_DATA]}
        open={{
          PERSONAL_DATA_TITLE: openPersonal,
          // This section and the contacts open their pages directly, while the personal data goes
          // through `openPersonal` first.
          PERSONAL_BANK_DATA_TITLE: () => RouterDirector('OMBREVIX_DATA_BANK'),
          PERSONAL_FAMILY_CONTACT_DATA_TITLE: () => RouterDirector('OMBREVIX_DATA_FAMILY_1'),
        }}
        sections={{
          PERSONAL_DATA_TITLE: personal,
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

/** What the server said to it. The way on is the loan form, whose own gate knows who may apply. */
export function OmbrevixCreatePlafonResult({ data }: ScreenParams['OmbrevixCreatePlafonResult']) {
  // `updateQuestion` has to be drawn below, as the gate behind the button may put its question
  // there.
  const { buttonOmbrevixCreateLoan, updateQuestion } = useLoanForm();
  // The verdict and the line about the next step hang on this alone. The button is the same for
  // both verdicts.
  const isGranted = isSuccess(data);
  return (
    <>
      <ResultPage
        title="plafon_filling_data"
        verdict={isGranted ? 'approved' : 'refused'}
        message={data.message}
        line={isGranted ? { text: t('next_step', { step: t('then_loan') }) } : undefined}
        button="submit_button"
        next={buttonOmbrevixCreateLoan}
      />
      {updateQuestion}
    </>
  );
}

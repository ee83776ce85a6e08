/*
 * Builds the steps of the cash loan registration, which lead from the personal data over job and
 * bank to the contacts, each page naming the route of the next. What is typed lives in the section
 * handed to the page, not in the page itself. The first step has two faces: one that only starts
 * the way over the ID card, and the form proper. The contacts and the documents are the two places
 * from which the application goes out, and both get their button and its action from
 * `useLastStep`.
 */
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Waiting } from '../../components/form';
import { Page } from '../../components/Page';
import { AppConstants } from '../../core/appConstants';
import { openOutcome, PagePop } from '../../core/navigation/RouterDirector';
import type { PropertiesOf } from '../../core/navigation/ScreenParams';
import { useVisits } from '../../core/navigation/useOnTop';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { saved } from '../../features/capture/documents/saveDocument';
import { cashLoanPersonal } from '../../features/cashLoan/personal';
import { bank, contacts, domicile, domicileSaves, job, relatives } from '../../features/cashLoan/sections';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import { BankPage, ContactsPage, checkAge, personalAddress, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { t } from '../../i18n/t';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import type { RealAnswer } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { documentsAt } from './documents';
import { HeaderUPL, nextStep, stepHeader } from './HeaderUPL';
import { loadSteps } from './steps';
import { useLastStep } from './useLastStep';

/**
 * Passed on so that other modules can get these sections together with the pages that use them.
 */
export { bank, domicile, relatives };

/** The first step. Opened from the home it only begins the way to itself. */
export const UplDataPersonal = ({ begins, openings }: PropertiesOf<'UplDataPersonal'>) =>
  begins && !openings ? <Begin /> : <PersonalForm />;

/** Waits for the ID card's screen to come, and is left with it. */
function Begin() {
  // A ref, because the value must outlast renders and changing it needs no new one.
  const hasBegun = useRef(false);
  useVisits(() => {
    // A second visit means that the ID card's screen was left again. This page has nothing to show
    // by itself, so it closes as well. On the first visit it also closes if the promise yields
    // false, as no screen has opened then.
    if (hasBegun.current) PagePop();
    else void showDataPersonalDataFirstCallUPL().then(isOpen => isOpen || PagePop());
    // Set after the branch; before it, the very first visit would already count as a return and
    // close the page.
    hasBegun.current = true;
  });
  return (
    <Page title={t('UPL_DATA_DATA_PERSONAL_2')}>
      <Waiting />
    </Page>
  );
}

/**
 * The fields are put together anew in each render, so that the domicile gets the current
 * `record()` and `domicileSaves.get()`. Being an observer, the form also follows changes to
 * observable state read there. One page covers ID card and domicile, and the age check is placed
 * after the blood type, where the identity fields end and the address begins.
 */
const PersonalForm = observer(() => (
  <SectionPage
    title="UPL_DATA_DATA_PERSONAL_2"
    look="white"
    section={cashLoanPersonal}
    fields={[
      stepHeader('PERSONAL_DATA_TITLE'),
      ...fields.identity,
      fields.bloodType,
      fields.heading('form_card_address'),
      fields.plainStreet,
      fields.postalCode(),
      fields.religion,
      fields.maritalStatus,
      fields.occupation(),
      fields.nationality,
      fields.optionalCardValidity,
      fields.referralCode('NumericAlphabetic'),
      fields.heading('form_domicile'),
      fields.domicileAddress(
        { address: cashLoanPersonal.draft, former: cashLoanPersonal.record() },
        domicileSaves.get(),
      ),
      ...fields.household,
    ]}
    alerts
    filled="card_filled"
    asks={checkAge(postAPIEncryptV2)}
    asksAfter={fields.bloodType}
    saves
    line={nextStep('UPL_DATA_DATA_JOB_2')}
    next="UPL_DATA_JOB"
  />
));

/**
 * The domicile alone, with the same fields that close the first form. It goes on to the job as
 * that form does, but has its own section and loads it.
 */
export const UplDataPersonalInformation = () => (
  <SectionPage
    title="UPL_DATA_DATA_PERSONAL_INFORMATION_2"
    look="white"
    showHomeButton={false}
    section={domicile}
    fields={[
      stepHeader('PERSONAL_INFORMATION_DATA_TITLE'),
      fields.domicileAddress(personalAddress),
      ...fields.household,
    ]}
    loads
    saves
    line={nextStep('UPL_DATA_DATA_JOB_2')}
    next="UPL_DATA_JOB"
  />
);

/**
 * Here `postalCode()` belongs to the office's address. It has no regional condition, as in the
 * first step.
 */
export const UplDataJob = () => (
  <SectionPage
    title="UPL_DATA_DATA_JOB_2"
    look="white"
    section={job}
    fields={[
      stepHeader('PERSONAL_EMPLOYMENT_DATA_TITLE'),
      fields.companyName,
      fields.industry,
      fields.salary,
      fields.payDay,
      fields.heading('form_office'),
      fields.officeStreet,
      fields.postalCode(),
      fields.officePhone,
      fields.heading('form_position'),
      fields.jobTitle,
      fields.employmentStatus,
      fields.lengthOfWork,
    ]}
    alerts
    loads
    saves
    line={nextStep('UPL_DATA_DATA_BANK_2')}
    next="UPL_DATA_BANK"
  />
);

export const UplDataBank = () => (
  <BankPage
    title="UPL_DATA_DATA_BANK_2"
    look="white"
    section={bank}
    picks
    top={<HeaderUPL here="PERSONAL_BANK_DATA_TITLE" />}
    line={nextStep('UPL_DATA_DATA_CONTACTS_2')}
    next="UPL_DATA_CONTACTS"
  />
);

/**
 * The server's own message becomes the upper text of the result, and the lower one stays empty.
 * From there the way leads to the dashboard.
 */
const showResult = ({ message }: RealAnswer) =>
  openOutcome('NOTIFICATION_SUCCESS', {
    type: AppConstants.UPL_DATA_COMPLETE,
    goTo: 'DASHBOARD_BORROWER',
    textTop: message,
    textBottom: '',
  });

/** The contacts; with them saved the application goes out. */
export const UplDataContacts = observer(function UplDataContacts() {
  // The hook gets the contact list as `given`, and `showResult` for what follows the filing. It
  // returns the action of the button, the properties of the page's foot, and an element for an
  // unknown outcome.
  const { handIn, foot, unknownOutcome } = useLastStep('PERSONAL_FAMILY_CONTACT_DATA_TITLE', {
    given: contacts.store.listKontak,
    onFiled: showResult,
    tracks: status => netcoreTrackStatus('on application submitted', status),
  });
  // `unknownOutcome` stands beside the page and must stay in the tree, or the user would see
  // nothing of it.
  return (
    <>
      <ContactsPage
        title="UPL_DATA_DATA_CONTACTS_2"
        look="white"
        contacts={contacts}
        top={<HeaderUPL here="PERSONAL_FAMILY_CONTACT_DATA_TITLE" />}
        {...foot}
        next={handIn}
      />
      {unknownOutcome}
    </>
  );
});

/** The documents; once the server has them all the application goes out. */
export const UplDataPhotos = observer(function UplDataPhotos() {
  // Without options the hook's own defaults apply, so `showResult` isn't used here. The effect
  // below loads the steps again whenever the count of saved photos changes, but not on opening, as
  // a `reaction` skips its first value. It returns the disposer, which ends this when the page
  // closes.
  const { handIn, foot, unknownOutcome } = useLastStep('PERSONAL_PHOTO_DATA_TITLE');
  // A photo arrives while the page is open, and may be the last one.
  useEffect(
    () =>
      reaction(
        () => saved.count,
        () => void loadSteps(),
      ),
    [],
  );
  // `onComplete` expects no promise, so the one from `handIn` is dropped with `void`.
  return (
    <>
      <DocumentsPage
        documents={documentsAt.UPL_DATA_PHOTOS}
        showHomeButton={false}
        top={<HeaderUPL here="PERSONAL_PHOTO_DATA_TITLE" />}
        submitLabel="submit_button"
        {...foot}
        onComplete={() => void handIn()}
      />
      {unknownOutcome}
    </>
  );
});

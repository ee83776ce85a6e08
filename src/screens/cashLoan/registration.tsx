import { observable, reaction, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Waiting } from '../../components/form';
import { Page } from '../../components/Page';
import { AppConstants } from '../../core/appConstants';
import { createPersonalStore } from '../../core/createStore';
import { openOutcome, PagePop } from '../../core/navigation/RouterDirector';
import type { PropertiesOf } from '../../core/navigation/ScreenParams';
import { useVisits } from '../../core/navigation/useOnTop';
import { dataKerabatStore } from '../../core/stores/dataKerabatStore';
import { emptyDomicile } from '../../core/stores/emptyAddress';
import { DocumentsPage } from '../../features/capture/documents/DocumentsPage';
import { saved } from '../../features/capture/documents/saveDocument';
import { cashLoanPersonal } from '../../features/cashLoan/personal';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import {
  BankPage,
  bankSection,
  ContactsPage,
  checkAge,
  createContacts,
  domicileCalls,
  domicileSection,
  employment,
  personalAddress,
  SectionPage,
} from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { t } from '../../i18n/t';
import { appsFlyerTrackStatus } from '../../network/analytics/appsFlyerEvents';
import { netcoreTrackStatus } from '../../network/analytics/netcoreEvents';
import type { RealAnswer } from '../../network/answer';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { documentsAt } from './documents';
import { HeaderUPL, nextStep, stepHeader } from './HeaderUPL';
import { loadSteps } from './steps';
import { useLastStep } from './useLastStep';

// The sections; that of the personal data is `cashLoanPersonal`, as the home begins with it.

/** Apart from the first step, which has the same fields and may hold what isn't saved yet. */
const draft = createPersonalStore(emptyDomicile);
/** How often it was saved; the first step may lie below meanwhile. */
const domicileSaves = observable.box(0);

export const domicile = domicileSection({
  ...domicileCalls,
  draft,
  // The first step would otherwise send what it knew before.
  onSaved: () =>
    runInAction(() => {
      cashLoanPersonal.learn({ ...draft });
      domicileSaves.set(domicileSaves.get() + 1);
    }),
});

// Marketing hears of what was there to load.
const heard = (event: Parameters<typeof netcoreTrackStatus>[0]) => () => netcoreTrackStatus(event, 'SUCCESS');

export const job = { ...employment, load: () => employment.load(heard('on employee data')) };

const account = bankSection({
  load: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SHOW_DATA_BANK],
  save: [postAPIEncryptV2, Endpoints.BORROWER_UPL_SAVE_DATA_BANK],
  locks: ['accountNumber', 'bankNameVal'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_bank', status),
});

export const bank = {
  ...account,
  // A bank without an account isn't settled.
  isLocked: (field: string) => account.isLocked('accountNumber') && account.isLocked(field),
  load: () => account.load(heard('on bank data')),
};

export const relatives = createContacts({
  store: dataKerabatStore,
  load: [postAPIEncryptV2, Endpoints.BORROWER_SHOW_KERABAT],
  save: [postAPIEncryptV2, Endpoints.BORROWER_SAVE_KERABAT],
  least: 3,
  most: 4,
  oneFriend: true,
  products: ['KASVIRO_FORM'],
  tracks: status => appsFlyerTrackStatus('ksv_reg_family_contact', status),
});

export const contacts = { ...relatives, fill: () => relatives.fill(heard('on contacts data')) };

/** The first step. Opened from the home it only begins the way to itself. */
export const UplDataPersonal = ({ begins, openings }: PropertiesOf<'UplDataPersonal'>) =>
  begins && !openings ? <Begin /> : <PersonalForm />;

/** Waits for the ID card's screen to come, and is left with it. */
function Begin() {
  const hasBegun = useRef(false);
  useVisits(() => {
    if (hasBegun.current) PagePop();
    else void showDataPersonalDataFirstCallUPL().then(isOpen => isOpen || PagePop());
    hasBegun.current = true;
  });
  return (
    <Page title={t('UPL_DATA_DATA_PERSONAL_2')}>
      <Waiting />
    </Page>
  );
}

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

const showResult = ({ message }: RealAnswer) =>
  openOutcome('NOTIFICATION_SUCCESS', {
    type: AppConstants.UPL_DATA_COMPLETE,
    goTo: 'DASHBOARD_BORROWER',
    textTop: message,
    textBottom: '',
  });

/** The contacts; with them saved the application goes out. */
export const UplDataContacts = observer(function UplDataContacts() {
  const { handIn, foot, unknownOutcome } = useLastStep('PERSONAL_FAMILY_CONTACT_DATA_TITLE', {
    given: contacts.store.listKontak,
    onFiled: showResult,
    tracks: status => netcoreTrackStatus('on application submitted', status),
  });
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

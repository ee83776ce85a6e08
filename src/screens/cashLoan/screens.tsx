import { useEffect } from 'react';
import { millisToSentDate } from '../../core/dateHelpers';
import { photoOf } from '../../features/capture/Photo';
import { photos } from '../../features/capture/photos';
import { BankPage, cashLoanBank, cashLoanPersonal, employment, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { postAPIEncryptV2 } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { HeaderUPL } from './HeaderUPL';
import { domicile } from './sections';
import type { StepCode } from './steps';

const steps = (here: StepCode) => ({ draw: () => <HeaderUPL here={here} />, checks: [] });
const then = (step: TextKey) => ({ text: t('next_step', { step: t(step) }) });

export function UplDataPersonal() {
  // The photo may need a while; the borrower fills in the form meanwhile.
  useEffect(() => void photoOf(photos.ktp).send(), []);
  return (
    <SectionPage
      title="UPL_DATA_DATA_PERSONAL_2"
      look="white"
      section={cashLoanPersonal}
      fields={[
        steps('PERSONAL_DATA_TITLE'),
        fields.heading('form_identity'),
        fields.fullName,
        fields.nik,
        fields.gender,
        fields.birthplace,
        fields.birthDate,
        fields.bloodType,
        fields.heading('form_card_address'),
        fields.street({ ...fields.ofCard, type: 'NumericAlphabetic' }),
        fields.postalCode(),
        fields.religion,
        fields.maritalStatus,
        fields.occupation(),
        fields.nationality,
        fields.optionalCardValidity,
        fields.referralCode,
        fields.heading('form_domicile'),
        fields.domicileAddress({ staysEditable: true }),
        fields.residence,
        fields.lengthOfStay,
        fields.education,
        fields.motherName,
      ]}
      alerts
      asks={({ dateSelectedMillis }) =>
        postAPIEncryptV2(Endpoints.CHECK_AGE_SERVER, { data: { birthofdate: millisToSentDate(dateSelectedMillis) } })
      }
      saves
      line={then('UPL_DATA_DATA_JOB_2')}
      next="UPL_DATA_JOB"
    />
  );
}

export const UplDataPersonalInformation = () => (
  <SectionPage
    title="UPL_DATA_DATA_PERSONAL_INFORMATION_2"
    look="white"
    showHomeButton={false}
    section={domicile}
    fields={[
      steps('PERSONAL_INFORMATION_DATA_TITLE'),
      fields.domicileAddress(),
      fields.residence,
      fields.lengthOfStay,
      fields.education,
      fields.motherName,
    ]}
    loads
    saves
    line={then('UPL_DATA_DATA_JOB_2')}
    next="UPL_DATA_JOB"
  />
);

export const UplDataJob = () => (
  <SectionPage
    title="UPL_DATA_DATA_JOB_2"
    look="white"
    section={employment}
    fields={[
      steps('PERSONAL_EMPLOYMENT_DATA_TITLE'),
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
    line={then('UPL_DATA_DATA_BANK_2')}
    next="UPL_DATA_BANK"
  />
);

export const UplDataBank = () => (
  <BankPage
    title="UPL_DATA_DATA_BANK_2"
    look="white"
    section={cashLoanBank}
    picks
    top={<HeaderUPL here="PERSONAL_BANK_DATA_TITLE" />}
    line={then('UPL_DATA_DATA_CONTACTS_2')}
    next="UPL_DATA_CONTACTS"
  />
);

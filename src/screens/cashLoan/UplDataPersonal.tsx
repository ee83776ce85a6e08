/*
 * Shows the form of the personal data, or first a waiting page that starts the way over the ID
 * card. A page with `begins` set waits as long as `openings` is falsy; otherwise the form is
 * shown. The form hands its fields and age check to the shared section page, with
 * `cashLoanPersonal` as the draft behind them.
 */
import { useRef } from 'react';
import { Waiting } from '../../components/form';
import { Page } from '../../components/Page';
import { PagePop } from '../../core/navigation/RouterDirector';
import type { PropertiesOf } from '../../core/navigation/ScreenParams';
import { useOnTop } from '../../core/navigation/useOnTop';
import { cashLoanPersonal } from '../../features/cashLoan/personal';
import { showDataPersonalDataFirstCallUPL } from '../../features/cashLoan/showDataPersonalDataFirstCallUPL';
import { checkAge, SectionPage } from '../../features/registration';
import * as fields from '../../features/registration/fields';
import { t } from '../../i18n/t';
import { postAPIEncryptV2 } from '../../network/clients';
import { nextStep, steps } from './HeaderUPL';

/** The first step. Opened from the home it only begins the way to itself. */
export const UplDataPersonal = ({ begins, openings }: PropertiesOf<'UplDataPersonal'>) =>
  begins && !openings ? <Begin /> : <PersonalForm />;

/** Waits for the ID card's screen to come, and is left with it. */
function Begin() {
  const hasBegun = useRef(false);
  // The first run starts the way, and pops this page if the promise gives a falsy value. A later
  // run means that the user has come back to it, so it pops instead of starting again.
  useOnTop(() => {
    if (hasBegun.current) PagePop();
    else void showDataPersonalDataFirstCallUPL().then(isOpen => isOpen || PagePop());
    // Set after the branch: set earlier, the first run would pop the page at once.
    hasBegun.current = true;
  });
  return (
    <Page title={t('UPL_DATA_DATA_PERSONAL_2')}>
      <Waiting />
    </Page>
  );
}

const PersonalForm = () => (
  <SectionPage
    title="UPL_DATA_DATA_PERSONAL_2"
    look="white"
    section={cashLoanPersonal}
    fields={[
      steps('PERSONAL_DATA_TITLE'),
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
      fields.domicileAddress(cashLoanPersonal.draft),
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
);

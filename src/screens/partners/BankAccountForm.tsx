/*
 * Collects what the partner bank needs, starting from an empty store and adding what the server
 * knows if the borrower is signed in. Submitting checks the draft first; then a guest is asked to
 * sign in, and a signed-in borrower to confirm. Just the confirmation sends the request, and the
 * page of success opens when the filing reports that it went through.
 */
import { useEffect, useState } from 'react';
import { Dialog } from '../../components/Dialog';
import {
  type Check,
  DateField,
  FormScreen,
  hasLength,
  isPhone,
  needed,
  TextField,
  useForm,
  useNewest,
} from '../../components/form';
import { TermCondition } from '../../components/terms/TermCondition';
import { resetStore } from '../../core/createStore';
import { millisToSentDate } from '../../core/dateHelpers';
import { isSignedIn } from '../../core/isSignedIn';
import { openOutcome, RouterDirector } from '../../core/navigation/RouterDirector';
import { regisBankPravenkoStore } from '../../core/stores/regisBankPravenkoStore';
import { emailValidator, isAlphabetValidator, isDigitValidator } from '../../core/validators';
import { useFiling } from '../../features/loans';
import { RegionCascade } from '../../features/lookups';
import { useSignInPrompt } from '../../features/signUp/useSignInPrompt';
import { t } from '../../i18n/t';
import { postAPIEncrypt } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { type BankAccount, loadKnown, missingIn } from './bankAccount';

/**
 * Each field is asked for before its form is checked, so an empty one has its own message. The
 * phone number passes through three further checks: one that begins with 62 instead of 08, for
 * example, fails with `start_phone_number`. The regions and the address are required although
 * `toRequest` leaves them out.
 */
const checks: Check<BankAccount>[] = [
  needed('name', 'empty_name'),
  { field: 'name', passes: isAlphabetValidator, message: 'alphabetic_name' },
  needed('dateOfBirth', 'empty_birth'),
  needed('ktp', 'empty_card_number'),
  { field: 'ktp', passes: hasLength(16), message: 'invalid_card_number' },
  needed('phoneNumber', 'empty_phone_number'),
  { field: 'phoneNumber', passes: isPhone, message: 'invalid_phone_number' },
  { field: 'phoneNumber', passes: number => number.startsWith('08'), message: 'start_phone_number' },
  { field: 'phoneNumber', passes: isDigitValidator, message: 'invalid_phone_number' },
  needed('email', 'empty_email'),
  { field: 'email', passes: emailValidator, message: 'invalid_email' },
  needed('province', 'empty_province'),
  needed('city', 'empty_city'),
  needed('subDistrict', 'empty_sub_district'),
  needed('village', 'empty_village'),
  needed('zipCode', 'empty_zipcode'),
  needed('address', 'empty_street'),
];

/** The bank doesn't ask for the regions and the street by themselves. */
const toRequest = ({ name, dateOfBirth, zipCode, ktp, phoneNumber, email }: BankAccount) => ({
  name,
  birthDate: millisToSentDate(dateOfBirth),
  postalCode: zipCode,
  idCard: ktp,
  mobile: phoneNumber,
  email,
});

/** Asks the partner bank for an account. What the server knows of the borrower is filled in once it comes. */
export function BankPravenkoRegistration() {
  // The initialiser of `useState` runs during the first render, before `useForm` takes up the
  // store. An effect would come later and wipe a form that is already shown.
  useState(() => resetStore(regisBankPravenkoStore));
  const form = useForm(regisBankPravenkoStore, checks, { allAtOnce: true });
  const known = useNewest(loadKnown);
  const { askToSignIn, signInPrompt } = useSignInPrompt();
  const { file, unknownOutcome } = useFiling('account');
  const [isAsked, setIsAsked] = useState(false);
  const close = () => setIsAsked(false);

  // Taken out by itself for the effect's dependencies: `known` also carries `isAsking`, which
  // changes with each question and would be a reason to run the effect again.
  const { ask } = known;
  useEffect(() => {
    // The draft is read when the answer comes, not when the question goes out, so what was typed
    // in between is taken into account. Without an answer the form stays as it is.
    if (isSignedIn()) void ask().then(found => found && form.fill(missingIn(form.draft, found)));
  }, [ask, form]);

  // A guest's entries are checked as well, before he is asked to sign in. Nothing is sent from
  // here.
  function submit() {
    if (!form.check()) return;
    if (isSignedIn()) setIsAsked(true);
    else askToSignIn();
  }
  async function send() {
    // The dialog closes before the request starts, so a second tap can't confirm it again.
    close();
    const data = toRequest(form.draft);
    // `data` comes after the spread, so the options can't replace it. On a falsy result he stays
    // on the form with his entries; `unknownOutcome`, rendered below, belongs to the same filing.
    if (await file(options => postAPIEncrypt(Endpoints.BANK_REGISTRATION_NEW, { ...options, data }))) {
      openOutcome('NOTIFICATION_SUCCESS');
    }
  }
  const filling = known.isAsking ? 'bank_filling_in' : undefined;
  return (
    <FormScreen
      title="BANK_PRAVENKO_REGISTRATION"
      back={() => RouterDirector('HOME_BANK_PRAVENKO')}
      line={isSignedIn() ? filling : 'bank_guest'}
      submitLabel="bank_register"
      onSubmit={submit}
    >
      <TextField {...form.field('name')} label="NAME_BORROWER" autoComplete="name" />
      <DateField {...form.field('dateOfBirth')} ofBirth label="birth_date" placeholder="birth_date" />
      <TextField {...form.field('ktp')} label="KTP" type="card-number" length={16} />
      <TextField {...form.field('phoneNumber')} label="phone_number" type="phone-pad" />
      <TextField {...form.field('email')} label="email" type="email-address" autoComplete="email" />
      <RegionCascade form={form} unmatched="keeps" typesZipCode />
      <TextField {...form.field('address')} label="address" />
      <TermCondition agreeLabel={t('LABEL_GLOBAL_I_AGREE_TO_READ')} />
      <Dialog
        visible={isAsked}
        close={close}
        title={t('BANK_REGISTRATION_CONFIRM')}
        button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: () => void send() }}
        second={{ label: t('VERIFICATION_VALID_PIN_DECLINE'), action: close }}
      />
      {signInPrompt}
      {unknownOutcome}
    </FormScreen>
  );
}

/*
 * Tries out a form for personal data in which some fields are locked and one is checked against
 * others. The draft starts from `person`, partly filled, and `fitsBirthDate` compares the identity
 * number with the birth date and gender in that same draft. A change to either of these can
 * therefore make an untouched number pass or fail. The birthplace comes from a list, whose last
 * entry opens a text field bound to the same `placeOfBirth`.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { needed } from '../../../components/form/checks';
import { DateField } from '../../../components/form/DateField';
import { FieldRow } from '../../../components/form/FieldRow';
import type { Check } from '../../../components/form/Form';
import { FormScreen } from '../../../components/form/FormScreen';
import { LockedField } from '../../../components/form/LockedField';
import { OptionField } from '../../../components/form/OptionField';
import { SelectField } from '../../../components/form/SelectField';
import { submitForm } from '../../../components/form/submitForm';
import { TextField } from '../../../components/form/TextField';
import { useForm } from '../../../components/form/useForm';
import { CustomAlert } from '../../../core/overlays/CustomAlert';
import { t } from '../../../i18n/t';
import { cities, religions, sampleSave } from './sampleChoices';

/**
 * Digits 7 to 12 of this number are 41, 01 and 90, which fit a woman born on 1 January 1990. Since
 * `ktp` is locked, other dates or genders fail its check.
 */
const person = {
  name: 'Siti Aminah',
  ktp: '3174014101900001',
  gender: '',
  placeOfBirth: '',
  dateOfBirth: '' as number | '',
  streetName: 'Jalan Melati 5',
  rt: '',
  rw: '',
  religion: '',
  religionVal: '' as string | number,
  validUntil: '' as number | '',
  referral: '',
};
type Person = typeof person;

/** Digits 7 to 12 tell the birth date; for women the day is 40 higher. */
function fitsBirthDate(ktp: string, { dateOfBirth, gender }: Person): boolean {
  // Without a date there is nothing to compare; the `needed` check on `dateOfBirth` speaks for the
  // empty field.
  if (dateOfBirth === '') return true;
  const born = new Date(dateOfBirth);
  // Day, month and two-digit year in the order in which the number holds them. `getMonth` counts
  // from 0, hence the 1. For 1 January 1990 and 'P' this gives 41, 1 and 90, for 'L' 1, 1 and 90.
  const told = [born.getDate() + (gender === 'P' ? 40 : 0), born.getMonth() + 1, born.getFullYear() % 100];
  // The slices are 6 to 8, 8 to 10 and 10 to 12. Comparing as numbers lets '01' equal 1.
  return told.every((part, index) => Number(ktp.slice(6 + 2 * index, 8 + 2 * index)) === part);
}

const checks: Check<Person>[] = [
  { field: 'ktp', passes: (ktp, draft) => ktp.length === 16 && fitsBirthDate(ktp, draft), message: 'LABEL_KTP_ERROR' },
  needed('gender', 'LABEL_GENDER_ERROR'),
  needed('placeOfBirth', 'LABEL_BIRTHPLACE_ERROR'),
  needed('dateOfBirth', 'LABEL_BIRTHDATE_ERROR'),
  needed('streetName', 'LABEL_STREET_ERROR'),
  needed('rt', 'LABEL_RT_ERROR'),
  needed('rw', 'LABEL_RW_ERROR'),
  needed('religion', 'LABEL_RELIGION_ERROR'),
];

/** Locks, an identity number that must fit another field, and a choice that opens a field for what isn't listed. */
export const PersonalForm = observer(function PersonalForm() {
  const form = useForm(person, checks, { alerts: true, isLocked: field => ['ktp', 'streetName'].includes(field) });
  // Follows the last pick: only the entry for another city has no `pickerValue`, as `choices`
  // numbers its own from 1. Picking a listed city hides the text field again.
  const [freeCity, setFreeCity] = useState(false);
  // Made during render so that its name is in the current language. It must stay without a value,
  // because `onPicked` recognises it by that.
  const otherCity = [{ pickerName: t('other_city') }];
  return (
    <FormScreen
      title="UPL_DATA_DATA_PERSONAL_2"
      onSubmit={() => submitForm(form, sampleSave, () => CustomAlert('Tersimpan'))}
    >
      <LockedField label="NAME_BORROWER" value={form.draft.name} />
      <TextField label="KTP" type="numeric" length={16} {...form.field('ktp')} />
      <OptionField
        label="dataJenisKelamin"
        options={[
          { value: 'L', label: 'male' },
          { value: 'P', label: 'female' },
        ]}
        {...form.field('gender')}
      />
      <SelectField
        searchable
        label="place_of_birth"
        options={[...cities, ...otherCity]}
        otherwise={otherCity}
        onPicked={item => setFreeCity(item.pickerValue === undefined)}
        {...form.choice('placeOfBirth')}
      />
      {freeCity && <TextField placeholder="place_of_birth" type="alphabetic" {...form.field('placeOfBirth')} />}
      <DateField label="birth_date" {...form.field('dateOfBirth')} />
      <TextField label="ADDRESS_BORROWER" placeholder="street_name" {...form.field('streetName')} />
      <FieldRow>
        <TextField label="RT" type="numeric" length={4} {...form.field('rt')} />
        <TextField label="RW" type="numeric" length={4} {...form.field('rw')} />
      </FieldRow>
      <SelectField label="LABEL_RELIGION" options={religions} {...form.choice('religion', 'religionVal')} />
      <DateField future label="VALID_PERIOD_KTP_UPL" {...form.field('validUntil')} />
      <TextField
        label="LABEL_REFERRAL_KODE"
        note="REFERRAL_INFO"
        type="NumericAlphabetic"
        {...form.field('referral')}
      />
    </FormScreen>
  );
});

/*
 * Each constant pairs a `draw`, which renders one input bound to the page's form, with the
 * `checks` that its value has to pass; a page puts such fields together in a list. Inputs that
 * keep state or must follow the draft while it changes are observer components, which `draw` only
 * mounts. Gender and birth date also decide whether the ID number fits, so a change of either
 * takes back what was said about `ktp`. Plain required texts and choices from a list are built by
 * `typed` and `listed`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import {
  DateField,
  type FormField,
  type FormPart,
  hasLength,
  isNpwp,
  LockedField,
  needed,
  OptionField,
  TextField,
} from '../../../components/form';
import type { InputType } from '../../../components/parts/InputText';
import { CheckBox } from '../../../components/parts/Radio';
import { Colors } from '../../../components/theme/colors';
import { NPWPFormat } from '../../../core/formatters';
import { checkKTP } from '../../../core/nik';
import { LIFELONG } from '../../../core/stores/emptyKtpRecord';
import { t } from '../../../i18n/t';
import type { TextKey } from '../../../i18n/texts';
import { LookupField, type LookupName, loadLookup } from '../../lookups';
import type { PageField } from '../SectionPage';
import type { CardDraft, PersonalDraft } from './drafts';
import { heading } from './heading';
import { listed, typed } from './makers';

type Field = PageField<CardDraft>;

export const fullName: Field = {
  draw: form => <TextField {...form.field('name')} label="NAME_BORROWER" autoComplete="name" />,
  checks: [{ field: 'name', passes: hasLength(3, 50), message: 'LABEL_NAME_ERROR' }],
};

/**
 * A truthy result of `checkKTP` means that number, birth date and gender don't agree, so the
 * second check passes on a falsy one. It reads two other fields of the draft, and so its outcome
 * can change without a touch of the number itself.
 */
export const nik: Field = {
  draw: form => <TextField {...form.field('ktp')} label="KTP" type="numeric" length={16} />,
  checks: [
    { field: 'ktp', passes: hasLength(16), message: 'LABEL_KTP_ERROR' },
    {
      field: 'ktp',
      // While one of the other two is missing, that is what has to be said.
      passes: (ktp, { dateSelectedMillis: birth, gender }) => !birth || !gender || !checkKTP(ktp, birth, gender),
      message: 'nik_unlike_birth',
    },
  ],
};

interface GenderProps {
  form: FormPart<Pick<CardDraft, 'gender'>>;
  label?: TextKey;
}

export const Gender = observer(function Gender({ form, label = 'dataJenisKelamin' }: GenderProps) {
  const { field } = form.field('gender');
  // A locked value is shown as plain text, with wordings of its own, so there is no option left to
  // tap.
  if (field.locked)
    return <LockedField label={label} value={t(field.value === 'L' ? 'male_locked' : 'female_locked')} />;
  // With another gender the same number may fit, so an earlier complaint about `ktp` must not stay
  // on the page.
  return (
    <OptionField
      field={field}
      label={label}
      onChanged={() => form.forgive('ktp')}
      options={[
        { value: 'L', label: 'male' },
        { value: 'P', label: 'female' },
      ]}
    />
  );
});

export const gender: PageField<Pick<CardDraft, 'gender'>> = {
  draw: form => <Gender form={form} />,
  checks: [needed('gender', 'LABEL_GENDER_ERROR')],
};

/**
 * `Birthplace` is declared further down. That works because `draw` runs only when a page renders,
 * long after the module was evaluated; using the component here directly would fail.
 */
export const birthplace: Field = {
  draw: form => <Birthplace form={form} />,
  checks: [needed('placeOfBirth', 'LABEL_BIRTHPLACE_ERROR')],
};

/** A city of the list, or one that is typed because the list lacks it. What was read from a photo must be in the list. */
export const Birthplace = observer(function Birthplace({
  form,
  isRead,
}: {
  form: FormPart<CardDraft>;
  isRead?: boolean;
}) {
  // Lives as long as the component: a page that is opened again starts with the list, also when
  // the city was typed the last time.
  const [isTyped, setIsTyped] = useState(false);
  // This entry has no `pickerValue`, and that is how `onPicked` tells it from a city of the list.
  // Giving it one would keep the text input from ever opening.
  const other = [{ pickerName: t('other_city') }];
  return (
    <>
      <LookupField
        {...form.choice('placeOfBirth')}
        list="birthplace"
        label="place_of_birth"
        placeholder="place_of_birth"
        searchable
        keepsUnknown={!isRead}
        extra={other}
        otherwise={other}
        instead={isTyped ? 'other_city' : undefined}
        onPicked={item => {
          // Picking the extra entry opens the text input, picking a city closes it again. Both
          // write to the same `placeOfBirth`, so the check of the field needs not know which was
          // used.
          setIsTyped(item.pickerValue === undefined);
          // What was said about the old one no longer holds.
          if (item.pickerValue === undefined) form.clear('placeOfBirth');
        }}
      />
      {isTyped && <TextField {...form.field('placeOfBirth')} placeholder="place_of_birth" type="alphabetic" />}
    </>
  );
});

export const birthDate: Field = {
  draw: form => (
    <DateField
      {...form.field('dateSelectedMillis')}
      ofBirth
      label="birth_date"
      placeholder="birth_date"
      onPicked={() => form.forgive('ktp')}
    />
  ),
  checks: [{ field: 'dateSelectedMillis', passes: Boolean, message: 'LABEL_BIRTHDATE_ERROR' }],
};

/** Who somebody is: how the personal data of nearly every product begin. */
export const identity = [heading('form_identity'), fullName, nik, gender, birthplace, birthDate] as const;

/**
 * With a single key `listed` uses it as name and id at once, so the check stands on `bloodType`
 * itself.
 */
export const bloodType: Field = listed(['bloodType'], 'LABEL_BLOODTYPE_ERROR', {
  list: 'bloodType',
  label: 'LABEL_BLOODTYPE',
  title: 'LABEL_CHOOSE_BLOODTYPE',
});

/**
 * Of the two keys the second is the id, and the check stands on that: a `religion` without its
 * `religionVal` still counts as not chosen.
 */
export const religion: Field = listed(['religion', 'religionVal'], 'LABEL_RELIGION_ERROR', {
  list: 'religion',
  label: 'LABEL_RELIGION',
  title: 'LABEL_CHOOSE_RELIGION',
});

export const maritalStatus: Field = listed(['statusPerkawinan', 'statusPerkawinanVal'], 'LABEL_PERKAWINAN_ERROR', {
  list: 'maritalStatus',
  label: 'LABEL_STATUS_PERKAWINAN',
  title: 'LABEL_SELECT_STATUS',
});

/** Farmers choose from another list than everyone else. */
export const occupation = (list: LookupName = 'job', title: TextKey = 'list_occupations'): Field =>
  listed(['occupation', 'occupationVal'], 'LABEL_OCCUPATION_ERROR', {
    list,
    searchable: true,
    label: 'LABEL_OCCUPATION',
    title,
    placeholder: 'LABEL_CHOOSE_OCCUPATION',
  });

const Nationality = observer(function Nationality({ form }: { form: FormPart<CardDraft> }) {
  // The other side counts on being asked, though nobody chooses here.
  useEffect(() => void loadLookup('nationality'), []);
  return <LockedField label="LABEL_NATIONALITY" value={form.draft.nationality} />;
});

/** Shown only; the section says "WNI" when the server says nothing. */
export const nationality: Field = {
  draw: form => <Nationality form={form} />,
  checks: [],
};

/**
 * A day and `LIFELONG` are kept in the same field, so this one check is content with either.
 */
export const cardValidity: Field = {
  draw: form => <Validity form={form} />,
  checks: [needed('validIdCard', 'LABEL_VALIDID_ERROR')],
};

/** The same, but it may be left empty. */
export const optionalCardValidity: Field = {
  draw: form => (
    <DateField
      {...form.field('validIdCard')}
      keepsText
      future
      label="VALID_PERIOD_KTP_UPL"
      placeholder="VALID_PERIOD_KTP"
    />
  ),
  checks: [],
};

/** Most cards are valid for life; a day would have to be made up. */
export const Validity = observer(function Validity({
  form,
  label = 'VALID_PERIOD_KTP',
}: {
  form: FormPart<CardDraft>;
  label?: TextKey;
}) {
  const { field } = form.field('validIdCard');
  // Derived from the draft and not kept as state: a day picked in the field above unticks the box
  // by itself, and ticking the box replaces the day.
  const isLifelong = field.value === LIFELONG;
  // Unticking leaves the field empty, as the former day isn't remembered; where the validity is
  // needed, a day has to be picked then. A locked field gets no box, since its only use is to
  // change the value.
  return (
    <>
      <DateField field={field} keepsText future label={label} placeholder="VALID_PERIOD_KTP" />
      {!field.locked && (
        <CheckBox
          textLabel={t('valid_for_life')}
          toggleStatus={isLifelong}
          checkboxColor={Colors.BUTTON_V2_BLUE}
          action={() => field.change(isLifelong ? '' : LIFELONG)}
        />
      )}
    </>
  );
});

/** Nobody has to have a tax number, but a given one is complete. */
export const npwpCheck = { passes: (npwp: string) => npwp === '' || isNpwp(npwp), message: 'npwp_wrong' } as const;

/**
 * The placeholder shows 2+3+3+1+3+3 = 15 digits, which is what `length` stands for; the four dots
 * and the dash don't count towards it.
 */
export const NpwpField = (props: { field: FormField<string> }) => (
  <TextField
    {...props}
    label="LABEL_NPWP"
    placeholder={{ text: '99.999.999.9-999.999' }}
    type="numeric"
    length={15}
    format={NPWPFormat}
  />
);

/**
 * `npwpCheck` names no field, so that it can be spread into the checks of a draft that calls its
 * tax number otherwise; here the name is added.
 */
export const taxNumber: PageField<Pick<PersonalDraft, 'npwp'>> = {
  draw: form => <NpwpField {...form.field('npwp')} />,
  checks: [{ field: 'npwp', ...npwpCheck }],
};

/** Of any characters, unless a type says otherwise. */
export const referralCode = (type?: InputType): PageField<Pick<PersonalDraft, 'kodeReferral'>> => ({
  // The label is put together inside `draw`, so `t` runs when the field is rendered and not once
  // when the module is imported.
  draw: form => (
    <TextField
      {...form.field('kodeReferral')}
      label={{ text: `${t('LABEL_REFERRAL_KODE')} (${t('LABEL_GLOBAL_OPTIONAL')})` }}
      placeholder="LABEL_REFERRAL_KODE"
      note="REFERRAL_INFO"
      type={type}
    />
  ),
  checks: [],
});

export const education: PageField<Pick<PersonalDraft, 'education' | 'educationVal'>> = listed(
  ['education', 'educationVal'],
  'LABEL_EDUCATION_ERROR',
  { list: 'education', label: 'LABEL_EDUCATION', title: 'LABEL_CHOOSE_EDUCATION' },
);

/**
 * Both variants fill `motherName` and complain with the same message. They differ only in the
 * input type, so a page takes one of them, not both.
 */
const ofMother = (type: InputType) => typed('motherName', 'LABEL_MOTHERNAME_ERROR', { label: 'MOTHER_NAME', type });
export const motherName = ofMother('NumericAlphabetic');
/** For a server that takes no digits in it. */
export const plainMotherName = ofMother('alphabetic');

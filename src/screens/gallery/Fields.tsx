/*
 * Shows the form fields bound to one form, made by useForm from a set of first values. Each field
 * spreads what the form returns for its name, so value and changes pass through the form and not
 * through state kept here. Only the tick of the terms row is held apart from it.
 */
import { useState } from 'react';
import {
  DateField,
  LockedField,
  OptionField,
  SelectField,
  SliderField,
  TextField,
  useForm,
} from '../../components/form';
import { TermCondition } from '../../components/terms/TermCondition';
import { TermConditionOneLine } from '../../components/terms/TermConditionOneLine';
import { TermConditionOneLineWithCheck } from '../../components/terms/TermConditionOneLineWithCheck';
import { rupiah } from '../../core/formatters';
import { Sample } from './Sample';

/**
 * This name and the street below are long on purpose, to show how a text field treats a value
 * wider than itself.
 */
const NAME = 'Raden Ajeng Kartika Wulandari Kusumaningrum Hadiningrat';
const STREET = 'Jalan Letnan Jenderal Suprapto Gang Melati Putih Nomor 128 B';
/**
 * The keys are the names by which form.field and form.choice are called below, so renaming one
 * means renaming it there too. The amount is a number because the slider counts with it; the rest
 * are text.
 */
const first = {
  email: '',
  password: 'rahasia',
  ktp: '317',
  name: NAME,
  street: STREET,
  phone: '',
  job: '',
  gender: '',
  birth: '',
  amount: 2_000_000,
};
/**
 * Name and value are the same text, so the chosen job can be read without looking it up.
 */
const jobs = ['Petani', 'Pedagang', 'Karyawan'].map(pickerName => ({ pickerName, pickerValue: pickerName }));

export function Fields() {
  // Starts false, so the terms row first appears with its error, which goes once it is ticked.
  const [ticked, setTicked] = useState(false);
  // Locks the name alone, so a locked TextField can be compared with the open ones beside it.
  // LockedField is a different thing: it takes a fixed value and no form.
  const form = useForm(first, [], { isLocked: field => field === 'name' });
  return (
    <>
      <Sample name="TextField">
        <TextField {...form.field('email')} label="email" type="email-address" />
        <TextField {...form.field('password')} label="password" password />
        <TextField {...form.field('name')} label="fullname" />
        <TextField {...form.field('street')} label="ADDRESS_BORROWER" note="REFERRAL_INFO" />
        <TextField {...form.field('phone')} label="handphone" type="phone-pad" />
      </Sample>
      <Sample name="SelectField, DateField, OptionField, LockedField">
        <SelectField {...form.choice('job')} label="LABEL_OCCUPATION" options={jobs} />
        <DateField {...form.field('birth')} keepsText label="birth_date" />
        <OptionField
          {...form.field('gender')}
          label="dataJenisKelamin"
          options={[
            { value: 'L', label: 'male' },
            { value: 'P', label: 'female' },
          ]}
        />
        <LockedField label="KTP" value="3174014101900001" error="KTP tidak sesuai!" />
      </Sample>
      <Sample name="SliderField">
        <SliderField
          {...form.field('amount')}
          label="CREATE_LOAN_LOAN_VALUE"
          range={{ least: 500_000, most: 5_000_000, step: 500_000 }}
          words={rupiah}
        />
      </Sample>
      <Sample name="TermCondition, TermConditionOneLine, TermConditionOneLineWithCheck">
        <TermCondition />
        <TermConditionOneLine />
        <TermConditionOneLineWithCheck
          toggleStatus={ticked}
          actionTNC={() => setTicked(!ticked)}
          showTncError={!ticked}
        />
      </Sample>
    </>
  );
}

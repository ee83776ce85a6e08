import { useState } from 'react';
import { DateField, LockedField, OptionField, SelectField, TextField, useForm } from '../../components/form';
import { InputText } from '../../components/InputText';
import { InputTextNew, InputTextOTP } from '../../components/kept/InputText';
import { InputTextCurrency } from '../../components/kept/InputTextCurrency';
import { Sample } from './Sample';

const NAME = 'Raden Ajeng Kartika Wulandari Kusumaningrum Hadiningrat';
const STREET = 'Jalan Letnan Jenderal Suprapto Gang Melati Putih Nomor 128 B';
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
};
const jobs = ['Petani', 'Pedagang', 'Karyawan'].map(pickerName => ({ pickerName, pickerValue: pickerName }));

export function Fields() {
  const [text, setText] = useState('');
  const typed = { inputValue: text, action: setText };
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
      <Sample name="InputText, InputTextNew, InputTextOTP, InputTextCurrency">
        <InputText {...typed} inputPlaceholder="InputText" />
        <InputTextNew {...typed} inputPlaceholder="InputTextNew" />
        <InputTextOTP {...typed} inputPlaceholder="123456" inputType="numeric" inputLength={6} />
        <InputTextCurrency {...typed} inputPlaceholder="25" label="Jumlah dalam juta rupiah" />
      </Sample>
    </>
  );
}

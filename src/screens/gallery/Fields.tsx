import { useState } from 'react';
import { InputText, InputTextNew, InputTextOTP } from '../../components/InputText';
import { InputTextCurrency } from '../../components/InputTextCurrency';
import { InputTextIconV2 } from '../../components/InputTextIconV2';
import {
  InputTextIcon,
  InputTextNoTitle,
  InputTextPrimary,
  InputTextPrimary2,
  InputTextPrimaryNew,
} from '../../components/InputTextPrimary';
import { TextPlaceHolder, TextPlaceHolderNew, TextPlaceHolderV2 } from '../../components/TextPlaceHolder';
import { Sample } from './Sample';

const NAME = 'Raden Ajeng Kartika Wulandari Kusumaningrum Hadiningrat';

export function Fields() {
  const [text, setText] = useState('');
  const typed = { inputValue: text, action: setText };
  return (
    <>
      <Sample name="InputTextIconV2">
        <InputTextIconV2 {...typed} inputAutoFocus inputLabel="Email" inputPlaceholderLabel="nama@contoh.id" />
        <InputTextIconV2 inputLabel="Kata Sandi" inputPassword inputValue="rahasia" />
        <InputTextIconV2 inputLabel="KTP" inputValue="317" inputLabelError="KTP tidak sesuai!" />
        <InputTextIconV2 inputLabel="Nama" inputValue="Siti Aminah" inputEditable={false} />
        <InputTextIconV2
          inputLabel="Alamat Lengkap (Sesuai KTP)"
          inputMultipleLine
          inputValue="Jalan Letnan Jenderal Suprapto Gang Melati Putih Nomor 128 B"
          note="Tulis tanpa singkatan."
        />
      </Sample>
      <Sample name="InputTextPrimary">
        <InputTextPrimary {...typed} inputLabel="Nomor Telepon" inputPlaceholderLabel="0812" inputType="phone-pad" />
        <InputTextPrimary inputLabel="Nomor Telepon" inputValue="0812" inputLabelError="Nomor handphone tidak valid" />
      </Sample>
      <Sample name="InputTextPrimary2, InputTextPrimaryNew, InputTextNoTitle, InputTextIcon">
        <InputTextPrimary2 {...typed} inputLabel="Kata Sandi Baru" inputPassword />
        <InputTextPrimaryNew {...typed} inputLabel="Nama" inputPlaceholderLabel="Nama" />
        <InputTextNoTitle {...typed} inputPlaceholderLabel="Nama Pasangan" inputType="alphabetic" />
        <InputTextIcon {...typed} inputLabel="Email" iconLeft={{ iconName: 'user' }} />
      </Sample>
      <Sample name="InputText, InputTextNew, InputTextOTP, InputTextCurrency">
        <InputText {...typed} inputPlaceholder="InputText" />
        <InputTextNew {...typed} inputPlaceholder="InputTextNew" />
        <InputTextOTP {...typed} inputPlaceholder="123456" inputType="numeric" inputLength={6} />
        <InputTextCurrency {...typed} inputPlaceholder="25" label="Jumlah dalam juta rupiah" />
      </Sample>
      <Sample name="TextPlaceHolderV2">
        <TextPlaceHolderV2
          textTitle="Pekerjaan"
          textPlaceHolder="PILIH PEKERJAAN"
          icon={{ iconType: 'material', iconName: 'arrow-drop-down' }}
          action={() => {}}
        />
        <TextPlaceHolderV2
          textTitle="Agama"
          textPlaceHolder="PILIH AGAMA"
          error="Agama tidak boleh kosong"
          action={() => {}}
        />
        <TextPlaceHolderV2 locked textTitle="Nama" textLabel={NAME} />
      </Sample>
      <Sample name="TextPlaceHolder, TextPlaceHolderNew">
        <TextPlaceHolder textTitle="Bidang Perusahaan" textLabel="Perdagangan" action={() => {}} />
        <TextPlaceHolderNew textTitle="Tanggal Lahir" textLabel="05 Mar 1990" action={() => {}} />
      </Sample>
    </>
  );
}

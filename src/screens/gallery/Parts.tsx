/*
 * Shows the input parts on their own, outside any form, with plain component state behind them.
 * The three pickers share the props in `picker`, and `open` decides which of them is visible. A
 * choice goes into `picked` and closes the picker, so the next one to open is handed that same
 * item.
 */
import { useState } from 'react';
import { FilledButton } from '../../components/buttons/FilledButton';
import { InputText } from '../../components/parts/InputText';
import { PickerFlatlist, PickerPopup, type PickerPopupProps } from '../../components/parts/PickerPopup';
import type { PickerItem } from '../../components/parts/pickerItem';
import { CheckBox, RadioV2 } from '../../components/parts/Radio';
import { Text } from '../../components/Text';
import { Sample } from './Sample';

/**
 * Covers a short name, one long enough to wrap, and an entry marked as unavailable.
 */
const banks: PickerItem[] = [
  { pickerName: 'Bank Pravenko', pickerValue: 0 },
  { pickerName: 'Bank Pembangunan Daerah Nusa Tenggara Timur', pickerValue: 1 },
  { pickerName: 'Bank Contoh', pickerValue: 2, unavailable: true },
];
/**
 * Built once when the module loads, not at each render. Values count from 0 and names from 1, so
 * value 0 is 'Kabupaten 1' and 4999 is 'Kabupaten 5000'.
 */
const cities: PickerItem[] = Array.from({ length: 5000 }, (_, number) => ({
  pickerName: `Kabupaten ${number + 1}`,
  pickerValue: number,
}));

/** What the fields of a form are made of; no screen takes it. */
export function Parts() {
  const [text, setText] = useState('');
  const [sex, setSex] = useState('L');
  const [ticked, setTicked] = useState(false);
  // Undefined means that all three pickers are closed.
  const [open, setOpen] = useState<'bank' | 'city' | 'birthplace'>();
  const [picked, setPicked] = useState<PickerItem>();
  const picker: PickerPopupProps = {
    pickedItem: picked,
    dismissPicker: () => setOpen(undefined),
    // The value comes first and the name second. For 'Kota Lain', which has no value of its own,
    // the name is what tells the choice apart.
    action: (pickerValue, pickerName) => {
      setPicked({ pickerValue, pickerName });
      setOpen(undefined);
    },
  };
  return (
    <>
      <Sample name="InputText">
        <InputText inputValue={text} action={setText} inputPlaceholder="InputText" />
      </Sample>
      <Sample name="RadioV2, CheckBox">
        <RadioV2 label="Pria" toggleStatus={sex === 'L'} action={() => setSex('L')}>
          <Text textLabel="Pria" kind="body" strong={sex === 'L'} />
        </RadioV2>
        <CheckBox textLabel="Domisili sesuai KTP" toggleStatus={ticked} action={() => setTicked(!ticked)} />
      </Sample>
      <Sample name="PickerPopup, PickerFlatlist">
        <FilledButton textLabel="Pilih bank" action={() => setOpen('bank')} />
        <FilledButton textLabel="Pilih dari 5.000 kota" action={() => setOpen('city')} />
        <FilledButton textLabel="Pilih tempat lahir" action={() => setOpen('birthplace')} />
        <PickerPopup {...picker} showPicker={open === 'bank'} titlePicker="Bank" data={banks} />
        <PickerFlatlist {...picker} showPicker={open === 'city'} titlePicker="Kota" data={cities} />
        <PickerFlatlist
          {...picker}
          showPicker={open === 'birthplace'}
          titlePicker="Tempat Lahir"
          data={cities}
          dataEmpty={[{ pickerName: 'Kota Lain' }]}
        />
      </Sample>
    </>
  );
}

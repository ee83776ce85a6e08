/*
 * Shows the components with which a user chooses something: radios, a check box, a slider,
 * pickers, dates and terms. The samples are live, since their state sits in the one component and
 * flows back into them as props. Some of that state is shared between samples, so a tap in one can
 * change another further down the page.
 */
import { useState } from 'react';
import { ButtonV3 } from '../../components/ButtonV2';
import { SliderField, useForm } from '../../components/form';
import { Datepicker, DatepickerFromTo, DatepickerNew } from '../../components/kept/Datepicker';
import { Radio } from '../../components/kept/Radio';
import { TermConditionBank } from '../../components/kept/TermConditionBank';
import { PickerFlatlist, PickerPopup, type PickerPopupProps } from '../../components/PickerPopup';
import type { PickerItem } from '../../components/pickerItem';
import { CheckBox, RadioV2 } from '../../components/Radio';
import { Text } from '../../components/Text';
import { TermCondition } from '../../components/terms/TermCondition';
import { TermConditionOneLine } from '../../components/terms/TermConditionOneLine';
import { TermConditionOneLineWithCheck } from '../../components/terms/TermConditionOneLineWithCheck';
import { millisToDate } from '../../core/dateHelpers';
import { rupiah } from '../../core/formatters';
import { Sample } from './Sample';

/**
 * The second name is long enough to test wrapping, and the third entry carries the unavailable
 * mark that the other two lack.
 */
const banks: PickerItem[] = [
  { pickerName: 'Bank Pravenko', pickerValue: 0 },
  { pickerName: 'Bank Pembangunan Daerah Nusa Tenggara Timur', pickerValue: 1 },
  { pickerName: 'Bank Contoh', pickerValue: 2, unavailable: true },
];
/**
 * A list this long shows how PickerFlatlist copes with many rows. Values count from 0 and names
 * from 1, so value 0 is Kabupaten 1 and value 4999 is Kabupaten 5000.
 */
const cities: PickerItem[] = Array.from({ length: 5000 }, (_, number) => ({
  pickerName: `Kabupaten ${number + 1}`,
  pickerValue: number,
}));

export function Choices() {
  // The starting amount has to fit the slider's range: 2,000,000 is the least value of 500,000
  // plus three steps of 500,000.
  const loan = useForm({ amount: 2_000_000 }, []);
  const [sex, setSex] = useState('L');
  // Drives both the check box at the top and the terms row at the end, whose error shows for as
  // long as this is false.
  const [ticked, setTicked] = useState(false);
  // One value for three pickers, so no two can be open together; undefined means that all are
  // closed.
  const [open, setOpen] = useState<'bank' | 'city' | 'birthplace'>();
  // Shared as well: an item picked in one picker is handed to the other two as their picked item.
  const [picked, setPicked] = useState<PickerItem>();
  // Each of the three date components sets this, but only the label of DatepickerFromTo shows it,
  // with Dari standing there until a date is chosen.
  const [from, setFrom] = useState<number>();
  // The props that the three pickers have in common; each spreads them and adds its own title,
  // data and test of open.
  const picker: PickerPopupProps = {
    pickedItem: picked,
    dismissPicker: () => setOpen(undefined),
    // The value comes before the name, and the item is rebuilt from these two alone.
    action: (pickerValue, pickerName) => {
      setPicked({ pickerValue, pickerName });
      // Picking has to close the picker here, because its visibility follows from open and nothing
      // else.
      setOpen(undefined);
    },
  };
  return (
    <>
      <Sample name="Radio, RadioV2, CheckBox">
        <Radio textLabel="Pria" toggleStatus={sex === 'L'} action={() => setSex('L')} />
        <Radio textLabel="Wanita" toggleStatus={sex === 'P'} action={() => setSex('P')} />
        <RadioV2 label="Pria" toggleStatus={sex === 'L'} action={() => setSex('L')}>
          <Text textLabel="Pria" kind="body" strong={sex === 'L'} />
        </RadioV2>
        <CheckBox textLabel="Domisili sesuai KTP" toggleStatus={ticked} action={() => setTicked(!ticked)} />
      </Sample>
      <Sample name="SliderField">
        <SliderField
          {...loan.field('amount')}
          label="CREATE_LOAN_LOAN_VALUE"
          range={{ least: 500_000, most: 5_000_000, step: 500_000 }}
          words={rupiah}
        />
      </Sample>
      <Sample name="PickerPopup, PickerFlatlist">
        <ButtonV3 textLabel="Pilih bank" action={() => setOpen('bank')} />
        <ButtonV3 textLabel="Pilih dari 5.000 kota" action={() => setOpen('city')} />
        <ButtonV3 textLabel="Pilih tempat lahir" action={() => setOpen('birthplace')} />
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
      <Sample name="Datepicker, DatepickerNew, DatepickerFromTo">
        <Datepicker action={setFrom} label="Tanggal" />
        <DatepickerNew action={setFrom} label="Tanggal" />
        <DatepickerFromTo fromLabel={from ? millisToDate(from) : 'Dari'} toLabel="Sampai" actionFrom={setFrom} />
      </Sample>
      <Sample name="TermCondition">
        <TermCondition />
        <TermConditionOneLine />
        <TermConditionBank termLabel="Syarat dan Ketentuan Bank" />
        <TermConditionOneLineWithCheck
          toggleStatus={ticked}
          actionTNC={() => setTicked(!ticked)}
          showTncError={!ticked}
        />
      </Sample>
    </>
  );
}

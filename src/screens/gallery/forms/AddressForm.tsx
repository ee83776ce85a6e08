/*
 * Tries out a form whose fields depend on each other. `useForm` holds the draft, which starts from
 * `home`, and the fields are bound to it by `form.field` and `form.choice`. Province, city and
 * village form a chain: a field is disabled until the one above it is filled, and a new pick
 * clears what lies below, so that no city of another province is left behind. The spouse's fields
 * are drawn only for a married person, and `submitForm` gets the form together with `sampleSave`.
 */
import { observer } from 'mobx-react-lite';
import { isFilled, needed } from '../../../components/form/checks';
import { DateField } from '../../../components/form/DateField';
import type { Check } from '../../../components/form/Form';
import { FormScreen } from '../../../components/form/FormScreen';
import { LockedField } from '../../../components/form/LockedField';
import { SelectField } from '../../../components/form/SelectField';
import { submitForm } from '../../../components/form/submitForm';
import { TextField } from '../../../components/form/TextField';
import { useForm } from '../../../components/form/useForm';
import { CustomAlert } from '../../../core/overlays/CustomAlert';
import { choices, cities, sampleSave } from './sampleChoices';

/**
 * An empty string means not filled in. The casts widen those fields, which would otherwise be
 * typed as string only, to the numbers that a pick or a date puts there.
 */
const home = {
  province: '',
  provinceId: '' as string | number,
  city: '',
  cityId: '' as string | number,
  village: '',
  zipCode: '' as string | number,
  statusPerkawinan: '',
  namaPasangan: '',
  tglLahirPasangan: '' as number | '',
  jumlahTanggungan: '',
};
type Home = typeof home;

/**
 * Used as the option's name, in the condition that draws the spouse's fields and in their checks.
 * These must stay the same text, or the fields and their checks part ways.
 */
const MARRIED = 'KAWIN';
const provinces = choices('DKI Jakarta', 'Jawa Barat', 'Nusa Tenggara Timur');
/**
 * The values are postal codes: the village field is bound to `village` and `zipCode` together, and
 * the locked field below shows the code.
 */
const villages = [
  { pickerName: 'Cipete Selatan', pickerValue: '12410' },
  { pickerName: 'Gandaria Utara', pickerValue: '12140' },
];

/** The family's fields are looked at whatever else is wrong, so that all of them speak at once. */
const ofMarried = (filled: unknown, { statusPerkawinan }: Home) => statusPerkawinan !== MARRIED || isFilled(filled);
/**
 * With 'CERAI' or no status at all, `ofMarried` passes at once, so fields that aren't drawn can't
 * block the form. With 'KAWIN' each of the three must be filled.
 */
const checks: Check<Home>[] = [
  needed('province', 'LABEL_PROVINCE_ERROR'),
  needed('city', 'LABEL_CITY_ERROR'),
  needed('village', 'LABEL_VILLAGE_ERROR'),
  needed('statusPerkawinan', 'LABEL_PERKAWINAN_ERROR'),
  { field: 'namaPasangan', passes: ofMarried, message: 'LABEL_NAMA_PASANGAN_ERROR', always: true },
  { field: 'tglLahirPasangan', passes: ofMarried, message: 'LABEL_DOB_PASANGAN_ERROR', always: true },
  { field: 'jumlahTanggungan', passes: ofMarried, message: 'LABEL_TANGGUNGAN_ERROR', always: true },
];

/** Lists that depend on the choice above them, and fields that come with one answer. */
export const AddressForm = observer(function AddressForm() {
  const form = useForm(home, checks);
  const { draft } = form;
  return (
    <FormScreen
      title="register_as_borrower"
      submitLabel="next_button"
      onSubmit={() => submitForm(form, sampleSave, () => CustomAlert('Tersimpan'))}
    >
      <SelectField
        label="province"
        options={provinces}
        onPicked={() => form.clear('city', 'cityId', 'village', 'zipCode')}
        {...form.choice('province', 'provinceId')}
      />
      <SelectField
        label="city"
        options={cities}
        disabled={!draft.province}
        onPicked={() => form.clear('village', 'zipCode')}
        {...form.choice('city', 'cityId')}
      />
      <SelectField label="village" options={villages} disabled={!draft.city} {...form.choice('village', 'zipCode')} />
      <LockedField label="zip_code" value={String(draft.zipCode)} />
      <SelectField
        label="LABEL_STATUS_PERKAWINAN"
        placeholder="LABEL_SELECT_STATUS"
        options={choices('BELUM KAWIN', MARRIED, 'CERAI')}
        onPicked={() => form.clear('namaPasangan', 'tglLahirPasangan', 'jumlahTanggungan')}
        {...form.choice('statusPerkawinan')}
      />
      {draft.statusPerkawinan === MARRIED && (
        <>
          <TextField label="LABEL_NAMA_PASANGAN" type="alphabetic" {...form.field('namaPasangan')} />
          <DateField label="LABEL_TANGGAL__LAHIR_PASANGAN" {...form.field('tglLahirPasangan')} />
          <TextField label="LABEL_JUMLAH_TANGGUNGAN" type="numeric" {...form.field('jumlahTanggungan')} />
        </>
      )}
    </FormScreen>
  );
});

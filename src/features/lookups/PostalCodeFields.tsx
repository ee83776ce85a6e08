import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import {
  type Check,
  FieldRow,
  type FormPart,
  isFilled,
  LockedField,
  needed,
  SelectField,
  TextField,
  useNewest,
} from '../../components/form';
import { LoadAgain } from '../../components/LoadAgain';
import { tell } from '../../core/dialogs';
import { t } from '../../i18n/t';
import type { TextKey } from '../../i18n/texts';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asRecords, asText } from '../../network/readAnswer';

type Part = 'zipCode' | 'province' | 'city' | 'subDistrict' | 'village';

/** The address printed on the ID card, of a business or of an office. */
export const mainAddress = {
  zipCode: 'zipCode',
  province: 'province',
  city: 'city',
  subDistrict: 'subDistrict',
  village: 'village',
} as const;

/** Where the borrower lives. */
export const homeAddress = {
  zipCode: 'zipCode2',
  province: 'province2',
  city: 'city2',
  subDistrict: 'subDistrict2',
  village: 'village2',
} as const;

const regionsOf = <Key extends string>({ province, city, subDistrict, village }: Record<Part, Key>) =>
  [province, city, subDistrict, village] as const;

const empty = ['empty_province', 'empty_city', 'empty_sub_district', 'empty_village'] as const;

/** Each region says that it is missing; what to do about it stands at the postal code, the only one to be typed. */
export const postalCodeChecks = <Key extends string>(keys: Record<Part, Key>, message: TextKey) =>
  [
    needed(keys.zipCode, message),
    {
      field: keys.zipCode,
      passes: (_zipCode, draft) => regionsOf(keys).every(key => isFilled(draft[key])),
      message: 'region_not_found',
    },
    ...regionsOf(keys).map((field, index) => ({
      field,
      passes: (region: string, draft: Record<Key, string>) => isFilled(region) || draft[keys.zipCode] === '',
      message: empty[index],
      always: true,
    })),
  ] as Check<Record<Key, string>>[];

const LENGTH = 5;

/** What a postal code stands for, or why the server knows nothing about it. */
export async function zipCodeAPIGenerator(postalCode: string) {
  const answer = await postAPIBackground(Endpoints.BORROWER_UPL_ZIPCODE_ADDRESS, { fields: { postalCode } });
  if (answer.kind === 'none') return undefined;
  const { callback, message, status } = answer;
  if (status !== 'SUCCESS') return { refusal: message || t('request_refused') };
  const villages = asRecords(callback.villageArray).map(({ villageName }) => ({ pickerName: asText(villageName) }));
  const [province, city, subDistrict] = [callback.provinceName, callback.CityName, callback.DistrictName].map(asText);
  return { province, city, subDistrict, village: villages[0]?.pickerName, villages };
}

interface Props<Key extends string> {
  form: FormPart<Record<Key, string>>;
  keys: Record<Part, Key>;
  /** Which postal codes the product reaches; all, if not given. */
  serves?: (postalCode: string) => boolean;
}

/** A postal code that is typed, and the regions that it brings; one with several villages lets the borrower choose. */
export const PostalCodeFields = observer(Fields) as typeof Fields;

function Fields<Key extends string>({ form, keys, serves = () => true }: Props<Key>) {
  const { value: place, isAsking, hasFailed, ask, forget } = useNewest(zipCodeAPIGenerator);
  const { draft } = form;
  const regions = regionsOf(keys);

  const find = async (postalCode: string) => {
    const found = await ask(postalCode);
    if (found?.refusal) form.refuse(keys.zipCode, found.refusal);
    if (!found || found.refusal) return;
    const names = [found.province, found.city, found.subDistrict, found.village];
    const filled = regions.map((key, index) => [key, names[index] ?? '']);
    // With its regions there, what was said about the postal code no longer holds.
    form.fill(Object.fromEntries([...filled, [keys.zipCode, postalCode]]));
  };

  const lookUp = (postalCode: string) => form.waitFor(find(postalCode), keys.zipCode);
  // An earlier page may have been left before the regions came.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    const postalCode = draft[keys.zipCode];
    if (postalCode.length === LENGTH && serves(postalCode) && regions.some(key => draft[key] === ''))
      lookUp(postalCode);
  }, []);

  const villages = (place?.villages ?? []).map(village => ({ ...village, pickerValue: village.pickerName }));
  const placeholder = isAsking ? 'kit_loading' : 'region_from_zip_code';
  const shown = (key: Key) => ({ value: draft[key], placeholder, error: form.field(key).field.error }) as const;
  return (
    <>
      <TextField
        {...form.field(keys.zipCode)}
        label="zip_code"
        type="numeric"
        length={LENGTH}
        onChanged={text => {
          form.clear(...regions);
          forget();
          if (text.length !== LENGTH) return;
          if (serves(text)) lookUp(text);
          else tell(t('region_not_served'));
        }}
      />
      {hasFailed && <LoadAgain action={() => lookUp(draft[keys.zipCode])} />}
      <FieldRow>
        <LockedField label="province" {...shown(keys.province)} />
        <LockedField label="city" {...shown(keys.city)} />
      </FieldRow>
      <FieldRow>
        <LockedField label="sub_district" {...shown(keys.subDistrict)} />
        {villages.length > 1 ? (
          <SelectField {...form.choice(keys.village)} label="village" placeholder="village" options={villages} />
        ) : (
          <LockedField label="village" {...shown(keys.village)} />
        )}
      </FieldRow>
    </>
  );
}

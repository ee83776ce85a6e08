import { observer } from 'mobx-react-lite';
import { type RefObject, useEffect, useRef, useState } from 'react';
import {
  FieldRow,
  type FormPart,
  LockedField,
  type PickerItem,
  SelectField,
  TextField,
  useNewest,
} from '../../components/form';
import { findItem } from './findItem';
import { loadLookup, newsOf } from './lookups';

const levels = [
  { list: 'province', id: 'provinceId', key: 'province', label: 'province', waits: '' },
  { list: 'city', id: 'cityId', key: 'city', label: 'city', waits: 'region_needs_province' },
  { list: 'district', id: 'districtId', key: 'subDistrict', label: 'sub_district', waits: 'region_needs_city' },
  { list: 'village', id: 'villageId', key: 'village', label: 'village', waits: 'region_needs_district' },
] as const;

/** The names that an address has in every record of the registration. */
export interface RegionDraft {
  province: string;
  city: string;
  subDistrict: string;
  village: string;
  zipCode: string;
}

type Ids = Record<string, PickerItem['pickerValue']>;

interface Props {
  form: FormPart<RegionDraft>;
  /** What becomes of a stored region that the server's list lacks, and of those within it. */
  unmatched?: 'empties' | 'keeps';
  /** The postal code can be typed as well. */
  typesZipCode?: true;
  /** The names were read from a photo: none counts before its list has it. The postal code isn't shown. */
  areRead?: true;
}

/** Names whose list didn't come; they are looked for in it once it does. */
type Lost = RefObject<Partial<RegionDraft>>;

/** Province, city, district and village, each chosen within the one above it; the village brings the postal code. */
export const RegionCascade = observer(function RegionCascade(props: Props) {
  const lost: Lost = useRef({});
  const province = useLevel(props, 0, { ids: {} }, lost);
  const city = useLevel(props, 1, province, lost);
  const district = useLevel(props, 2, city, lost);
  const village = useLevel(props, 3, district, lost);
  const isLoading = [province, city, district, village].some(level => level.isLoading);
  const waitFor = props.form[props.unmatched === 'keeps' ? 'waitFor' : 'waitForList'];
  // One load after another, but a single wait for whoever is quicker.
  useEffect(() => {
    if (!isLoading) return;
    let arrive = () => {};
    const load = new Promise<void>(resolve => (arrive = resolve));
    waitFor(load, ...levels.map(({ key }) => key), 'zipCode');
    return () => arrive();
  }, [isLoading, waitFor]);
  return (
    <>
      <FieldRow>
        {province.field}
        {city.field}
      </FieldRow>
      <FieldRow>
        {district.field}
        {village.field}
      </FieldRow>
      {props.typesZipCode ? (
        <TextField {...props.form.field('zipCode')} label="zip_code" type="numeric" length={5} />
      ) : (
        !props.areRead && <PostalCode form={props.form} />
      )}
    </>
  );
});

const PostalCode = observer(function PostalCode({ form }: { form: FormPart<RegionDraft> }) {
  const { value, error } = form.field('zipCode').field;
  return <LockedField label="zip_code" placeholder="region_gives_zip_code" value={value} error={error} />;
});

interface Around {
  /** Of the regions around a level; nothing while one of them isn't chosen. */
  ids?: Ids;
  /** Turns to the next region of the same name, if there is one. */
  turn?: () => boolean;
}

/** One level, within the regions above it. */
function useLevel(
  { form, unmatched = 'empties', typesZipCode, areRead }: Props,
  depth: 0 | 1 | 2 | 3,
  { ids: above, turn: turnAbove }: Around,
  lost: Lost,
) {
  const { list, id, key, label, waits } = levels[depth];
  const { value, isAsking, hasFailed, refusal, ask, forget } = useNewest(loadLookup);
  const options = value ?? [];
  const isVillage = key === 'village';
  // The two stand and fall together, unless the postal code is a field of its own.
  const { field } = isVillage && !typesZipCode ? form.choice('village', 'zipCode') : form.choice(key);
  const below = levels.slice(depth + 1).map(level => level.key);
  const [pickedId, setPickedId] = useState<PickerItem['pickerValue']>();
  /** Regions may share a name: the id that was picked tells which it is, and a village's postal code. */
  const named = (name: string, items: readonly PickerItem[]) => {
    const namesakes = items.filter(item => item.pickerName === name);
    const known = String(isVillage ? form.draft.zipCode : pickedId);
    return namesakes.find(item => String(item.pickerValue) === known) ?? namesakes[0];
  };
  const chosen = named(form.draft[key], options);
  const turn = () => {
    const namesakes = options.filter(item => item.pickerName === chosen?.pickerName);
    const next = chosen && namesakes[namesakes.indexOf(chosen) + 1];
    if (next) setPickedId(next.pickerValue);
    return next !== undefined;
  };
  const forgetNames = () => form.fill(emptied([key, ...below, ...(typesZipCode ? [] : (['zipCode'] as const))]));

  const load = async () => {
    const items = await ask(list, above);
    if (!items) return;
    const stored = form.draft[key] || (lost.current[key] ?? '');
    const found = findItem(items, stored);
    // Where the region above has namesakes, it may lie in another of them.
    if (!found && stored && turnAbove?.()) return;
    const item = found && named(found.pickerName, items);
    if (item) form.fill({ [key]: item.pickerName });
    // What the rows before these had stays: he may have gone on with it.
    else if ((unmatched === 'empties' && !chosen) || stored === '') {
      // A postal code that was typed while the list was on its way stays.
      forgetNames();
    }
    if (item && isVillage && (unmatched === 'empties' || !form.draft.zipCode)) {
      form.fill({ zipCode: String(item.pickerValue ?? '') });
    }
  };
  const question = above && JSON.stringify(above);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another region above asks for another list
  useEffect(() => {
    if (above) void load();
    else forget();
  }, [question, newsOf(list, above)]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list that didn't come
  useEffect(() => {
    if (!hasFailed || !areRead) return;
    const names = [key, ...below].flatMap(name => (form.draft[name] ? [[name, form.draft[name]]] : []));
    Object.assign(lost.current, Object.fromEntries(names));
    forgetNames();
  }, [hasFailed]);

  return {
    turn,
    ids: above && chosen?.pickerValue !== undefined ? { ...above, [id]: chosen.pickerValue } : undefined,
    // Also in the moment before it asks: a stored address is found level by level.
    isLoading: above !== undefined && value === undefined && !hasFailed,
    field: (
      <SelectField
        field={field}
        label={label}
        placeholder={above || !waits ? label : waits}
        title={label}
        options={options}
        searchable={options.length > 10}
        loading={{ isAsking, hasFailed, refusal, retry: () => void load() }}
        disabled={!above}
        // What lies within another region no longer holds.
        picked={chosen}
        onPicked={({ pickerValue }) => {
          setPickedId(pickerValue);
          lost.current = {};
          if (isVillage) form.field('zipCode').field.change(String(pickerValue ?? ''));
          else form.clear(...below, 'zipCode');
        }}
      />
    ),
  };
}

const emptied = (keys: (keyof RegionDraft)[]): Partial<RegionDraft> => Object.fromEntries(keys.map(key => [key, '']));

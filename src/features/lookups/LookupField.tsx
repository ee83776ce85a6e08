import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect } from 'react';
import { type FormField, type PickerItem, SelectField, useNewest } from '../../components/form';
import { useVisits } from '../../core/navigation/useOnTop';
import { findItem } from './findItem';
import { type LookupName, loadLookup, newsOf } from './lookups';

type SelectProps = ComponentProps<typeof SelectField>;

interface Props extends Omit<SelectProps, 'options' | 'loading'> {
  list: LookupName;
  /** Offered after the server's rows, such as "another city". */
  extra?: readonly PickerItem[];
  /** A stored name that the list lacks stays, as it was typed by hand. */
  keepsUnknown?: boolean;
  /** The list is asked for each time the page comes on top, not only when it opens. */
  eachVisit?: boolean;
}

/**
 * A choice from one of the server's lists:
 *
 *     <LookupField list="religion" label="LABEL_RELIGION" {...form.choice('religion', 'religionVal')} />
 *
 * Once the list is there, it finds the id that belongs to a stored name, or the name of a stored id.
 */
export const LookupField = observer(function LookupField({
  list,
  extra = [],
  keepsUnknown,
  eachVisit,
  ...select
}: Props) {
  const { value: items, isAsking, hasFailed, refusal, ask } = useNewest(loadLookup);
  const find = async () => {
    const found = await ask(list);
    // What the rows before these had stays: he may have gone on with it.
    if (found) settle(select.field, found, keepsUnknown || items !== undefined);
  };
  const load = () => select.field.waitFor(find(), !keepsUnknown);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each list, and when it has other rows
  useEffect(load, [list, newsOf(list)]);
  useVisits(() => {
    if (!eachVisit) return;
    // What is known stays in the field; other rows come as news.
    if (hasFailed) load();
    else void loadLookup(list);
  });
  // A section that was loaded anew knows only the name, or only the id.
  const isHalf = items !== undefined && (select.field.value === '') !== (select.field.nameAmong([]) === '');
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the server brings
  useEffect(() => {
    if (items && isHalf) settle(select.field, items, keepsUnknown);
  }, [isHalf]);
  return (
    <SelectField
      {...select}
      options={items ? [...items, ...extra] : []}
      loading={{ isAsking, hasFailed, refusal, retry: load }}
    />
  );
});

function settle(field: FormField, items: readonly PickerItem[], keepsUnknown = false) {
  const name = field.nameAmong([]);
  // Ids come as numbers here and as texts there.
  const withId = () => items.find(({ pickerValue }) => String(pickerValue) === String(field.value));
  const item = name ? findItem(items, name, keepsUnknown ? 1 : field.alike) : withId();
  if (item || !keepsUnknown) field.settle(item);
}

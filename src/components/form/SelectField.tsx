import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { t } from '../../i18n/t';
import { type ListLoading, PickerFlatlist, PickerPopup } from '../parts/PickerPopup';
import type { PickerItem } from '../parts/pickerItem';
import { TextPlaceHolder } from '../parts/TextPlaceHolder';
import { FieldPlace } from './FieldPlace';
import type { FormField } from './FormField';
import { type Wording, word } from './wording';

interface Props {
  field: FormField;
  options: readonly PickerItem[];
  /** How the options are doing, when they come from the server; a tap on a failed list asks again. */
  loading?: ListLoading;
  label?: Wording;
  /** Of the list, and in the field until something is chosen; the list's is the label if not given. */
  title?: Wording;
  placeholder?: Wording;
  note?: Wording;
  /** For long lists. */
  searchable?: boolean;
  /** What the list offers when the search finds nothing. */
  otherwise?: readonly PickerItem[];
  /** Stands for a choice that a field of its own tells, with what is wrong about it. */
  instead?: Wording;
  /** A tap does nothing, as something else must be chosen first. */
  disabled?: boolean;
  /** The list opens, with what is known: the moment to ask for it anew. */
  onOpen?: () => void;
  /** The chosen row, where the form's own values don't tell it from another. */
  picked?: PickerItem;
  /** After the choice has been stored. */
  onPicked?: (item: PickerItem) => void;
}

/** Shows the choice; a tap opens the list. */
export const SelectField = observer(function SelectField({
  field,
  options,
  loading,
  label,
  title,
  placeholder = title ?? 'LABEL_CHOOSE',
  note,
  searchable = false,
  otherwise,
  instead,
  disabled,
  onOpen,
  picked,
  onPicked,
}: Props) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const openList = () => {
    if (loading?.hasFailed) loading.retry();
    else onOpen?.();
    setOpen(true);
  };
  // A stored name gets its id from the list. Until that has come the check fails, but nothing is wrong with the choice.
  const early = field.error && loading?.isAsking ? t('kit_list_wait') : field.error;
  const error = loading?.hasFailed ? (loading.refusal ?? t('kit_list_failed')) : early;
  const Picker = searchable ? PickerFlatlist : PickerPopup;
  const state = loading?.isAsking ? 'kit_list_loading' : loading?.hasFailed ? 'kit_list_retry' : placeholder;
  const chosen = instead ? word(instead) : field.nameAmong(options);
  return (
    <FieldPlace field={field} isOpen={!chosen && !disabled}>
      <TextPlaceHolder
        textTitle={word(label)}
        textLabel={chosen}
        textPlaceHolder={word(state)}
        icon={
          disabled ? undefined : { iconType: 'material', iconName: loading?.hasFailed ? 'refresh' : 'arrow-drop-down' }
        }
        waiting={disabled || loading?.isAsking}
        action={disabled ? undefined : openList}
        expanded={open}
        // A closed field opens when it fails its check; not yet while its id is still to come with the list.
        locked={field.locked || (field.closed && loading?.isAsking)}
        error={instead ? undefined : error}
        note={word(note)}
      />
      {open && (
        <Picker
          showPicker
          titlePicker={word(title ?? label ?? placeholder)}
          data={options}
          loading={loading}
          dataEmpty={otherwise}
          pickedItem={picked ?? options.find(item => field.isPicked(item))}
          dismissPicker={close}
          action={(pickerValue, pickerName) => {
            const item = { pickerValue, pickerName };
            close();
            field.pick(item);
            onPicked?.(item);
          }}
        />
      )}
    </FieldPlace>
  );
});

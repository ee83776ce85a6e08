import { observer } from 'mobx-react-lite';
import { type InputType, shownNumber } from '../parts/InputText';
import { LabelledInput, type LabelledInputProps } from '../parts/LabelledInput';
import { FieldPlace } from './FieldPlace';
import type { FormField } from './FormField';
import { LockedField } from './LockedField';
import { type Wording, word } from './wording';

interface Props extends Pick<LabelledInputProps, 'trailing' | 'autoComplete' | 'inputUngrouped'> {
  field: FormField<string> | FormField<string | null> | FormField<string | undefined>;
  label?: Wording;
  /** The label, if not given. */
  placeholder?: Wording;
  note?: Wording;
  type?: InputType;
  length?: number;
  password?: boolean;
  /** How the typed text is kept and shown, such as with thousands apart. */
  format?: (text: string) => string;
  /** After the text has been stored. */
  onChanged?: (text: string) => void;
}

export const TextField = observer(function TextField({
  field,
  label,
  placeholder = label,
  note,
  type,
  length,
  password,
  format,
  onChanged,
  ...input
}: Props) {
  const change = (typed: string) => {
    const text = format ? format(typed) : typed;
    if (text === field.value) return;
    field.change(text);
    onChanged?.(text);
  };
  // As plain text a long value wraps; in a text field it would be cut off.
  if (field.locked)
    return (
      <LockedField
        label={label}
        value={input.inputUngrouped ? field.value : shownNumber(field.value ?? '', type, length)}
        placeholder={placeholder}
      />
    );
  return (
    <FieldPlace field={field}>
      <LabelledInput
        {...input}
        inputLabel={word(label)}
        inputPlaceholderLabel={word(placeholder)}
        note={word(note)}
        inputType={type}
        inputLength={length}
        inputPassword={password}
        inputValue={field.value}
        inputLabelError={field.error}
        action={change}
      />
    </FieldPlace>
  );
});

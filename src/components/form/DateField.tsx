import { observer } from 'mobx-react-lite';
import { millisToDate } from '../../core/dateHelpers';
import { chooseDay } from '../parts/chooseDay';
import { TextPlaceHolder } from '../parts/TextPlaceHolder';
import { FieldPlace } from './FieldPlace';
import type { FormField } from './FormField';
import { type Wording, word } from './wording';

interface Props {
  /** Epoch milliseconds; '' or 0 while no day is chosen. Or a text, with `keepsText`. */
  field: FormField<number | ''> | FormField<number | null> | FormField<number | undefined> | FormField<string>;
  label?: Wording;
  /** The label is only spoken: a title stands over this field and others. */
  titled?: true;
  placeholder?: Wording;
  note?: Wording;
  /** Days to come can be chosen too, as for the validity of a card. */
  future?: boolean;
  /** The calendar opens where most borrowers were born: leafing there from today takes hundreds of taps. */
  ofBirth?: boolean;
  /** The day is kept as it is shown, where the server takes it so. */
  keepsText?: boolean;
  /** After the day has been stored. */
  onPicked?: (time: number) => void;
}

const birthOfMost = () => new Date(new Date().getFullYear() - 30, 0, 1).getTime();

export const DateField = observer(function DateField({
  field,
  label,
  titled,
  placeholder,
  note,
  future = false,
  ofBirth = false,
  keepsText = false,
  onPicked,
}: Props) {
  const pick = () =>
    chooseDay({
      dateValue: (typeof field.value === 'number' && field.value) || (ofBirth ? birthOfMost() : undefined),
      // Nobody was born tomorrow.
      maximum: future ? null : ofBirth ? Date.now() : undefined,
      yearFirst: ofBirth,
      action: time => {
        // The field takes what it holds: a text here, a number there.
        (field as FormField<unknown>).change(keepsText ? millisToDate(time) : time);
        onPicked?.(time);
      },
    });
  return (
    <FieldPlace field={field} isOpen={!field.value}>
      <TextPlaceHolder
        textTitle={titled ? undefined : word(label)}
        label={word(label)}
        textLabel={typeof field.value === 'string' ? field.value : field.value ? millisToDate(field.value) : ''}
        textPlaceHolder={word(placeholder ?? 'LABEL_CHOOSE')}
        icon={{ iconType: 'material', iconName: 'calendar-today' }}
        action={() => void pick()}
        locked={field.locked}
        error={field.error}
        note={word(note)}
      />
    </FieldPlace>
  );
});

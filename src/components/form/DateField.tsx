import { observer } from 'mobx-react-lite';
import { millisToDate } from '../../core/dateHelpers';
import { chooseDay } from '../Datepicker';
import { TextPlaceHolderV2 } from '../TextPlaceHolder';
import { FieldPlace } from './FieldPlace';
import type { FormField } from './FormField';
import { type Wording, word } from './wording';

interface Props {
  /** Epoch milliseconds; '' or 0 while no day is chosen. */
  field: FormField<number | ''> | FormField<number | null> | FormField<number | undefined>;
  label?: Wording;
  placeholder?: Wording;
  note?: Wording;
  /** Days to come can be chosen too, as for the validity of a card. */
  future?: boolean;
  /** After the day has been stored. */
  onPicked?: (time: number) => void;
}

export const DateField = observer(function DateField({
  field,
  label,
  placeholder,
  note,
  future = false,
  onPicked,
}: Props) {
  const pick = () =>
    chooseDay({
      dateValue: field.value || undefined,
      maximum: future ? null : Date.now(),
      action: time => {
        field.change(time);
        onPicked?.(time);
      },
    });
  return (
    <FieldPlace field={field}>
      <TextPlaceHolderV2
        textTitle={word(label)}
        textLabel={field.value ? millisToDate(field.value) : ''}
        textPlaceHolder={word(placeholder ?? 'LABEL_CHOOSE')}
        icon={{ iconName: 'calendar' }}
        action={() => void pick()}
        locked={field.locked}
        error={field.error}
        note={word(note)}
      />
    </FieldPlace>
  );
});

/*
 * Keeps the day as the input's own text while the person edits it, and turns it into epoch
 * milliseconds only when it is confirmed. Cancelling and a tap beside the card both answer
 * `undefined`.
 */
import { useState } from 'react';
import type { DateQuestion } from '../abilities';
import { DialogCard } from './DialogCard';
import { dayText, fromDayText } from './midnight';

const FIRST_DAY = '1900-01-01';
const LAST_DAY = '2999-12-31';

/** The browser's date dialog: a day by keyboard or calendar, or none. */
export function DateDialog({
  question: { value, minimum, maximum, confirmLabel = 'Pilih', cancelLabel = 'Batal' },
  onClose,
}: {
  question: DateQuestion;
  onClose: (date: number | undefined) => void;
}) {
  const [day, setDay] = useState(() => dayText(value ?? Date.now()));
  const first = minimum === undefined ? FIRST_DAY : dayText(minimum);
  const last = maximum === undefined ? LAST_DAY : dayText(maximum);
  // Year, month and day stand in this order with leading zeros, so texts compare as their days do:
  // "1991-08-24" is before "1991-10-01". A cleared input gives "", which sorts before `first` and
  // disables the confirm button.
  const isValid = day >= first && day <= last;
  return (
    <DialogCard
      role="dialog"
      title="Pilih tanggal"
      onTapBeside={() => onClose(undefined)}
      buttons={[
        { label: cancelLabel, onPress: () => onClose(undefined), outlined: true },
        { label: confirmLabel, onPress: () => onClose(fromDayText(day)), disabled: !isValid },
      ]}
    >
      <input
        type="date"
        aria-label="Hari, bulan, tahun"
        lang="id"
        value={day}
        min={first}
        max={last}
        onChange={event => setDay(event.target.value)}
        style={{ boxSizing: 'border-box', width: '100%', minHeight: 52, padding: '0 12px', font: 'inherit' }}
      />
    </DialogCard>
  );
}

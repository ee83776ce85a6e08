/*
 * Renders two forms and works them by label and role, as a person would. The large form records
 * redraws through a Profiler around each field, to show that typing stays within one field while
 * the foot still learns of it. The birth form goes from a failed check through a choice and a date
 * to the values handed to send, and its steps build on each other.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { submitForm } from '../../features/submitForm';
import { pickedDates } from '../../platform/dialogs/DatePicker.sim';
import { needed } from './checks';
import { DateField } from './DateField';
import { FormScreen } from './FormScreen';
import { SelectField } from './SelectField';
import { TextField } from './TextField';
import { useForm } from './useForm';

const names = Array.from({ length: 25 }, (_, index) => `field${index}`);
const fields: Record<string, string> = Object.fromEntries(names.map(name => [name, '']));

const drawn: string[] = [];

function LargeForm() {
  const form = useForm(fields, []);
  return (
    <FormScreen title="submit_button" isUnsaved={() => names.some(name => form.draft[name])} onSubmit={() => {}}>
      {names.map(name => (
        <Profiler key={name} id={name} onRender={id => drawn.push(id)}>
          <TextField label={{ text: name }} {...form.field(name)} />
        </Profiler>
      ))}
    </FormScreen>
  );
}

test('typing in one of 25 fields redraws that field alone', () => {
  render(<LargeForm />);
  expect(drawn).toEqual(names);
  drawn.length = 0;
  for (const text of ['a', 'ab', 'abc']) fireEvent.changeText(screen.getByLabelText('field7'), text);
  expect(screen.getByLabelText('field7').props.value).toBe('abc');
  // Three changes can draw field7 several times; the set tells which fields were drawn, not how
  // often.
  expect([...new Set(drawn)]).toEqual(['field7']);
  // getByText throws when the text is missing, so this line is a check by itself.
  screen.getByText('Perubahan belum disimpan');
});

const cities = Array.from({ length: 5000 }, (_, index) => ({ pickerName: `Kota ${index}`, pickerValue: index }));

const sent = jest.fn();
/**
 * The copy holds the values as they were when sent, whatever happens to the draft later.
 */
const send = async (draft: object) => void sent({ ...draft });

function BirthForm() {
  const form = useForm({ city: '', cityId: '' as number | '', day: '' as number | '' }, [
    needed('cityId', 'LABEL_BIRTHPLACE_ERROR'),
    needed('day', 'LABEL_BIRTHDATE_ERROR'),
  ]);
  return (
    <FormScreen title="submit_button" onSubmit={() => submitForm(form, send, () => {})}>
      <SelectField label="place_of_birth" searchable options={cities} {...form.choice('city', 'cityId')} />
      <DateField label="birth_date" {...form.field('day')} />
    </FormScreen>
  );
}

test('a person fills a form, corrects it and sends it', async () => {
  jest.useFakeTimers();
  const press = (name: RegExp | string) => {
    // usePressGuard ignores presses for 1000 ms by default; at exactly 1000 its comparison lets
    // the next one through.
    jest.advanceTimersByTime(1000);
    fireEvent.press(screen.getByRole('button', { name }));
  };
  render(<BirthForm />);
  press('SIMPAN');
  expect(screen.getByText('Tempat Lahir tidak boleh kosong')).toBeTruthy();

  press(/^Tempat Lahir/);
  expect(screen.getAllByRole('radio').length).toBeLessThan(50); // of 5,000: only what can be seen
  fireEvent.changeText(screen.getByLabelText('Cari'), 'kota 4321');
  fireEvent.press(screen.getByRole('radio', { name: 'Kota 4321' }));
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
  expect(screen.getByText('Kota 4321')).toBeTruthy();

  // Months count from 0, so 2 is March, as in the text expected below.
  const day = new Date(1990, 2, 5).getTime();
  // One answer for each of the two presses below: the first brings no day, the second brings this
  // one.
  pickedDates.push(undefined, day);
  press(/^Tanggal Lahir/);
  press(/^Tanggal Lahir/);
  expect(await screen.findByText('05 Mar 1990')).toBeTruthy();
  press('SIMPAN');
  expect(sent).toHaveBeenCalledWith({ city: 'Kota 4321', cityId: 4321, day });
});

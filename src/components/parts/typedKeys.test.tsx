/*
 * Sends a text field the change events of a phone's keyboard and compares what it shows or reports
 * in the end. Most cases run through a small form that keeps and formats the value, so that the
 * field gets its own reports back as a new value. The first group sends several texts before the
 * field is drawn again, when the phone's text is ahead of the app's. The second follows a word
 * from focus to blur, where Android differs, and the last replaces the value from outside.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DigitSeperatorInput, NPWPFormat } from '../../core/formatters';
import { appPlatform } from '../../platform/device/appPlatform';
import { InputText, type InputType } from './InputText';

const grouped = (digits: string) => DigitSeperatorInput(digits, 'ID');
const field = () => screen.getByLabelText('Isi');

interface Props {
  inputType: InputType;
  start?: string;
  format?: (text: string) => string;
}

/**
 * `format` works on what the field reports, not on `start`, which must therefore come grouped
 * already. The lengths make the "full" cases full: 13 digits for a telephone number, 15 for the
 * others.
 */
function Field({ inputType, start = '', format = text => text }: Props) {
  const [value, setValue] = useState(start);
  const length = inputType === 'phone-pad' ? 13 : 15;
  const keep = (text: string) => setValue(format(text));
  return <InputText label="Isi" inputType={inputType} inputLength={length} inputValue={value} action={keep} />;
}

/** What the phone tells of these texts, with the cursor at "|", and nothing is drawn between them. */
const tell = (...texts: string[]) =>
  act(() => {
    // One `act` holds back drawing until it ends, so the later texts meet the props from before
    // the first.
    for (const marked of texts) {
      // Without a "|" the cursor stands at the end. '1234 5678 97|012 345' gives 12, just behind
      // the two new digits.
      const end = marked.includes('|') ? marked.indexOf('|') : marked.length;
      const nativeEvent = { text: marked.replace('|', ''), eventCount: 1, selection: { start: end, end } };
      fireEvent(field(), 'change', { nativeEvent });
    }
  });

// Each inner list of `told` is sent without drawing, and the field is drawn between the lists. In
// "dots deleted", 1.500.000 has seven digits and five deletions follow; the one that hits a dot
// takes the digit before it, so 15 is left. In "keys behind them" the same way down to 15 is
// followed by 2 and 3, which gives 1.523.
test.each<[string, InputType, Props['format'], start: string, told: string[][], shown: string]>([
  ['a slip', 'phone-pad', undefined, '081299998', [['0812 9999 87', '0812 9999 8']], '0812 9999 8'],
  [
    'slips in a full field',
    'phone-pad',
    undefined,
    '0812999988881',
    [['0812 9999 888812', '0812 9999 8888123', '0812 9999 888812', '0812 9999 88881']],
    '0812 9999 88881',
  ],
  [
    'keys inside a full number',
    'numeric',
    undefined,
    '123456789012345',
    [['1234 5678 97|012 345', '1234 5678 977|012 345', '1234 5678 9777|012 345']],
    '1234 5678 9012 345',
  ],
  [
    'and inside a full tax number',
    'numeric',
    NPWPFormat as Props['format'],
    '12.345.678.9-012.345',
    [['12.345.678.97|-012.345', '12.345.678.977|-012.345', '12.345.678.9777|-012.345']],
    '12.345.678.9-012.345',
  ],
  ['a mark beside the digits', 'phone-pad', undefined, '0812', [['08123', '08123#', '08123', '081234']], '0812 34'],
  ['a blank deleted', 'phone-pad', undefined, '081299998', [['0812 9999 ', '0812 9999', '0812 999']], '0812 99'],
  ['a mark after that', 'phone-pad', undefined, '081299998', [['0812 9999 ', '0812 9999'], ['0812 999#']], '0812 999'],
  ['a blank deleted in the middle', 'phone-pad', undefined, '08129999', [['0812|9999']], '0819 999'],
  [
    'a pasted text with one key less',
    'phone-pad',
    undefined,
    '',
    [['0812-9999-8888 25rb', '0812-9999-8888 25r']],
    '0812 9999 8888',
  ],
  // The phone has dropped "15.000" and "150".
  ['dots deleted', 'numeric', grouped, '1.500.000', [['1.500.00', '1.500.0'], ['1.500.', '1.500'], ['1.50']], '15'],
  ['keys behind them', 'numeric', grouped, '1.500.000', [['1.500.', '1.500', '1.50', '1.502'], ['1.5023']], '1.523'],
  [
    'a tax number',
    'numeric',
    NPWPFormat as Props['format'],
    '12.345',
    // The phone has dropped "12.345.6".
    [['12.3456'], Array.from('789012345', (_, index) => `12.3456${'789012345'.slice(0, index + 1)}`)],
    '12.345.678.9-012.345',
  ],
])('quick keys count like slow ones: %s', (_, inputType, format, start, told, shown) => {
  render(<Field {...{ inputType, format, start }} />);
  for (const texts of told) tell(...texts);
  expect(field().props.value).toBe(shown);
});

const isAndroid = appPlatform() === 'android';

// `inside` is what Android shows while the field has focus, `kept` what other platforms show at
// once and Android after the blur. The third row is cut to 15 characters, the blank included, even
// while he types.
test.each<[string, InputType, Props['format'], string[], inside: string, kept: string]>([
  ['marks it has none of', 'alphabetic', undefined, ['Ma', "Ma'", "Ma'r"], "Ma'r", 'Mar'],
  ['capitals made small', 'email-address', text => text.toLowerCase(), ['S', 'Si'], 'Si', 'si'],
  [
    'more letters than it takes',
    'alphabetic',
    undefined,
    ['Siti', 'Siti Nurhaliza Putri'],
    'Siti Nurhaliza ',
    'Siti Nurhaliza ',
  ],
  ['what the app does not keep', 'default', () => 'Ma', ['Ma', "Ma'"], 'Ma', 'Ma'],
])(
  'a word stays as Android keyboards know it until he leaves the field: %s',
  (_, inputType, format, texts, typed, kept) => {
    // Focus comes first, as the word is held only while he is in the field. Here each text is
    // drawn before the next, unlike above.
    render(<Field {...{ inputType, format }} />);
    fireEvent(field(), 'focus');
    for (const text of texts) tell(text);
    expect(field().props.value).toBe(isAndroid ? typed : kept);
    fireEvent(field(), 'blur');
    expect(field().props.value).toBe(kept);
  },
);

test('a value from elsewhere takes the place of a word', () => {
  const action = jest.fn();
  // The value is not tied to `action`, so it changes only with `rerender`.
  const shown = (value: string) => <InputText label="Isi" inputType="alphabetic" inputValue={value} action={action} />;
  const { rerender } = render(shown('Ma'));
  fireEvent(field(), 'focus');
  tell("Ma'");
  // Without its mark the text is still 'Ma', so there is nothing to report.
  expect(action).not.toHaveBeenCalled();
  rerender(shown('Budi'));
  expect(field().props.value).toBe('Budi');
  // 'Budi' equals the new value and reports nothing; only the deletion after it does, hence the
  // single call.
  tell('Budi', 'Bud');
  expect(action.mock.calls).toEqual([['Bud']]);
});

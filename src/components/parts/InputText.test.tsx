/*
 * Drives the text fields as a keyboard, a paste or the phone's autofill would, with one
 * `changeText` carrying the whole new text, and checks what reaches `action` and what the field
 * then shows. Most cases use the bare `InputText`; those about messages and the password eye need
 * `LabelledInput`, which holds that state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InputText, type InputType } from './InputText';
import { LabelledInput } from './LabelledInput';

// `action` gets the bare value, not the text as typed or grouped. A numeric field cuts 16 digits
// to its 13 places, a decimal one turns the comma of "12,5" into a point, and a telephone number
// loses its +62 for a leading 0, with or without "(0)" after it.
test.each<[InputType, string, string]>([
  ['numeric', '08a-12', '0812'],
  ['alphabetic', "José O'Neil 3", 'Jos ONeil '],
  ['NumericAlphabetic', 'Jl. Mawar/12', 'Jl Mawar12'],
  ['NumericComma', '1,5.0', '15.0'],
  ['decimal', 'Q 12,5', '12.5'],
  ['default', 'Jl. Mawar/12', 'Jl. Mawar/12'],
  ['numeric', '1234-5678-9012-3456', '1234567890123'],
  ['phone-pad', '0812-0000-0003 ', '081200000003'],
  ['phone-pad', '+62 812-0000-0003', '081200000003'],
  ['phone-pad', '+62 (0)812 0000 0003', '081200000003'],
  ['email-address', ' siti@a.id ', 'siti@a.id'],
])('a field of type %s and 13 places makes "%s" into "%s"', (inputType, typed, kept) => {
  const action = jest.fn();
  render(<InputText label="Isi" inputType={inputType} inputLength={13} action={action} />);
  fireEvent.changeText(screen.getByLabelText('Isi'), typed);
  expect(action).toHaveBeenCalledWith(kept);
});

// The length equals that of the value, so each field is already full. "121604" is cut back to
// "12160", which is what the field held, and `action` is called for a changed value only.
test.each<[InputType, string, string]>([
  ['numeric', '12160', '121604'],
  ['NumericAlphabetic', 'Jalan Mawar', 'Jalan Mawar.'],
  ['phone-pad', '0812000000003', '0812 0000 000035'],
])('a key that a field of type %s refuses changes nothing', (inputType, inputValue, typed) => {
  const action = jest.fn();
  render(<InputText label="Isi" {...{ inputType, inputValue, action }} inputLength={inputValue.length} />);
  fireEvent.changeText(screen.getByLabelText('Isi'), typed);
  expect(action).not.toHaveBeenCalled();
});

/**
 * Keeps the reported value and passes it back, as `InputText` expects of its caller; without this
 * the field would go on showing an empty text.
 */
function Field({ inputType }: { inputType: InputType }) {
  const [value, setValue] = useState('');
  return <InputText label="Isi" inputType={inputType} inputValue={value} action={setValue} />;
}

// The second paste yields the value already held, so `action` stays silent and the field itself
// must drop the surplus words again. Spaces are taken out before comparing because a telephone
// number is shown in groups.
test.each<[InputType, string, string]>([
  ['phone-pad', '0812 9999 8888 kamar 2', '081299998888'],
  ['code', 'rahasia ', 'rahasia'],
])(
  'what a field of type %s has taken of a pasted text, it takes again when he pastes it anew',
  (type, pasted, kept) => {
    render(<Field inputType={type} />);
    for (const _ of [1, 2]) {
      fireEvent.changeText(screen.getByLabelText('Isi'), pasted);
      expect(screen.getByLabelText('Isi').props.value.replaceAll(' ', '')).toBe(kept);
    }
  },
);

// The pasted text leaves open where the number ends, so the value stays "0812" and the advice
// joins the caller's own error on a second line. Both ways of clearing it are tried: another key,
// and a new value from the caller.
test('a telephone field says why it stays as it was, until the next key or another number', () => {
  const action = jest.fn();
  const shown = (value: string) => (
    <LabelledInput inputLabel="HP" inputType="phone-pad" inputValue={value} inputLabelError="Kosong" action={action} />
  );
  const { rerender } = render(shown('0812'));
  const field = screen.getByLabelText('HP');
  const hint = () => field.props.accessibilityHint;
  const paste = () => fireEvent.changeText(field, '0812 3456 789 20 ya bu');
  paste();
  expect([field.props.value, hint()]).toEqual(['0812', 'Kosong\nSalin nomornya saja']);
  expect(screen.getByText(hint())).toBeTruthy();
  expect(action).not.toHaveBeenCalled();
  fireEvent.changeText(field, '0812 3');
  expect(hint()).toBe('Kosong');
  paste();
  rerender(shown('081311112222'));
  expect(hint()).toBe('Kosong');
});

// With `autoComplete` set, a lone digit after three groups of four is joined to them before the
// text is read, so the thirteenth digit isn't lost.
test('the phone fills in his own number as fields showed it earlier', () => {
  const action = jest.fn();
  render(<InputText label="HP" inputType="phone-pad" inputLength={13} autoComplete="username" action={action} />);
  fireEvent.changeText(screen.getByLabelText('HP'), '0812 9000 0000 3');
  expect(action).toHaveBeenCalledWith('0812900000003');
});

test('a password starts hidden and its eye shows it, with small letters in both', async () => {
  render(<LabelledInput inputLabel="Kata sandi" inputPassword inputValue="rahasia" inputLabelError="Salah" />);
  const field = await screen.findByLabelText('Kata sandi');
  expect(field.props).toMatchObject({ secureTextEntry: true, autoCapitalize: 'none' });
  fireEvent.press(screen.getByRole('button', { name: 'Tampilkan kata sandi' }));
  expect(field.props).toMatchObject({ secureTextEntry: false, autoCapitalize: 'none' });
  expect(screen.getByRole('button', { name: 'Sembunyikan kata sandi' })).toBeTruthy();
  expect(screen.getByText('Salah')).toBeTruthy();
});

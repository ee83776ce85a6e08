/*
 * Checks text fields from the outside: which characters reach the caller for a given type, and how
 * a password is hidden and shown.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputText, type InputType } from './InputText';
import { InputTextIconV2 } from './InputTextIconV2';

// Spaces survive where letters are taken, hence the one left at the end of "Jos ONeil " after the
// 3 is gone. NumericComma drops its comma, so "1,5.0" becomes "15.0"; only `decimal` turns a comma
// into a point.
test.each<[InputType, string, string]>([
  ['numeric', '08a-12', '0812'],
  ['alphabetic', "José O'Neil 3", 'Jos ONeil '],
  ['NumericAlphabetic', 'Jl. Mawar/12', 'Jl Mawar12'],
  ['NumericComma', '1,5.0', '15.0'],
  ['default', 'Jl. Mawar/12', 'Jl. Mawar/12'],
])('a field of type %s makes "%s" into "%s"', (inputType, typed, kept) => {
  const action = jest.fn();
  render(<InputText label="Isi" inputType={inputType} action={action} />);
  fireEvent.changeText(screen.getByLabelText('Isi'), typed);
  expect(action).toHaveBeenCalledWith(kept);
});

test('a password starts hidden and its eye shows it', async () => {
  render(<InputTextIconV2 inputLabel="Kata sandi" inputPassword inputValue="rahasia" inputLabelError="Salah" />);
  const field = await screen.findByLabelText('Kata sandi');
  expect(field.props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: 'Tampilkan kata sandi' }));
  // `field` isn't looked up again: its props are read live, so this also shows that the eye
  // changes the same field rather than putting a new one in its place.
  expect(field.props.secureTextEntry).toBe(false);
  expect(screen.getByRole('button', { name: 'Sembunyikan kata sandi' })).toBeTruthy();
  expect(screen.getByText('Salah')).toBeTruthy();
});

import { fireEvent, render, screen } from '@testing-library/react-native';
import { InputText, type InputType } from './InputText';
import { LabelledInput } from './LabelledInput';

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

test.each<[InputType, string, string]>([
  ['numeric', '12160', '121604'],
  ['NumericAlphabetic', 'Jalan Mawar', 'Jalan Mawar.'],
  ['phone-pad', '0812000000003', '0812 0000 0000 35'],
])('a key that a field of type %s refuses changes nothing', (inputType, inputValue, typed) => {
  const action = jest.fn();
  render(<InputText label="Isi" {...{ inputType, inputValue, action }} inputLength={inputValue.length} />);
  fireEvent.changeText(screen.getByLabelText('Isi'), typed);
  expect(action).not.toHaveBeenCalled();
});

test.each<[string, ...[start: number, end: number][]]>([
  ['selected', [5, 9]],
  ['selected until Android replaces it', [5, 9], [9, 9]],
])('a whole number pasted over a group of another that is %s takes its place', (_, ...selections) => {
  const action = jest.fn();
  render(<InputText label="Isi" inputType="phone-pad" inputLength={13} inputValue="081299998888" action={action} />);
  const field = screen.getByLabelText('Isi');
  for (const [start, end] of selections)
    fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start, end } } });
  const text = '0812 0813 1111 2222 8888';
  fireEvent(field, 'change', { nativeEvent: { text, selection: { start: 19, end: 19 } } });
  fireEvent.changeText(field, text);
  expect(action).toHaveBeenCalledWith('081311112222');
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

/*
 * Opens the picker over three fixed rows and finds them as a screen reader does, by radio role and
 * name. The first test looks at which choice marks a row, the second at what a press hands to the
 * caller.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PickerPopup } from './PickerPopup';

const data = [
  { pickerName: 'Pulsa 10.000', pickerValue: 1 },
  { pickerName: 'Pulsa 25.000', pickerValue: 2 },
  { pickerName: 'Pulsa 50.000 Out of stock', pickerValue: 3, unavailable: true },
];
const isPicked = (name: string) => screen.getByRole('radio', { name }).props.accessibilityState.checked;

// A row is marked only when value and name both match strictly: the text '2' is not the number 2.
test.each([
  [{ pickerName: 'Pulsa 25.000', pickerValue: 2 }, true],
  [{ pickerName: 'Pulsa 25.000', pickerValue: '2' }, false],
  [{ pickerName: 'Pulsa 10.000', pickerValue: 2 }, false],
  [null, false],
])('with %j chosen, its row being marked is %p', (pickedItem, marked) => {
  render(<PickerPopup showPicker data={data} pickedItem={pickedItem} />);
  expect(isPicked('Pulsa 25.000')).toBe(marked);
});

test('a row reports its value and name, unless it is not to be had', () => {
  const action = jest.fn();
  render(<PickerPopup showPicker data={data} action={action} />);
  // Pressed before the other row, while the mock has no calls yet.
  fireEvent.press(screen.getByRole('radio', { name: /Out of stock/ }));
  expect(action).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('radio', { name: 'Pulsa 10.000' }));
  expect(action).toHaveBeenCalledWith(1, 'Pulsa 10.000');
});

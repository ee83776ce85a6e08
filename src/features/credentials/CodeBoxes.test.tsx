/*
 * Checks how the code field turns raw keyboard text into digits, when it reports a full code, and
 * when digits turn into dots. Most tests type into a small stateful parent, since the field shows
 * only the value it is given; the last one sets the value itself and moves a fake clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CodeBoxes } from './CodeBoxes';

/**
 * Shared by the tests, so those that count its calls after the first clear it beforehand.
 */
const filled = jest.fn();
function Entry() {
  const [code, setCode] = useState('');
  return <CodeBoxes length={4} value={code} onChange={setCode} onFilled={filled} label="Kode OTP" />;
}

test('takes digits only, no more than fit, and tells once when it is full', () => {
  render(<Entry />);
  const field = screen.getByLabelText('Kode OTP');
  // Else an iPhone lets nobody touch it.
  expect(field).toBeVisible();
  fireEvent.changeText(field, 'a1-2');
  expect(field.props.value).toBe('12');
  expect(filled).not.toHaveBeenCalled();
  fireEvent.changeText(field, '12 34 56');
  expect(field.props.value).toBe('1234');
  // Cut to four digits this is 1234 again, which equals what is already in, so nothing is reported
  // a second time.
  fireEvent.changeText(field, '12345');
  expect(filled.mock.calls).toEqual([['1234']]);
});

// Taking simply the first four digits would give 5511 for the message and 3511 for the last case.
test.each([
  ['a pasted message', '', 'Berlaku 5 menit. Kode OTP Anda 5114'],
  ['another keyboard', '\u0665', '\u0665\u0661\u06f1\u06f4'],
  ['what the phone puts behind a typed digit', '3', '35114'],
])('takes the whole code of %s, which is sent at once', (_, typed, text) => {
  filled.mockClear();
  render(<Entry />);
  const field = screen.getByLabelText('Kode OTP');
  fireEvent.changeText(field, typed);
  fireEvent.changeText(field, text);
  expect(filled.mock.calls).toEqual([['5114']]);
});

test('quick keys, of which none is drawn before the next, leave no deleted digit and fill it once', () => {
  filled.mockClear();
  render(<Entry />);
  const field = screen.getByLabelText('Kode OTP');
  // One act around all texts keeps React from drawing between them.
  const type = (...texts: string[]) => act(() => texts.forEach(text => void fireEvent.changeText(field, text)));
  type('51');
  // The 51 equals the value last drawn; compared with that instead of the 519 just typed, the
  // deletion would be lost.
  type('519', '51');
  expect(field.props.value).toBe('51');
  type('51.', '51.1');
  expect(field.props.value).toBe('511');
  type('511', '5114', '51148');
  expect(filled.mock.calls).toEqual([['5114']]);
});

test('the digits of a PIN hide after a moment; those of a code stay', () => {
  jest.useFakeTimers();
  // The boxes are hidden from screen readers, so queries skip them without this.
  const hidden = { includeHiddenElements: true };
  const show = (secret: boolean, value: string) => (
    <CodeBoxes secret={secret} length={6} value={value} onChange={() => {}} label="PIN" />
  );
  const { rerender } = render(show(true, '24'));
  expect(screen.getByText('4', hidden)).toBeTruthy();
  // Longer than the 2000 ms for which digits stay visible.
  act(() => jest.advanceTimersByTime(3000));
  expect([screen.queryByText('4', hidden), screen.getAllByText('•', hidden).length]).toEqual([null, 2]);
  // A changed value counts as typing again, so all digits show at once.
  rerender(show(true, '246'));
  expect(screen.getByText('6', hidden)).toBeTruthy();
  rerender(show(false, '246'));
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.getByText('6', hidden)).toBeTruthy();
  jest.useRealTimers();
});

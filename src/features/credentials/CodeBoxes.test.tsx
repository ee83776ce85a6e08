import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CodeBoxes } from './CodeBoxes';

const filled = jest.fn();
function Entry() {
  const [code, setCode] = useState('');
  return <CodeBoxes length={4} value={code} onChange={setCode} onFilled={filled} label="Kode OTP" />;
}

test('takes digits only, no more than fit, and tells once when it is full', () => {
  render(<Entry />);
  const field = screen.getByLabelText('Kode OTP');
  fireEvent.changeText(field, 'a1-2');
  expect(field.props.value).toBe('12');
  expect(filled).not.toHaveBeenCalled();
  fireEvent.changeText(field, '12 34 56');
  expect(field.props.value).toBe('1234');
  fireEvent.changeText(field, '12345');
  expect(filled.mock.calls).toEqual([['1234']]);
});

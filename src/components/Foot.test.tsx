import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { Foot } from './Foot';

test('with the keyboard over the terms, the button brings them back before it agrees to them', () => {
  const isUp = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const apply = jest.fn();
  const amount = { label: 'Diterima', value: 'Rp. 1.980.000', terms: [['Cicilan', 'Rp. 690.000']] as const };
  const foot = <Foot amount={amount} button={{ label: 'Ajukan', action: apply }} />;
  const { unmount } = render(foot);
  expect(screen.queryByText('Cicilan')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Ajukan' }));
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(apply).not.toHaveBeenCalled();

  unmount();
  isUp.mockReturnValue(false);
  render(foot);
  screen.getByText('Cicilan');
  fireEvent.press(screen.getByRole('button', { name: 'Ajukan' }));
  expect(apply).toHaveBeenCalledTimes(1);
});

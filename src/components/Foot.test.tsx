/*
 * Checks what the foot of a page shows and does while the keyboard is up, first on Foot alone and
 * then through FormScreen. The keyboard is a spy on `Keyboard.isVisible`, which has to be set
 * before rendering because no keyboard event is sent.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { Foot } from './Foot';
import { FormScreen } from './form';

test('with the keyboard over the terms, the button brings them back before it agrees to them', () => {
  const isUp = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const apply = jest.fn();
  const amount = { label: 'Diterima', value: 'Rp. 1.980.000', terms: [['Cicilan', 'Rp. 690.000']] as const };
  const foot = <Foot amount={amount} button={{ label: 'Ajukan', action: apply }} />;
  const { unmount } = render(foot);
  expect(screen.queryByText('Cicilan')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Ajukan' }));
  // Foot has taken the action off the button because the terms are hidden, so this press only puts
  // the keyboard away.
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(apply).not.toHaveBeenCalled();

  // Mounted anew, the foot asks again whether the keyboard is up; now the terms are in sight and
  // the same press applies.
  unmount();
  isUp.mockReturnValue(false);
  render(foot);
  screen.getByText('Cicilan');
  fireEvent.press(screen.getByRole('button', { name: 'Ajukan' }));
  expect(apply).toHaveBeenCalledTimes(1);
});

test('with the keyboard up a line about what is not saved stays, for whoever leaves by the header', () => {
  const isUp = jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  // `isUnsaved` is a function that the form calls, so the second render passes one that answers
  // false, and the whole line goes, the next step included.
  const form = (isUnsaved: () => boolean) => (
    <FormScreen title="BANK_NAME_LABEL" line="next_address" isUnsaved={isUnsaved} onSubmit={() => {}}>
      {null}
    </FormScreen>
  );
  render(form(() => true));
  screen.getByText('Perubahan belum disimpan. Setelah ini: alamat sesuai KTP');
  screen.rerender(form(() => false));
  expect(screen.queryByText(/Setelah ini/)).toBeNull();
  isUp.mockRestore();
});

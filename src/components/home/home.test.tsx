/*
 * Checks the footer, the success rate and the bank pop-up by pressing their buttons as a user
 * would and looking at the stores or at the page `opened`. The tests write straight into the
 * shared stores, and those values stay for the next test unless it sets them itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { loginStore } from '../../core/stores/loginStore';
import { modalStore } from '../../core/stores/modalStore';
import { opened } from '../../testApp';
import { BankPopUp } from './BankPopUp';
import { FooterDashboard } from './FooterDashboard';
import { HeaderTKB } from './HeaderTKB';

// The success rate test expects this flag to be false after its first press, so nothing may be
// left over from another test.
beforeEach(() => {
  modalStore.confirmationModal = false;
});

// The count is 4 in both rows; only the telephone differs. So the guest's row also proves that a
// stored count is not read out to a guest.
test.each([
  [null, 'Pesan', 'NO_LOGIN_PAGE'],
  ['081234567890', 'Pesan, 4 belum dibaca', 'CHAT'],
])('with the telephone %p the message button says %p and opens %p', (telephone, name, route) => {
  loginStore.telephone = telephone;
  informationStoreBorrower.totalUnreadMessage = 4;
  render(<FooterDashboard />);
  fireEvent.press(screen.getByRole('button', { name }));
  expect(opened).toHaveBeenCalledWith(route, undefined);
});

test('a tap on the success rate explains it, and does nothing before the explanation has loaded', () => {
  informationStoreBorrower.tkb = 'TKB90 = 99%';
  informationStoreBorrower.tkbInfo = null;
  render(<HeaderTKB />);
  // The clock is held by hand: the first press falls at 0 and the second at 2000, so they lie two
  // seconds apart without any waiting.
  const now = jest.spyOn(performance, 'now').mockReturnValue(0);
  fireEvent.press(screen.getByRole('button'));
  expect(modalStore.confirmationModal).toBe(false);

  // The header is already mounted, so `act` lets it redraw with the explanation before the second
  // press.
  act(() => {
    informationStoreBorrower.tkbInfo = 'Tingkat keberhasilan bayar';
  });
  now.mockReturnValue(2000);
  fireEvent.press(screen.getByRole('button'));
  expect(modalStore).toMatchObject({ confirmationModal: true, confirmationText: 'Tingkat keberhasilan bayar' });
  // Gives the real clock back, as the spy would otherwise stay in place for the test that follows.
  now.mockRestore();
});

test('the bank pop-up is gone before the loan application opens', () => {
  informationStoreBorrower.accountNumber = '1234567890';
  render(<BankPopUp />);
  act(() => BankPopUp.toggleShow(true));
  // `getByText` throws when nothing is found, so this line is itself the check that the dialog is
  // open. Below, `queryByText` is used because it returns null instead.
  screen.getByText('1234567890');
  fireEvent.press(screen.getByRole('button', { name: 'Lanjut' }));
  expect(screen.queryByText('1234567890')).toBeNull();
  expect(opened).toHaveBeenCalledWith('CREATE_LOAN_UPL_REAL', undefined);
});

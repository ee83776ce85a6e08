/*
 * Checks that tapping a product card already known from the store still heeds the product list
 * that arrives later.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { borrowerGlobalStore } from '../../core/stores/borrowerGlobalStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints } from '../../network/endpoints';
import { answer, opened, requests } from '../../testApp';
import { DashboardNavigatorNoLogin } from './DashboardNavigatorNoLogin';

test('a card that is known before the list has come waits for it: the list says that the product rests', async () => {
  netInfoStore.isOnline = true;
  // An id and a name in the store are enough for the card to be drawn at once, before the list is
  // there.
  Object.assign(borrowerGlobalStore, { loanProductIdPedagangPulsa: 12, namePedagangPulsa: 'Pedagang Pulsa' });
  const product = { codeName: 'PREPAID_RESELLER_FORM', isMaintenance: true, maintenanceReason: 'Kembali besok' };
  await answer(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN, {
    responseStatus: 'SUCCESS',
    data: { product: [product] },
  });
  render(<DashboardNavigatorNoLogin />);
  // Pressed straight after the render, so the maintenance reason can only come from the list the
  // tap waited for.
  fireEvent.press(screen.getByText('Pedagang Pulsa'));
  await waitFor(() => expect(modalStore.confirmationText).toBe('Kembali besok'));
  // The list alone settles the matter: no menu status is requested and nothing is opened.
  expect(await requests(Endpoints.STATUS_MENU)).toEqual([]);
  expect(opened).not.toHaveBeenCalled();
});

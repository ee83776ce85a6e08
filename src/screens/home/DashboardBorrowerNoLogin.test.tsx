/*
 * Renders the guest home against the test backend and checks what reaches the shared stores:
 * product menu, lender count, dialog text and navigation moves. A test that needs an unusual
 * answer plants it per path before rendering, because the loads start on mount.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { products } from '../../../backend/products';
import { resetStore } from '../../core/createStore';
import { forget } from '../../core/storage';
import { createLoanNavigatorStore } from '../../core/stores/createLoanNavigatorStore';
import { dashboardStore } from '../../core/stores/dashboardStore';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints } from '../../network/endpoints';
import { backend, moves } from '../../testApp';
import { DashboardBorrowerNoLogin } from './DashboardBorrowerNoLogin';
import { startGuestHome } from './loads/startGuestHome';

beforeEach(async () => {
  // The stores outlive a render, so a dialog or product list left by one test could meet the next
  // one's expectations too early.
  resetStore(modalStore);
  resetStore(createLoanNavigatorStore);
  await forget('CREATE_LOAN_NAVIGATOR_CONST');
  netInfoStore.isOnline = true;
});

// Returning the call lets Jest wait for its promise before the next test begins.
afterEach(() => startGuestHome());

const says = (path: string, value: object) => backend.control('faults', { path, kind: 'answer', value });
/**
 * Gives undefined while there is no list, so a waitFor around it simply tries again.
 */
const menu = () => createLoanNavigatorStore.listMenuKelvoraWithProvider?.map(({ name }) => name);
const tapCashLoan = () => fireEvent.press(screen.getByRole('button', { name: 'Lihat biaya' }));

test('shows a guest what a cash loan costs, and fills the product menu meanwhile', async () => {
  render(<DashboardBorrowerNoLogin />);
  // Read right after the render, with no wait: the first loads run behind a usable page, not a
  // loading screen.
  expect(modalStore.loadingScreen).toBe(false);
  tapCashLoan();
  await waitFor(() => expect(moves()).toEqual(['CREATE_LOAN_UPL_NO_LOGIN']));
  // Order counts here: the backend's products first, then the two built-in ones. With an empty
  // product list just those two remain, as the next test shows.
  await waitFor(() =>
    expect(menu()).toEqual([...products.map(({ name }) => name), 'Transaksi Prabayar', 'Bank Pravenko']),
  );
  await waitFor(() => expect(dashboardStore.countLender).toBe('18,204'));
});

test('an empty product list leaves the two built-in products; a forced sign-in is no guest’s business', async () => {
  await says(Endpoints.BORROWER_LOAN_NAVIGATOR_LIST_NO_LOGIN, { responseStatus: 'SUCCESS', data: { product: [] } });
  await says(Endpoints.DASHBOARD_STATISTIC, { responseStatus: 'FORCE_SIGN_IN', responseMessage: 'Masuk lagi' });
  render(<DashboardBorrowerNoLogin />);
  await waitFor(() => expect(menu()).toEqual(['Transaksi Prabayar', 'Bank Pravenko']));
  expect(modalStore.confirmationModal).toBe(false);
});

test('a refused policy text says why', async () => {
  await says(Endpoints.PRIVACY_HTML, { responseStatus: 'FAILED', responseMessage: 'Teks sedang diperbarui' });
  render(<DashboardBorrowerNoLogin />);
  await waitFor(() => expect(modalStore.confirmationText).toBe('Teks sedang diperbarui'));
});

test('offline a tap says so and asks nothing', async () => {
  netInfoStore.isOnline = false;
  render(<DashboardBorrowerNoLogin />);
  tapCashLoan();
  // No wait is needed, since the offline branch runs before the tap handler's first await.
  expect(modalStore.confirmationText).toBe('Anda tidak terhubung internet');
  // The empty request list proves that the connection is checked before the menu gate gets to ask
  // the backend.
  expect(await backend.control(`requests?path=${Endpoints.STATUS_MENU}`)).toEqual([]);
});

/*
 * Runs `useMenuGate` in a bare screen against the test server and checks three things: whether the
 * menu opens, what the user is told and how many requests went out. `serverSays` sets the next
 * answer, `ask` puts the question and `requests` shows what arrived.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { settings } from '../../core/settings';
import { modalStore } from '../../core/stores/modalStore';
import { verificationStore } from '../../core/stores/verificationStore';
import { addNetInfoListener, removeNetInfoListener } from '../../network/connectivity';
import { Endpoints } from '../../network/endpoints';
import { TransactionIdentities, type TransactionIdentity } from '../../network/transactionIdentities';
import { setConnection } from '../../platform/connection/connectivity.sim';
import { appPlatform } from '../../platform/device/appPlatform';
import { outside } from '../../platform/links/links.sim';
import { backend } from '../../testApp';
import { useMenuGate } from './useMenuGate';

let gate: ReturnType<typeof useMenuGate>;
/**
 * Keeps the newest result of the hook in `gate`, and draws the update question so that its dialog
 * can be found.
 */
function Screen() {
  gate = useMenuGate();
  return gate.updateQuestion;
}

// Both lists live outside the component and would carry over from one test to the next.
beforeEach(async () => {
  verificationStore.verificationUpdateData = [];
  outside.opened = [];
  render(<Screen />);
});

const { HOLVIRA, PREPAID_TRANSACTION_BORROWER } = TransactionIdentities;
const serverSays = (responseStatus: string, responseMessage = '') =>
  backend.control('faults', {
    path: Endpoints.STATUS_MENU,
    kind: 'answer',
    value: { responseStatus, responseMessage },
  });
const requests = () => backend.control(`requests?path=${Endpoints.STATUS_MENU}`);

const ask = (menu: TransactionIdentity = HOLVIRA, options?: { cached: boolean }) =>
  act(() => gate.menuIsOpen(menu, options));

test('a menu is open when it may run; two taps ask and go once', async () => {
  // The first call marks itself as asking before it waits for anything, so the second returns
  // false at once.
  expect(await act(() => Promise.all([gate.menuIsOpen(HOLVIRA), gate.menuIsOpen(HOLVIRA)]))).toEqual([true, false]);
  expect((await requests()).map(({ request }: { request: object }) => request)).toEqual([
    expect.objectContaining({ menuName: 'KASVIRO', userType: 'BORROWER_NEW', deviceType: appPlatform().toUpperCase() }),
  ]);
  expect(modalStore.loadingScreen).toBe(false);
});

test('asks for an update, and opens the page of the store', async () => {
  await serverSays('FORCE_UPDATE');
  expect(await ask()).toBe(false);
  screen.getByText('Perbarui aplikasi ke terbaru untuk penggunaan lebih lanjut');
  fireEvent.press(screen.getByRole('button', { name: 'Perbaharui' }));
  await waitFor(() => expect(outside.opened).toEqual([settings.storePages[appPlatform()]]));
  expect(screen.queryByText('Perbaharui')).toBeNull();
});

test('shows why a menu is refused', async () => {
  await serverSays('FAILED', 'Menu sedang diperbaiki');
  expect(await ask()).toBe(false);
  expect(modalStore.confirmationText).toBe('Menu sedang diperbaiki');
});

test('a guest who is told twice that his session has ended hears a refusal', async () => {
  // Needed twice: the first ended session calls `asGuest` and asks again, and the second is turned
  // into a refusal.
  await serverSays('EXPKELVO45', 'EXPKELVO45');
  await serverSays('EXPKELVO45', 'EXPKELVO45');
  expect(await act(() => gate.menuIsOpen(TransactionIdentities.SIGN_UP_BORROWER, { asGuest: () => {} }))).toBe(false);
  expect(modalStore.confirmationText).toContain('belum dapat diproses');
  expect(await requests()).toHaveLength(2);
});

test('says at once that there is no connection', async () => {
  // The listener has to be there first, or the lost connection would go unheard.
  addNetInfoListener();
  setConnection({ connected: false, type: 'none' });
  expect(await ask()).toBe(false);
  expect(modalStore.confirmationText).toBe('Anda tidak terhubung internet');
  // The gate gives up before it sends anything.
  expect(await requests()).toEqual([]);
  setConnection({ connected: true, type: 'wifi' });
  removeNetInfoListener();
});

test('a known answer serves a later purchase, but no other menu’s; no answer is never kept', async () => {
  const buy = () => ask(PREPAID_TRANSACTION_BORROWER, { cached: true });
  // The card of the product menu asks for itself.
  expect(await ask(PREPAID_TRANSACTION_BORROWER)).toBe(true);
  await backend.control('faults', { path: Endpoints.STATUS_MENU, kind: 'noCallback', times: 2 });
  // The open answer above was got without `cached`, so it doesn't serve here.
  expect(await buy()).toBe(false);
  // Had the missing answer been kept, this would be false too.
  expect(await buy()).toBe(true);
  const before = (await requests()).length;
  expect(await buy()).toBe(true);
  // The third purchase is served from the second one's answer: the count stands still.
  expect(await requests()).toHaveLength(before);
});

test('leads nowhere once its screen is gone', async () => {
  // Not awaited yet, so that the screen goes while the question is under way.
  const answer = gate.menuIsOpen(HOLVIRA);
  screen.unmount();
  expect(await answer).toBe(false);
});

/*
 * Draws the banner and terms pages against the test back end and checks what stands over or in
 * place of their content. Each case sets the store, plans faults for the terms' path, draws the
 * page and waits for Indonesian texts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { informationStoreBorrower as texts } from '../../core/stores/informationStoreBorrower';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { WebviewBanner, WebviewTNC } from './pages';

beforeEach(async () => {
  // With empty terms the page has no source, so drawing it calls its load.
  texts.tncHTML = '';
  netInfoStore.isOnline = true;
});

// The first two cases have no address at all; without a load to ask, they are refused like the
// others.
test.each([undefined, '', 'http://contoh.id/promo', 'javascript:alert(1)', 'bukan alamat'])(
  'an address that may not be opened is told apart from a dead connection: %s',
  url => {
    render(<WebviewBanner title="Promo" url={url} />);
    screen.getByText('Alamat halaman ini tidak dapat dibuka di aplikasi.');
  },
);

test('the terms are asked for where they are missing, and can be asked for again', async () => {
  await backend.control('faults', { path: Endpoints.TNC_HTML, kind: 'drop', times: 2 });
  render(<WebviewTNC />);
  fireEvent.press(await screen.findByRole('button', { name: 'Muat ulang' }));
  await screen.findByText(/Tentang layanan/);
});

test('without a connection they come once there is one', async () => {
  netInfoStore.isOnline = false;
  await backend.control('faults', { path: Endpoints.TNC_HTML, kind: 'drop', times: 2 });
  render(<WebviewTNC />);
  await screen.findByText('Tampil setelah terhubung ke internet');
  // Nothing is pressed here: the change in the store alone must bring the terms.
  act(() => {
    netInfoStore.isOnline = true;
  });
  await screen.findByText(/Tentang layanan/);
});

test('terms that the server refuses are no fault of the line', async () => {
  const value = { responseStatus: 'FAILED', responseMessage: 'Sedang diperbarui' };
  await backend.control('faults', { path: Endpoints.TNC_HTML, kind: 'answer', value });
  render(<WebviewTNC />);
  await screen.findByText('Sedang diperbarui');
  // The fault is used up by the first answer, so this press gets the terms.
  fireEvent.press(screen.getByRole('button', { name: 'Muat ulang' }));
  await screen.findByText(/Tentang layanan/);
});

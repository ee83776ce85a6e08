import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { informationStoreBorrower as texts } from '../../core/stores/informationStoreBorrower';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { TermsModal } from '../entry/TermsModal';
import { WebviewBanner, WebviewTNC } from './pages';

beforeEach(async () => {
  Object.assign(texts, { tncHTML: '', policyHTML: '' });
  netInfoStore.isOnline = true;
});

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
  act(() => {
    netInfoStore.isOnline = true;
  });
  await screen.findByText(/Tentang layanan/);
});

test.each([
  ['that the server does not have', 'answer', { responseStatus: 'SUCCESS', content: '', title: '' }],
  ['that the server refuses', 'answer', { responseStatus: 'FAILED', responseMessage: 'Belum ada' }],
  ['whose address the server does not know', 'status', 404],
])('without a privacy policy %s, the terms stand alone and can be agreed to', async (_case, kind, value) => {
  const agree = jest.fn();
  await backend.control('faults', { path: Endpoints.PRIVACY_HTML, kind, value, times: kind === 'status' ? 2 : 1 });
  render(<TermsModal agree={agree} />);
  await screen.findByText(/Tentang layanan/);
  fireEvent.press(screen.getByRole('button', { name: 'Setuju' }));
  await waitFor(() => expect(agree).toHaveBeenCalledTimes(1));
});

test('terms that the server refuses are no fault of the line', async () => {
  const value = { responseStatus: 'FAILED', responseMessage: 'Sedang diperbarui' };
  await backend.control('faults', { path: Endpoints.TNC_HTML, kind: 'answer', value });
  render(<WebviewTNC />);
  await screen.findByText('Sedang diperbarui');
  fireEvent.press(screen.getByRole('button', { name: 'Muat ulang' }));
  await screen.findByText(/Tentang layanan/);
});

test('nobody agrees to terms that he could not read', async () => {
  const agree = jest.fn();
  const button = () => screen.getByRole('button', { name: 'Setuju' });
  await backend.control('faults', { path: Endpoints.PRIVACY_HTML, kind: 'status', value: 500, times: 2 });
  render(<TermsModal agree={agree} />);
  fireEvent.press(button());
  fireEvent.press(await screen.findByRole('button', { name: 'Muat ulang' }));
  fireEvent.press(button());
  expect(agree).not.toHaveBeenCalled();
  await screen.findByText(/Tentang layanan/);
  fireEvent.press(button());
  await waitFor(() => expect(agree).toHaveBeenCalledTimes(1));
});

/*
 * Counts the requests for page 1 to show that entering and leaving edit mode each bring the newest
 * messages once more.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { Endpoints } from '../../network/endpoints';
import { begin, press, requests } from '../../testApp';
import { Chat } from './Chat';

test('edit mode begins and ends with the newest messages', async () => {
  await begin('03', 11);
  // Set before drawing, as `Chat` asks for messages at its first layout only when online.
  netInfoStore.isOnline = true;
  render(<Chat />);
  await screen.findAllByText('Selamat datang di Kelvora');
  const isAsked = (times: number) =>
    waitFor(async () => {
      const pages = (await requests(Endpoints.CHAT_MESSAGELIST_PAGGING)).map(({ pageNumber }) => pageNumber);
      // Counts from the start of the test, so each step expects one more.
      expect(pages.filter(page => page === 1)).toHaveLength(times);
    });
  await isAsked(1);
  await press('Pilihan');
  fireEvent.press(await screen.findByText('Atur Pesan'));
  await isAsked(2);
  await press('Tutup');
  await isAsked(3);
});

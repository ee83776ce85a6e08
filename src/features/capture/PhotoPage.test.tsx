import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { cleanPhotoStore } from '../../core/cleanPhotoStore';
import { modalStore } from '../../core/stores/modalStore';
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { Endpoints } from '../../network/endpoints';
import { comeToForeground } from '../../platform/device/appState.sim';
import { disk } from '../../platform/files/files.sim';
import { outside } from '../../platform/links/links.sim';
import { gps } from '../../platform/location/location.sim';
import { backend, opened } from '../../testApp';
import type { CameraParams } from './CameraShot';
import { PhotoPage } from './PhotoPage';
import { registrationPhotosUploadStore } from './registrationPhotosUploadStore';

const path = Endpoints.UPLOAD_IMAGE_LAT_LONG;
const next = jest.fn();

const camera = () => opened.mock.lastCall?.[1] as CameraParams | undefined;

beforeEach(async () => {
  await signInToTestBackend('081200000001');
  next.mockClear();
  gps.answers.length = 0;
});

const photosOnDisk = () => [...disk.keys()].filter(name => name.startsWith('photo-'));
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

async function photograph() {
  press(/^(Ambil foto|Foto Ulang): /);
  const shot = { path: 'file:///ktp.jpg', width: 600, height: 800, resolution: 0.75, base64: '', typeData: '' };
  await act(async () => camera()?.cameraAction?.(shot));
}

test('nobody goes on without a photo; what a cut has stopped is sent by one tap', async () => {
  await backend.control('faults', { path, kind: 'drop', times: 2 });
  render(<PhotoPage slot={registrationPhotosUploadStore.ktp} next={next} then="photo_then_personal" />);
  await screen.findByText('Terpotong');
  press('SELANJUTNYA');
  expect(modalStore.confirmationText).toBe('Foto tidak boleh kosong');

  await photograph();
  await screen.findByText(/Tidak perlu memotret lagi/);
  expect(screen.queryByRole('button', { name: 'SELANJUTNYA' })).toBeNull();
  press('Coba lagi');
  await screen.findByText('Setelah ini: periksa data diri Anda');
  press('SELANJUTNYA');
  expect(next).toHaveBeenCalledTimes(1);
});

test('once the server has a photo, the phone keeps it no longer than its page', async () => {
  const { unmount } = render(<PhotoPage slot={registrationPhotosUploadStore.ktp} next={next} />);
  await photograph();
  await screen.findByText('Foto terkirim.', { exact: false });
  const [sent = ''] = photosOnDisk();
  unmount();
  expect(photosOnDisk()).toEqual([]);

  // The app was closed over the page; another photo still waits.
  disk.set(sent, 'sent').set('photo-KTP-1.jpg', 'waits');
  await cleanPhotoStore();
  expect(photosOnDisk()).toEqual(['photo-KTP-1.jpg']);
});

test('a retake that fails leaves a way on with the photo before', async () => {
  onBoardingBorrowerStore.idFotoKtp = 20_001;
  await backend.control('faults', { path, kind: 'drop', times: 2 });
  render(<PhotoPage slot={registrationPhotosUploadStore.ktp} next={next} />);
  await screen.findByRole('button', { name: /^Foto Ulang/ });
  await photograph();
  await screen.findByText('Foto sebelumnya masih tersimpan.');
  press('Pakai foto sebelumnya');
  press('SELANJUTNYA');
  expect(next).toHaveBeenCalledTimes(1);
  expect(onBoardingBorrowerStore.idFotoKtp).toBe(20_001);
});

test('who refused to tell the place is led to the settings, and takes the photo afterwards', async () => {
  gps.answers.push('blocked', 'blocked');
  render(<PhotoPage slot={registrationPhotosUploadStore.ktp} next={next} />);
  await screen.findByText(/Anda perlu mengijinkan akses lokasi/);
  expect(screen.queryByRole('button', { name: /^Ambil foto/ })).toBeNull();
  await act(async () => press('Izinkan lokasi'));
  expect(outside.opened).toEqual(['app-settings:']);
  await act(async () => comeToForeground());
  await photograph();
  await screen.findByText('Foto terkirim.', { exact: false });
});

/*
 * Drives PhotoCamera through its buttons, with a simulated camera and queued answers to the
 * permission question.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { cameraView } from '../../platform/camera/CameraFrame.sim';
import { cameraAnswers } from '../../platform/camera/cameraPermission.sim';
import { PhotoCamera } from './PhotoCamera';
import '../../testApp';

const use = jest.fn();
const back = jest.fn();
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));
const open = async () => {
  render(<PhotoCamera guide="KTP" back={back} use={use} />);
  // Lets the pending permission answer settle, so that the page has left its asking state before a
  // test looks at it.
  await act(async () => {});
};

beforeEach(() => {
  use.mockClear();
  // Emptied in place, because the simulation reads this same array.
  cameraAnswers.length = 0;
});

test('a photo is looked at before it is used, and can be taken anew with the same side', async () => {
  await open();
  await press('Ganti kamera');
  await press('Ambil foto');
  screen.getByText('Apakah semua tulisan terbaca?');
  await press('Foto Ulang');
  // The front camera was chosen before the first photo, so coming back to it shows that the choice
  // outlived the retake.
  screen.getByTestId('camera-front');
  await press('Ambil foto');
  await press('Upload');
  expect(use).toHaveBeenCalledTimes(1);
  expect(use.mock.calls[0][0].width).toBe(600);
});

test('a refused camera asks twice, then offers the settings and the gallery; later granted it opens', async () => {
  // Opening uses up both refusals; the third answer must be left over for the button.
  cameraAnswers.push('denied', 'denied', 'granted');
  await open();
  screen.getByText(/Anda perlu mengijinkan akses kamera/);
  expect(cameraAnswers).toEqual(['granted']);
  await press('Izinkan kamera');
  screen.getByTestId('camera-back');
});

test('where there is no camera a picture of the gallery will do', async () => {
  const { picture } = cameraView;
  // Without a picture the simulated camera fails to open, though it is allowed.
  cameraView.picture = undefined;
  await open();
  screen.getByText(/Kamera tidak dapat dibuka/);
  await press('Pilih dari galeri');
  await press('Upload');
  expect(use).toHaveBeenCalledWith({ uri: 'file:///chosen.jpg', width: 600, height: 450 });
  cameraView.picture = picture;
});

/*
 * Feeds barcodes and faces to the simulated camera and checks that each detector acts once, and
 * where the limits of a face's place lie.
 */
import { act, render, screen } from '@testing-library/react-native';
import { cameraView } from '../../platform/camera/CameraFrame.sim';
import { FaceDetection, faceMatch } from './FaceDetection';
import { QRScanner } from './QRScanner';

const face = { height: 300, width: 200, x: 80, y: 50 };

test('only the first barcode is handed over', () => {
  const action = jest.fn();
  render(<QRScanner action={action} />);
  for (const data of ['first', 'second']) cameraView.readBarcode?.({ type: 'qr', data });
  expect(action.mock.calls).toEqual([[{ type: 'qr', data: 'first' }]]);
});

// Measures are rounded first: 239.5 becomes 240 and fits, 239.4 becomes 239 and doesn't.
test.each([
  [{}, true],
  [{ height: 239.5, width: 254.4, x: 94, y: 37 }, true],
  [{ height: 239.4 }, false],
  [{ width: 255 }, false],
  [{ x: 63 }, false],
  [{ y: 72 }, false],
])('a face stands in its place: %o, %s', (change, stands) => {
  expect(faceMatch({ ...face, ...change })).toBe(stands);
});

test('one picture is taken as soon as the last face stands in its place', async () => {
  const onDetected = jest.fn();
  render(<FaceDetection onDetected={onDetected} />);
  const find = cameraView.findFaces;
  // The last face counts, and its x of 0 is below 64.
  await act(async () => find?.([face, { ...face, x: 0 }]));
  expect(onDetected).not.toHaveBeenCalled();
  await act(async () => {
    find?.([face]);
    // No face leaves the match standing, but the picture under way keeps a second from being
    // taken.
    find?.([]);
  });
  expect(onDetected).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('camera-front')).toBeNull();
});

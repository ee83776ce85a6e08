/*
 * Renders Camera inside a hand-made route whose `openings` can be raised, which stands for another
 * page opening the same screen. A picture taken under the first opening must be gone under the
 * second.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Camera } from './Camera';

/**
 * The async act also lets the promises settle that the press sets off.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

const opened = (openings: number, title: string, cameraAction: () => void) => (
  <NavigationRouteContext.Provider value={{ key: 'camera', name: 'Camera', params: { openings } }}>
    <Camera title={title} cameraAction={cameraAction} action={() => {}} />
  </NavigationRouteContext.Provider>
);

test('a picture that was left in the camera is not handed to the next page that opens it', async () => {
  const payslip = jest.fn();
  const { rerender } = render(opened(1, 'Foto KTP', () => {}));
  await act(async () => {});
  await press('Ambil foto');
  screen.getByRole('button', { name: 'Upload' });

  // The rerender keeps the tree mounted, so it is the step of `openings` from 1 to 2 that has to
  // clear the picture.
  rerender(opened(2, 'Slip Gaji', payslip));
  await act(async () => {});
  expect(screen.queryByRole('button', { name: 'Upload' })).toBeNull();
  await press('Ambil foto');
  await press('Upload');
  expect(payslip).toHaveBeenCalledTimes(1);
});

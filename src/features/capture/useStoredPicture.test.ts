/*
 * Shows that a picture on screen gets a new address when its photo is replaced but its id is not.
 * The upload sets lastStored to a new object each time, so the hook is notified even though the id
 * in it is equal.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { begin } from '../../testApp';
import { employment } from '../registration';
import { photoOf } from './Photo';
import { registrationPhotosUploadStore } from './registrationPhotosUploadStore';
import { useStoredPicture } from './useStoredPicture';

test('a stored picture is asked for anew once another took its place under the same id', async () => {
  await begin('13', 11);
  await employment.load();
  const id = dformDataEmployeeStore.employeeCardId;
  const { result } = renderHook(() => useStoredPicture(id));
  // The first address must have arrived, or its late arrival would count as the change.
  await waitFor(() => expect(result.current).not.toBe(''));
  const before = result.current;

  const photo = photoOf(registrationPhotosUploadStore.employeeCard);
  await photo.take({ uri: 'file:///card.jpg', width: 600, height: 400 });
  await act(() => photo.send());
  // With an unchanged id the hook's effect doesn't run again, so the new address can only come
  // from lastStored.
  expect(dformDataEmployeeStore.employeeCardId).toBe(id);
  await waitFor(() => expect(result.current).not.toBe(before), { timeout: 1000 });
});

import { waitFor } from '@testing-library/react-native';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { answer, begin } from '../../testApp';
import { photoOf } from './Photo';
import { photoArrives } from './PhotoStatus';
import { registrationPhotosUploadStore } from './registrationPhotosUploadStore';

test('which photo counts is asked and answered only in front of the PIN lock', async () => {
  await begin('13', 11);
  const slot = registrationPhotosUploadStore.employeeCard;
  dformDataEmployeeStore.employeeCardId = 20_001;
  const photo = photoOf(slot);
  await photo.take({ uri: 'file:///card.jpg', width: 600, height: 400 });
  await answer(Endpoints.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'FAILED', responseMessage: 'Terlalu gelap' });
  const arriving = photoArrives(slot);
  locked();
  await waitFor(() => expect(photo.state).toBe('failed'));
  await new Promise(resolve => setImmediate(resolve));
  expect(shownDialogs()).toEqual([]);

  pinAccepted();
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  locked();
  await pressDialogButton('Pakai foto sebelumnya');
  expect([await arriving, photo.state]).toEqual([false, 'failed']);
});

/*
 * Sends photos through a simulated app in which the network answers, the PIN lock and the dialogs
 * are set by hand. The first test follows a photo that fails to replace an earlier one, with the
 * lock closing both before the question and while it stands open. The second begins another
 * product while a save still waits for its photo.
 */
import { waitFor } from '@testing-library/react-native';
import { beginProduct } from '../../core/productInProgress';
import { dformDataEmployeeStore } from '../../core/stores/dformDataEmployeeStore';
import { locked, pinAccepted } from '../../core/stores/statusUserStore';
import { none } from '../../network/answer';
import { Endpoints } from '../../network/endpoints';
import { pressDialogButton, shownDialogs } from '../../platform/dialogs/nativeDialog.sim';
import { answer, begin, requests } from '../../testApp';
import { business } from '../registration';
import { photoOf } from './Photo';
import { photoArrives } from './PhotoStatus';
import { registrationPhotosUploadStore } from './registrationPhotosUploadStore';

test('which photo counts is asked and answered only in front of the PIN lock', async () => {
  await begin('13', 11);
  const slot = registrationPhotosUploadStore.employeeCard;
  // An id already in the field makes this photo a replacement, so its failure ends in a question
  // with two buttons and not in a plain message.
  dformDataEmployeeStore.employeeCardId = 20_001;
  const photo = photoOf(slot);
  await photo.take({ uri: 'file:///card.jpg', width: 600, height: 400 });
  await answer(Endpoints.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'FAILED', responseMessage: 'Terlalu gelap' });
  const arriving = photoArrives(slot);
  locked();
  await waitFor(() => expect(photo.state).toBe('failed'));
  // Lets promises that are already settled run on, so that an empty list of dialogs means the
  // question is held back and not merely late.
  await new Promise(resolve => setImmediate(resolve));
  expect(shownDialogs()).toEqual([]);

  pinAccepted();
  await waitFor(() => expect(shownDialogs()).toHaveLength(1));
  // The dialog stays open over the lock. Its answer then counts as no, and the photo remains
  // 'failed' because forget() isn't reached.
  locked();
  await pressDialogButton('Pakai foto sebelumnya');
  expect([await arriving, photo.state]).toEqual([false, 'failed']);
});

test('what waits for its photo is saved for no other product that was begun meanwhile', async () => {
  await begin('13', 12);
  await business.load();
  await photoOf(registrationPhotosUploadStore.business).take({ uri: 'file:///shop.jpg', width: 600, height: 400 });
  // Not awaited, so that the product changes while the save is still under way.
  const saving = business.save();
  beginProduct({ codeName: 'KASVIRO_FORM', id: 11 });
  expect(await saving).toEqual(none('withheld'));
  expect(await requests(Endpoints.BORROWER_SAVE_DATA_USAHA)).toEqual([]);
});

import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { registrationPhotosUploadStore as store } from '../../core/stores/registrationPhotosUploadStore';
import { cardArea } from './cutCard';
import { setUpPhoto } from './photoSteps';

test('a picture stays with the photo that it was taken for', () => {
  onBoardingBorrowerStore.idFotoKtp = 20_007;
  setUpPhoto('DATA_PERSONAL');
  expect(store).toMatchObject({ photoId: 20_007, photoName: 'DATA_KTP', TypeCamera: 'back', header: 'Foto E-KTP' });
  store.base64image = 'the card';
  setUpPhoto('DATA_PERSONAL');
  expect(store.base64image).toBe('the card');
  setUpPhoto('DATA_EMPLOYMENT');
  expect(store.base64image).toBe(false);
  store.base64image = 'the employee card';
  setUpPhoto('SIGNUP_BORROWER_PHOTOS');
  expect(store).toMatchObject({ base64image: false, photoId: '', TypeCamera: 'front', isFullScreen: true });
});

test('the card is cut out of a picture of any size, never beyond its edge', () => {
  const upright = { width: 1400, height: 1867 };
  expect(cardArea(upright, 'android')).toEqual({ x: 233, y: 622, width: 933, height: 700 });
  expect(cardArea(upright, 'ios')).toEqual({ x: 70, y: 622, width: 1280, height: 1024 });
  expect(cardArea({ width: 1280, height: 720 }, 'android')).toEqual({ x: 213, y: 240, width: 933, height: 480 });
});

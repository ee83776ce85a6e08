/*
 * Checks two things about card photos: that the shared store is set up anew when the screen opens
 * for another photo, and that the guide on the screen is translated into the right pixels of the
 * picture.
 */
import { onBoardingBorrowerStore } from '../../core/stores/onBoardingBorrowerStore';
import { registrationPhotosUploadStore as store } from '../../core/stores/registrationPhotosUploadStore';
import { cardArea } from './cutCard';
import { setUpPhoto } from './photoSteps';

test('a picture stays with the photo that it was taken for', () => {
  onBoardingBorrowerStore.idFotoKtp = 20_007;
  setUpPhoto('DATA_PERSONAL');
  expect(store).toMatchObject({ photoId: 20_007, photoName: 'DATA_KTP', TypeCamera: 'back', header: 'Foto E-KTP' });
  store.base64image = 'the card';
  // Opening the same photo again keeps the picture already taken; the change to another photo
  // below drops it, so that a card can't be filed as something else.
  setUpPhoto('DATA_PERSONAL');
  expect(store.base64image).toBe('the card');
  setUpPhoto('DATA_EMPLOYMENT');
  expect(store.base64image).toBe(false);
  store.base64image = 'the employee card';
  setUpPhoto('SIGNUP_BORROWER_PHOTOS');
  expect(store).toMatchObject({ base64image: false, photoId: '', TypeCamera: 'front', isFullScreen: true });
});

// The photo fills the screen and what overhangs is hidden. In the first case one screen point is 5
// pixels (4000 / 800), so 360 points show 1800 of 3000 pixels and 600 are hidden on either side.
// The card takes 8/9 of what is seen, 1600, with 100 left at each edge: x is 600 + 100 = 700.
test.each([
  // A phone's photo is wider than its screen: what stood beside the screen counts too.
  [
    { width: 3000, height: 4000 },
    { width: 360, height: 800 },
    { x: 700, y: 1580, width: 1600, height: 1010 },
  ],
  [
    { width: 1280, height: 720 },
    { width: 360, height: 640 },
    { x: 460, y: 266, width: 360, height: 227 },
  ],
  [
    { width: 720, height: 1280 },
    { width: 800, height: 640 },
    { x: 40, y: 472, width: 640, height: 404 },
  ],
])('the card is what stood in the guide: a photo of %o on a screen of %o', (photo, screen, area) => {
  expect(cardArea(photo, screen)).toEqual(area);
});

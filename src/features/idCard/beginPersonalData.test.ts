/*
 * Runs beginPersonalData against different leftovers on the phone and in the section, and checks
 * which screen opens. Each row names an account, a step that prepares the state and the screen
 * expected. The whole list of moves is compared, so a second navigation would fail too.
 */
import { keep } from '../../core/storage';
import { emptyKtpRecord } from '../../core/stores/emptyKtpRecord';
import { Endpoints } from '../../network/endpoints';
import { personal } from '../../screens/trader/registration';
import { answer, begin, moves } from '../../testApp';
import { photoOf } from '../capture/Photo';
import { registrationPhotosUploadStore } from '../capture/registrationPhotosUploadStore';
import { beginPersonalData } from './beginPersonalData';

const [NEW, COMPLETE] = ['01', '13'];

test.each([
  ['nothing is there', NEW, () => {}, 'BORROWER_DATA_PERSONAL_KTP_OCR'],
  ['another product has left a photo', NEW, () => keep('DATA_PERSONAL', 20_001), 'BORROWER_DATA_PERSONAL_KTP_OCR'],
  [
    'the values were saved in the review',
    NEW,
    async () => {
      await personal.load();
      // The photo's number is only taken over here, not stored: isStored has to stay false, or the
      // plain photo page would open instead of the review.
      personal.take({ ...emptyKtpRecord(), idFotoKtp: 20_001 });
    },
    'BORROWER_DATA_PERSONAL_KTP_OCR',
  ],
  [
    'the photo of a card that nobody could read was refused',
    NEW,
    async () => {
      await answer(Endpoints.UPLOAD_IMAGE_LAT_LONG, { responseStatus: 'FAILED', responseMessage: 'Terlalu gelap' });
      // No number is typed in this case, so hasPlainPhoto has only the photo's address to go by.
      await photoOf(registrationPhotosUploadStore.ktp).take({ uri: 'file:///card.jpg', width: 600, height: 400 });
      await photoOf(registrationPhotosUploadStore.ktp).send();
    },
    'REGISTRATION_PHOTOS_UPLOAD',
  ],
  [
    'such a photo was sent, and the form begun',
    NEW,
    async () => {
      await keep('DATA_PERSONAL', 20_001);
      await personal.load();
      // The typed number makes the difference: with the same 20001 kept but nothing typed, the
      // second case goes to the card's reader.
      personal.edited.set('ktp', '3273024503900002');
    },
    'REGISTRATION_PHOTOS_UPLOAD',
  ],
  ['the server has a photo of its own', COMPLETE, () => {}, 'REGISTRATION_PHOTOS_UPLOAD'],
])('when %s, the personal data begin where the borrower can go on', async (_, account, before, screen) => {
  await begin(account, 12);
  await before();
  await beginPersonalData(personal, 'PREPAID_RESELLER_FORM');
  expect(moves()).toEqual([screen]);
});

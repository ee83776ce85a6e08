import { keep } from '../../core/storage';
import { emptyKtpRecord } from '../../core/stores/emptyKtpRecord';
import { personal } from '../../screens/trader/registration';
import { begin, moves } from '../../testApp';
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
      personal.take({ ...emptyKtpRecord(), idFotoKtp: 20_001 });
    },
    'BORROWER_DATA_PERSONAL_KTP_OCR',
  ],
  ['the server has a photo of its own', COMPLETE, () => {}, 'REGISTRATION_PHOTOS_UPLOAD'],
])('when %s, the personal data begin where the borrower can go on', async (_, account, before, screen) => {
  await begin(account, 12);
  await before();
  await beginPersonalData(personal, 'PREPAID_RESELLER_FORM');
  expect(moves()).toEqual([screen]);
});

import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { keep } from '../../core/storage';
import { emptyKtpRecord } from '../../core/stores/emptyKtpRecord';
import { moves } from '../../testApp';
import type { Section } from '../registration';
import { beginPersonalData } from './beginPersonalData';

test.each([
  ['nothing is there', '', 'BORROWER_DATA_PERSONAL_KTP_OCR'],
  ['the values were saved in the review', 20_001, 'BORROWER_DATA_PERSONAL_KTP_OCR'],
  ['the server has a photo of its own', 7, 'REGISTRATION_PHOTOS_UPLOAD'],
])('when %s, the personal data begin where the borrower can go on', async (_, idFotoKtp, screen) => {
  await signInToTestBackend('081200000001');
  await keep('OCRidFotoKtp', 20_001);
  const section = { draft: { ...emptyKtpRecord(), idFotoKtp }, load: async () => true, take: () => {} };
  await beginPersonalData(section as unknown as Section<ReturnType<typeof emptyKtpRecord>>, 'PREPAID_RESELLER_FORM');
  expect(moves()).toEqual([screen]);
});

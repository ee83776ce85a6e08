import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { testBackend } from '../../../backend/startTestBackend';
import { NavigationService } from '../../core/navigation/navigationService';
import { keep } from '../../core/storage';
import { emptyKtpRecord } from '../../core/stores/emptyKtpRecord';
import type { Section } from '../registration';
import { beginPersonalData } from './beginPersonalData';

testBackend();
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

test.each([
  ['nothing is there', '', 'KTPOCRRegistration'],
  ['the values were saved in the review', 20_001, 'KTPOCRRegistration'],
  ['the server has a photo of its own', 7, 'registrationPhotosUpload'],
])('when %s, the personal data begin where the borrower can go on', async (_, idFotoKtp, screen) => {
  await signInToTestBackend('081200000001');
  await keep('OCRidFotoKtp', 20_001);
  const section = { draft: { ...emptyKtpRecord(), idFotoKtp }, load: async () => true, take: () => {} };
  await beginPersonalData(section as unknown as Section<ReturnType<typeof emptyKtpRecord>>, 'PREPAID_RESELLER_FORM');
  expect(navigate.mock.lastCall?.[0]).toBe(screen);
});

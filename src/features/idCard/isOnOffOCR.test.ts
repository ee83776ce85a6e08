import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { testBackend } from '../../../backend/startTestBackend';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints } from '../../network/endpoints';
import { isOnOffOCR } from './isOnOffOCR';

const backend = testBackend();

test('the server decides in one question; only a plain yes lets a card be read', async () => {
  await signInToTestBackend('081200000001');
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBe(true);
  expect(await isOnOffOCR('OMBREVIX_FORM')).toBe(false);
  const answer = (value: object) => backend.control('faults', { path: Endpoints.ON_OFF_OCR, kind: 'answer', value });
  await answer({ responseStatus: 'SUCCESS', isaccocrsetup: 'true' });
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBe(false);
  await answer({ responseStatus: 'FAILED', responseMessage: 'Coba nanti' });
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBeUndefined();
  expect(modalStore.confirmationText).toBe('Coba nanti');
});

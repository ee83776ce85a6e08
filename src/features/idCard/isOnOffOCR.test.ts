/*
 * Checks the three results of isOnOffOCR, true, false and undefined, with faults set on the test
 * backend that replace its next answers for this endpoint.
 */
import { signInToTestBackend } from '../../../backend/signInToTestBackend';
import { modalStore } from '../../core/stores/modalStore';
import { Endpoints } from '../../network/endpoints';
import { backend } from '../../testApp';
import { isOnOffOCR } from './isOnOffOCR';

test('the server decides; only a plain yes lets a card be read, and a refused question is asked once more', async () => {
  await signInToTestBackend('081200000001');
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBe(true);
  expect(await isOnOffOCR('OMBREVIX_FORM')).toBe(false);
  const answer = (value: object, times = 1) =>
    backend.control('faults', { path: Endpoints.ON_OFF_OCR, times, kind: 'answer', value });
  // The text 'true' isn't the boolean, and the strict comparison turns it into a no.
  await answer({ responseStatus: 'SUCCESS', isaccocrsetup: 'true' });
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBe(false);
  const refusal = { responseStatus: 'FAILED', responseMessage: 'Coba nanti' };
  // One refusal is used up by the first question. The second gets the backend's own yes, and the
  // refusal's message never reaches the borrower.
  await answer(refusal);
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBe(true);
  expect(modalStore.confirmationText).not.toBe('Coba nanti');
  await answer(refusal, 2);
  expect(await isOnOffOCR('PREPAID_RESELLER_FORM')).toBeUndefined();
  expect(modalStore.confirmationText).toBe('Coba nanti');
});

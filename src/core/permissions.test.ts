/*
 * Feeds scripted answers to the simulated camera and location prompts, then checks the result and
 * how many answers were used up. That number shows where `askTwice` stopped: at the first answer
 * other than "denied", or after two.
 */
import type { Permission } from '../platform/abilities';
import { cameraAnswers } from '../platform/camera/cameraPermission.sim';
import { gps } from '../platform/location/location.sim';
import { PermissionCamera, PermissionCameraLocationExt } from './permissions';
import { modalStore } from './stores/modalStore';

const asked = (answers: Permission[], left: Permission[]) => answers.length - left.length;

// In the third row two refusals use up both tries: three answers less the one left make 2
// questions, and the "granted" is never reached.
test.each<[Permission[], boolean, number]>([
  [['granted'], true, 1],
  [['denied', 'granted'], true, 2],
  [['denied', 'denied', 'granted'], false, 2],
  [['denied', 'blocked', 'granted'], false, 2],
  [['blocked', 'granted'], false, 1],
])('a person who answers %p lets us use the camera: %p, after %p questions', async (answers, allowed, questions) => {
  // A refused row leaves its alert open, which would spoil the check of the next row.
  modalStore.confirmationModal = false;
  // An imported name can't be assigned to, so the array is refilled in place.
  cameraAnswers.splice(0, cameraAnswers.length, ...answers);
  expect(await PermissionCamera()).toBe(allowed);
  expect(asked(answers, cameraAnswers)).toBe(questions);
  expect(modalStore.confirmationModal).toBe(!allowed);
  if (!allowed) expect(modalStore.confirmationText).toContain('pengaturan');
});

test('with the camera allowed and the place refused for good, nothing more is asked', async () => {
  cameraAnswers.splice(0, cameraAnswers.length, 'granted');
  gps.answers = ['blocked', 'granted'];
  expect(await PermissionCameraLocationExt()).toBe(false);
  expect(gps.answers).toEqual(['granted']);
});

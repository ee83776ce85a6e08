import { isSuccess } from '../../network/answer';
import { postAPI_FACE } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asNumber, asRecord } from '../../network/readAnswer';
import { timeLimits } from '../../network/timeLimits';

/** `noAnswer` has already been told to the borrower. */
type Liveness = { kind: 'alive' | 'notAlive' | 'noAnswer' } | { kind: 'refused'; message: string };

/** Asks the face server whether a selfie shows a living person. */
export async function checkAlive(photo: string): Promise<Liveness> {
  const answer = await postAPI_FACE(Endpoints.FACE_IS_ALIVE, { fields: { photo }, timeLimit: timeLimits.upload });
  if (answer.kind === 'none') return { kind: 'noAnswer' };
  if (!isSuccess(answer)) return { kind: 'refused', message: answer.message };
  return { kind: asNumber(asRecord(answer.callback.responseAlive).result) === 1 ? 'alive' : 'notAlive' };
}

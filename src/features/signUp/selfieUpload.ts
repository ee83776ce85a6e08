import { createPersonalStore } from '../../core/createStore';
import { borrowerStore } from '../../core/stores/borrowerStore';
import { registrationPhotosUploadStore } from '../../core/stores/registrationPhotosUploadStore';
import { type Answer, isSuccess } from '../../network/answer';
import { Endpoints } from '../../network/endpoints';
import { asNumber, asText } from '../../network/readAnswer';
import { uploadPhoto } from '../../network/uploadPhoto';

/** How far the newest selfie has got. */
export const selfieUpload = createPersonalStore(() => ({
  picture: '',
  state: 'none' as 'none' | 'sending' | 'sent' | 'failed',
  /** Sent so far, from 0 to 1. */
  share: 0,
}));

let running: Promise<Answer | undefined> | undefined;

/** Sends the selfie, once for each picture: who asks again gets the upload that runs, or nothing when it is done. */
export function uploadSelfie(): Promise<Answer | undefined> {
  const picture = registrationPhotosUploadStore.base64image || '';
  const isKnown = selfieUpload.picture === picture;
  if (!picture || (isKnown && selfieUpload.state === 'sent')) return Promise.resolve(undefined);
  if (!isKnown || selfieUpload.state !== 'sending' || !running) running = send(picture);
  return running;
}

async function send(picture: string): Promise<Answer | undefined> {
  Object.assign(selfieUpload, { picture, state: 'sending', share: 0 });
  const isNewest = () => selfieUpload.picture === picture;
  const fields = {
    uploadFileId: borrowerStore.imageIdUpload,
    fileName: `IMG_PROFILE_PICT_${new Date()}.jpg`,
    contentType: 'image/jpg',
    photo: picture,
  };
  const answer = await uploadPhoto(Endpoints.UPLOAD_IMAGE_TO_ID, fields, share => {
    if (isNewest()) selfieUpload.share = share;
  });
  // Another selfie was taken meanwhile; its own upload counts.
  if (!isNewest()) return undefined;
  const id = answer.kind === 'answer' ? answer.callback.uploadFileImageId : undefined;
  const isStored = isSuccess(answer) && asText(id) !== '';
  if (isStored) borrowerStore.imageIdUpload = asNumber(id) ?? asText(id);
  selfieUpload.state = isStored ? 'sent' : 'failed';
  return answer;
}

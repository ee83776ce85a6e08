import type { Answer } from './answer';
import { postAPI } from './clients';
import type { Endpoint } from './endpoints';
import { timeLimits } from './timeLimits';

/** Sends a photo or document as base64 text; a success carries its id in `callback.uploadFileImageId`. */
export const uploadPhoto = (
  endpoint: Endpoint,
  fields: Record<string, unknown>,
  onProgress: (share: number) => void,
): Promise<Answer> => postAPI(endpoint, { fields, onProgress, timeLimit: timeLimits.upload });

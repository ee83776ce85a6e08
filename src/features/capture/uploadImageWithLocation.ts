import { observable, runInAction } from 'mobx';
import type { ServerId } from '../../core/received';
import { type Answer, isSuccess } from '../../network/answer';
import { postAPIBackground } from '../../network/clients';
import { Endpoints } from '../../network/endpoints';
import { asId, recordOf } from '../../network/readAnswer';
import { timeLimits } from '../../network/timeLimits';
import type { Position } from '../../platform/abilities';
import { ForcedPermission } from './ForcedPermission';

/** A photo or document for the server. */
interface Paper {
  /** Begins the file's name; what follows is the time. */
  name: string;
  contentType: 'image/png' | 'image/jpg' | 'application/pdf';
  /** As base64 text; read only when it is sent, as it takes much memory. */
  read(): Promise<string>;
  /** The stored file whose place it takes; undefined isn't sent. */
  replaces: ServerId | undefined;
  withoutPlace?: boolean;
}

/** Why a paper isn't at the server. */
export type Trouble = { kind: 'placeRefused' | 'placeUnknown' | 'cut' } | { kind: 'refused'; message: string };

/** How far something has got on its way to the server. */
export interface Progress {
  /** `taken`: not sent yet. `failed`: see `trouble`. */
  state: 'none' | 'taken' | 'sending' | 'sent' | 'failed';
  trouble?: Trouble;
  /** Sent so far, from 0 to 1. */
  share: number;
}

/** What the server gets; who sends it is added on the way. */
type PhotoUploadRequest = Partial<Position> & {
  /** The stored file whose place it takes. */
  uploadFileId?: ServerId;
  fileName: string;
  contentType: Paper['contentType'];
  /** As base64 text. */
  photo: string;
};

/** What was stored, and what was said about it. */
export interface Stored extends Omit<PhotoUploadRequest, 'uploadFileId'> {
  kind: 'stored';
  id: ServerId;
}

/** What the server has stored last, maybe under the id of the one whose place it took. */
export const lastStored = observable.box<{ id: ServerId }>(undefined, { deep: false });

/** Why an answer isn't a success; nothing when it is one. */
export function troubleOf(answer: Answer): Trouble | undefined {
  if (isSuccess(answer)) return undefined;
  return answer.kind === 'none' ? { kind: 'cut' } : { kind: 'refused', message: answer.message };
}

/** 0 and an empty id mean that nothing was stored. */
const readStored = recordOf({ uploadFileImageId: id => asId(id) || undefined });

/** The one way of photos and documents to the server. Tells the borrower nothing: that belongs beside the photo. */
export async function uploadImageWithLocation(
  paper: Paper,
  onProgress: (share: number) => void,
): Promise<Stored | Trouble> {
  const fileName = `${paper.name}${new Date()}.jpg`;
  const place = paper.withoutPlace ? undefined : await ForcedPermission();
  if (place === 'refused') return { kind: 'placeRefused' };
  if (place === 'unknown') return { kind: 'placeUnknown' };
  const { contentType, replaces } = paper;
  const photo = await paper.read();
  const fields: PhotoUploadRequest = { uploadFileId: replaces, fileName, contentType, ...place, photo };
  const answer = await postAPIBackground(
    paper.withoutPlace ? Endpoints.UPLOAD_IMAGE_TO_ID : Endpoints.UPLOAD_IMAGE_LAT_LONG,
    { fields, reads: readStored, onProgress, timeLimit: timeLimits.upload },
  );
  if (!isSuccess(answer)) return troubleOf(answer) ?? { kind: 'cut' };
  const id = answer.value.uploadFileImageId;
  runInAction(() => lastStored.set({ id }));
  return { kind: 'stored', id, photo, fileName, contentType, ...place };
}

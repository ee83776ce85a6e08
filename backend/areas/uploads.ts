/*
 * Takes photos sent as base64 text, tells their kind by the first bytes and stores them for an
 * account. `read` decodes and sorts, `store` finds the owner and keeps the file, and the face
 * check uses `read` alone and stores nothing. A photo of no known kind ends in a refusal or a
 * failed status, not in an exception.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asNumber, asText } from '../../src/network/readAnswer';
import type { Area, Call, Handler } from '../area';
import { storeFile } from '../pictures';
import { bareReply, plainReply, type Reply, refusal } from '../reply';

/** How the files begin that we take: JPEG, PNG, PDF. */
const kinds = [
  { type: 'image/jpeg', start: 'ffd8ff' },
  { type: 'image/png', start: '89504e47' },
  { type: 'application/pdf', start: '25504446' },
];

const read = (photo: unknown) => {
  const bytes = Buffer.from(asText(photo), 'base64');
  // Two hex digits stand for one byte, so the 6 digits of "ffd8ff" are compared with the first 3
  // bytes. An empty photo matches no kind.
  const kind = kinds.find(({ start }) => bytes.subarray(0, start.length / 2).toString('hex') === start);
  return kind && { type: kind.type, bytes };
};

/** Uploads come without a session header; they name the account. */
const store = ({ request, account, world }: Call, named: boolean): Reply => {
  const file = read(request.photo);
  if (!file) return refusal('Gambar tidak dapat dibaca. Mohon ambil gambar ulang.');
  // The session's account wins over the name in the request. Without `named`, a missing owner is
  // let through.
  const owner = account?.telephone ?? (named ? world.accountOf(request.username)?.telephone : undefined);
  if (named && !owner) return refusal('Akun tidak dikenal.');
  return plainReply({ uploadFileImageId: storeFile(world, { ...file, owner }, request.uploadFileId).id });
};

const storeWithPlace: Handler = call => {
  const place = [call.request.latitude, call.request.longitude].map(asNumber);
  return place.includes(undefined) ? refusal('Lokasi Anda tidak terbaca.') : store(call, true);
};

export const uploads: Area = {
  [E.FACE_IS_ALIVE]: ({ body }) => {
    const file = read(body.photo);
    return file
      ? bareReply({ status: 'SUCCESS', responseAlive: { result: 1 } })
      : bareReply({ status: 'FAILED', callback: { responseMessage: 'Gambar tidak dapat dibaca.' } });
  },
  [E.UPLOAD_IMAGE_TO_ID]: call => store(call, false),
  [E.UPLOAD_IMAGE_LAT_LONG]: storeWithPlace,
};

import { onForget } from '../../core/personalData';
import type { ServerId } from '../../core/received';
import { keep, read } from '../../core/storage';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { asId, asRecord } from '../../network/readAnswer';

/** By the id of each photo that was replaced, that of the newest. Ids come as numbers and as texts: a name is a text. */
type Newest = Record<string, unknown>;

let kept: Promise<Newest> | undefined;
onForget(() => {
  kept = undefined;
});

function load(): Promise<Newest> {
  kept ??= read('newestPhotos').then(asRecord);
  return kept;
}

/** Remembers that a photo took the place of another, which its section may name until it is saved again. */
export async function rememberNewest(id: ServerId, replaced: ServerId | undefined): Promise<void> {
  if (!hasPhotoId(replaced)) return;
  const loading = load();
  const newest = await loading;
  // Somebody has signed out meanwhile.
  if (loading !== kept) return;
  const old = String(replaced);
  for (const [name, last] of Object.entries(newest)) if (String(last) === old) newest[name] = id;
  newest[old] = id;
  // A server may use an id again, also the very same.
  delete newest[String(id)];
  await keep('newestPhotos', newest);
}

/** Gives what finds the photo that took the place of another: the same one, if none did. */
export async function newestPhotos(): Promise<(id: ServerId) => ServerId> {
  const newest = await load();
  return id => asId(newest[String(id)]) ?? id;
}

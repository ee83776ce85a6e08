import { files } from '../platform/files/files';

/** Ends the names of photos that the server has. */
export const SENT_PHOTO = '.sent.jpg';

/** Removes the photos that the server has: they were only kept to be shown. Those that wait to be sent stay. */
export async function cleanPhotoStore(): Promise<void> {
  const sent = (await files.list()).filter(name => name.startsWith('photo-') && name.endsWith(SENT_PHOTO));
  await Promise.allSettled(sent.map(files.remove));
}

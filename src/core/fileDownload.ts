import { files } from '../platform/files/files';

export const pictureName = (name: string) => `${name}.jpg`;

/** Saves a picture in place of the older one of that name, and gives its address. Pictures are the only kind. */
export const downloadInBackground = (url: string, _kind: 'IMAGE', name: string): Promise<string> =>
  files.download(url, pictureName(name));

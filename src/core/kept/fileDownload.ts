import { files } from '../../platform/files/files';
import { pictureName } from '../fileDownload';

/** The address of a saved picture, or false. */
export const cekFile = async (name: string): Promise<string | false> =>
  (await files.exists(pictureName(name))) && files.address(pictureName(name));

/** What a file from this address is called on the phone. With a mark of its own, it can't replace one of the app's. */
export const GetLocalPath = (url: string): string => `download-${url.split('/').at(-1)}`;

const types: Record<string, string> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
};

/** Saves a file and shows it in the system's viewer for its type. */
export async function DownloadAndOpenFile(
  address: string,
  onStart?: () => void,
  onProgress?: (share: number) => void,
): Promise<void> {
  const name = GetLocalPath(address);
  const ending = name.replace(/\?.*/, '').split('.').at(-1)?.toLowerCase() ?? '';
  onStart?.();
  await files.download(address, name, onProgress);
  await files.open(name, types[ending] ?? '*/*');
}

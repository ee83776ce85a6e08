/*
 * Runs downloads against a simulated network and disk: `downloads` holds what an address delivers,
 * `disk` what has been saved under a name.
 */
import { disk, downloads, openedFiles } from '../platform/files/files.sim';
import { downloadInBackground } from './fileDownload';
import { cekFile, DownloadAndOpenFile } from './kept/fileDownload';

const PICTURE = 'https://contoh.id/a/b.png';

test('a picture is found once it has been saved, and the next of its name takes its place', async () => {
  expect(await cekFile('icon')).toBe(false);
  downloads.set(PICTURE, 'first');
  const address = await downloadInBackground(PICTURE, 'IMAGE', 'icon');
  expect(await cekFile('icon')).toBe(address);
  downloads.set(PICTURE, 'second');
  await downloadInBackground(PICTURE, 'IMAGE', 'icon');
  // One entry is left, as the name and not the address decides the place.
  expect([...disk]).toEqual([['icon.jpg', 'second']]);
});

test('a file that is to be opened is saved first, beside the files of the app', async () => {
  const PDF = 'https://contoh.id/kontrak.pdf';
  const events: unknown[] = [];
  // Same name as the download, to prove that opening a contract doesn't overwrite it.
  disk.set('kontrak.pdf', 'of the app');
  downloads.set(PDF, 'contract');
  await DownloadAndOpenFile(
    PDF,
    () => events.push('start'),
    share => events.push(share),
  );
  expect(events).toEqual(['start', 1]);
  // Looks up contents by the opened name, which has to differ from "kontrak.pdf".
  expect(openedFiles.map(name => disk.get(name))).toEqual(['contract']);
  expect(disk.get('kontrak.pdf')).toBe('of the app');
  await expect(DownloadAndOpenFile('https://contoh.id/nothing.pdf')).rejects.toThrow();
});

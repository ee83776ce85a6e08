import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { lateTexts } from './lateTexts';

/** Statuses of the server, which are named like two of the texts. */
const STATUSES = ['SUCCESS', 'FAILED'];

/** All files that come with the start: what the entry imports or requires, and what these do. */
function startFiles(path: string, found = new Map<string, string>()) {
  const file = ['.ts', '.tsx', '/index.ts'].map(ending => path + ending).find(existsSync);
  if (!file || found.has(file)) return found;
  const code = readFileSync(file, 'utf8');
  found.set(file, code);
  const imported = code.matchAll(/^(?:import|export)(?! type)[^;]* from '(\..+?)';/gm);
  const required = code.matchAll(/\brequire\('(\..+?)'\)/g);
  for (const [, from = ''] of [...imported, ...required]) startFiles(join(dirname(file), from), found);
  return found;
}

test('the start says nothing whose text comes later', () => {
  const files = startFiles(join(__dirname, '../../index'));
  expect(files.size).toBeGreaterThan(100);
  const early = [...files].flatMap(([file, code]) =>
    [...code.matchAll(/'(\w+)'/g)]
      .map(([, word = '']) => word)
      .filter(word => word in lateTexts && !STATUSES.includes(word))
      .map(word => `${word} in ${file}: move it to texts/app.ts`),
  );
  expect(early).toEqual([]);
});

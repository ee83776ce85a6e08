/*
 * Compares the picture folder with the source text of the two registries and with what Images
 * holds, so that a picture without a name or a name without a picture fails. All tests share one
 * list of png and gif paths, relative to the folder.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Images } from './images';

const folder = join(__dirname, '../../Assets/Images');
const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(file => /\.(png|gif)$/.test(file));
const registry = ['images.ts', 'startImages.ts'].map(file => readFileSync(join(__dirname, file), 'utf8')).join();

test('every name has its picture and every picture its name', () => {
  expect(Object.entries(Images).filter(([, picture]) => !picture)).toEqual([]);
  const registered = new Set([...registry.matchAll(/Assets\/Images\/([^']+)'/g)].map(match => match[1]));
  const shipped = files.map(file => file.replace(/@\dx/, ''));
  expect(shipped.filter(file => !registered.has(file))).toEqual([]);
});

test('no two pictures get the same name in the Android project', () => {
  // "Logo/S-1.png" becomes "logo_s1png", so names that differ only in case or a hyphen clash. The
  // @ stays, which keeps "a@2x" apart from "a2x".
  const names = files.map(file =>
    file
      .toLowerCase()
      .replaceAll('/', '_')
      .replace(/[^a-z0-9_@]/g, ''),
  );
  expect(names.filter((name, i) => names.indexOf(name) !== i)).toEqual([]);
});

test('every picture has a file for each density, as a browser asks for one without looking', () => {
  const lacks = (file: string) => [2, 3].some(density => !files.includes(file.replace('.png', `@${density}x.png`)));
  expect(files.filter(file => /^[^@]+\.png$/.test(file) && lacks(file))).toEqual([]);
});

import { copyFileSync, mkdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';

// The browser build reads text with files of its own address: nothing comes from outside.
const target = join(__dirname, '..', 'public', 'ocr');
const folderOf = (name: string) => dirname(require.resolve(`${name}/package.json`));

const sources = [
  join(folderOf('tesseract.js'), 'dist', 'worker.min.js'),
  ...['', '-simd', '-relaxedsimd'].map(kind =>
    join(folderOf('tesseract.js-core'), `tesseract-core${kind}-lstm.wasm.js`),
  ),
  join(folderOf('@tesseract.js-data/ind'), '4.0.0_best_int', 'ind.traineddata.gz'),
];

mkdirSync(target, { recursive: true });
for (const source of sources) copyFileSync(source, join(target, basename(source)));

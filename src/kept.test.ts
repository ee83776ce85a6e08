import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { screens } from './core/navigation/screens';

// Other teams know some things by name that no borrower sees. These stand in folders named `kept` and, in tables, below
// this line: everything else lives.
const LINE = '// Kept by name; nothing uses them';

const root = join(__dirname, '..');
const read = (file: string) => readFileSync(join(root, file), 'utf8');
const filesIn = (folder: string) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).map(file => join(folder, file));

const files = filesIn('src').filter(file => /\.tsx?$/.test(file) && !/\.(test|sim)\./.test(file));
const isKept = (file: string) => file.includes('/kept/');
/** Lists of names, what shows the kit, and what helps tests. */
const isAside = (file: string) => /\/((Base)?Components|testApp|\w+Test)\.ts$|\/(gallery|roads)\//.test(file);

/** The files that the app reaches from its entry, with their code. */
const live = new Map<string, string>();
function visit(file: string) {
  if (live.has(file) || isAside(file)) return;
  const code = read(file);
  live.set(file, code);
  for (const [, from = ''] of code.matchAll(/'(\.\.?\/[^']*)'/g)) {
    // Screens that nothing opens have their names on the stack all the same.
    if (from.startsWith('./kept/') && file.endsWith('/index.ts')) continue;
    const path = join(file, '..', from);
    for (const end of ['.ts', '.tsx', '.web.ts', '.web.tsx', '.android.ts', '.ios.ts', '/index.ts']) {
      if (files.includes(path + end)) visit(path + end);
    }
  }
}
visit('index.ts');

test('the app uses every file but the kept ones', () => {
  expect(files.filter(file => isKept(file) && live.has(file))).toEqual([]);
  expect(files.filter(file => !isKept(file) && !isAside(file) && !live.has(file))).toEqual([]);
});

test('the app uses every function but the kept ones', () => {
  const code = [...live.values()].join('\n').replace(/\/\*.*?\*\/|\/\/[^\n]*|'\.[^']*'/gs, '');
  const uses = new Map<string, number>();
  for (const [word] of code.matchAll(/\w+/g)) uses.set(word, (uses.get(word) ?? 0) + 1);
  const offered = [...code.matchAll(/^export (?:async )?(?:function|const) (\w+)/gm)].map(([, name = '']) => name);
  expect(offered.filter(name => uses.get(name) === 1)).toEqual([]);
});

test.each([
  ['src/components/theme/colors.ts', /Colors\.(\w+)/g],
  ['src/components/theme/sizes.ts', /Sizes\.(\w+)/g],
  ['src/components/theme/images.ts', /Images\.(\w+)/g],
  ['src/network/endpoints.ts', /(?:Endpoints\.|['"])(\w+)/g],
  ['src/network/transactionIdentities.ts', /Identities\.(\w+)/g],
  ...filesIn('src/i18n/texts').map((file): [string, RegExp] => [file, /['"](\w+)['"]/g]),
])('the app uses every name in %s but the kept ones', (table, use) => {
  const used = new Set<string | undefined>();
  for (const [file, code] of live) {
    if (file !== table && !file.startsWith('src/i18n/')) for (const [, name] of code.matchAll(use)) used.add(name);
  }
  const [named = [], kept = []] = read(table)
    .split(LINE)
    .map(part => [...part.matchAll(/^ {2}(\w+)[:(]/gm)].map(([, name]) => name));
  expect(kept.filter(name => used.has(name))).toEqual([]);
  expect(named.filter(name => !used.has(name))).toEqual([]);
});

test('the app opens every screen but the kept ones', () => {
  // The first screen, the lock, the home's drawers and a page from a link are drawn by their names on the stack.
  const named = new Set<string | undefined>([
    'WELCOME_PAGE',
    'IDLE_PIN',
    'MY_ACCOUNT',
    'MY_ACCOUNT_NO_LOGIN',
    'WEBVIEW_PAGE',
  ]);
  for (const [file, code] of live) {
    if (file !== 'src/core/navigation/screens.ts')
      for (const [, name] of code.matchAll(/['"}]_?(\w+)['"`]/g)) named.add(name);
  }
  // The farming products share what follows the product's name.
  const isOpened = (to: string) => named.has(to) || named.has(to.replace(/^(AGRICULTURE|PETERNAK)_/, ''));
  expect(Object.entries(screens).flatMap(([to, row]) => (isOpened(to) === 'kept' in row ? [to] : []))).toEqual([]);
});

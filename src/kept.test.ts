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

/** Where the screens of an area are, by their names on the stack. */
const isArea = (file: string) => /^src\/(shell|screens\/\w+)\/index\.ts$/.test(file);
const places = new Map<string, string>();
for (const area of files.filter(isArea)) {
  for (const [, names = '', from = ''] of read(area).matchAll(/export \{([^}]*)\} from '(.*)'/g)) {
    for (const [name] of names.matchAll(/\w+(?=\s*(,|$))/g)) places.set(name, join(area, '..', from));
  }
}

/** The files that the app reaches from its entry, with their code … */
const live = new Map<string, string>();
/** … and the screens that these open. */
const opened = new Set<string>();

function open(to: string, { screen }: { screen: string }) {
  if (opened.has(to)) return;
  opened.add(to);
  visitModule(places.get(screen));
}
function visitModule(path = '') {
  for (const end of ['.ts', '.tsx', '.web.ts', '.web.tsx', '.android.ts', '.ios.ts', '/index.ts']) {
    if (files.includes(path + end)) visit(path + end);
  }
}
function visit(file: string) {
  if (live.has(file) || isAside(file)) return;
  const code = read(file);
  live.set(file, code);
  for (const [, from = ''] of code.matchAll(/'(\.\.?\/[^']*)'/g)) {
    // A screen's code is reached by what opens the screen, not by the list of its area.
    if (!isArea(file) || from.startsWith('../')) visitModule(join(file, '..', from));
  }
  const named = new Set([...code.matchAll(/['"}]_?(\w+)['"`]/g)].map(([, name]) => name));
  for (const [to, row] of Object.entries(screens)) {
    // The farming products share what follows the product's name.
    if (named.has(to) || named.has(to.replace(/^(AGRICULTURE|PETERNAK)_/, ''))) open(to, row);
  }
}
visit('index.ts');
// The first screen, the lock, the home's drawers and a page from a link are drawn by their names on the stack.
for (const to of ['WELCOME_PAGE', 'IDLE_PIN', 'MY_ACCOUNT', 'MY_ACCOUNT_NO_LOGIN', 'WEBVIEW_PAGE'] as const) {
  open(to, screens[to]);
}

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
  const wrong = Object.entries(screens).filter(([to, row]) => opened.has(to) === 'kept' in row);
  expect(wrong.map(([to]) => to)).toEqual([]);
  const astray = Object.values(screens).filter(row => isKept(`${places.get(row.screen)}`) !== 'kept' in row);
  expect(astray.map(({ screen }) => screen)).toEqual([]);
});

import type { Account } from '../accounts';
import { stageOf } from '../loanStage';
import { FORMER_BLOOD_TYPE } from '../lookups';
import { stateOf } from '../world';
import type { Filing } from './fields';
import { papersOf } from './people';
import type { StoredSection } from './sections';

type Values = Record<string, unknown>;

/** What somebody has given: in an earlier registration for every product, and what was saved since. */
interface Records {
  given: Partial<Record<StoredSection['name'], Values>>;
  saved: Map<string, Values>;
}

const recordsOf = stateOf((_account: Account): { known?: Records } => ({}));

function givenAtFirst({ account, world }: Filing): Records['given'] {
  if (account.state === 'new' || account.state === 'noPin') return {};
  const { bank, ...half } = papersOf(account, world);
  return account.state === 'halfway' ? half : { ...half, bank };
}

function recordsFor(filing: Filing): Records {
  const records = recordsOf(filing.account);
  records.known ??= { given: givenAtFirst(filing), saved: new Map() };
  return records.known;
}

const keyOf = ({ name, ofProduct }: StoredSection, { product }: Filing) =>
  ofProduct ? `${name} ${product?.codeName}` : name;

export function recordOf(section: StoredSection, filing: Filing): Values | undefined {
  const { given, saved } = recordsFor(filing);
  const ofAll = ['new', 'noPin', 'halfway'].includes(filing.account.state) ? undefined : section.given;
  return saved.get(keyOf(section, filing)) ?? given[section.name] ?? ofAll;
}

export const keep = (section: StoredSection, values: Values, filing: Filing) =>
  void recordsFor(filing).saved.set(keyOf(section, filing), values);

/** Once an application is filed, its papers are checked, and what was checked stays. */
export const isLocked = ({ name }: StoredSection, { account, product }: Filing): boolean =>
  (account.state === 'halfway' && name === 'personal') ||
  (product !== undefined && !['first', 'registering'].includes(stageOf(account, product)));

const isEmpty = (value: unknown) => value === undefined || value === null || value === '' || value === 0;

/** Of a locked list, all entries stay; new ones may follow. */
const stays = (old: unknown, value: unknown): boolean =>
  Array.isArray(old) && Array.isArray(value)
    ? old.every(entry => value.some(other => stays(entry, other)))
    : JSON.stringify(old) === JSON.stringify(value);

/** What a save makes of its data, or the name of the first field that a careful back end refuses. */
export function readSection(
  section: StoredSection,
  data: Values,
  filing: Filing,
): { values: Values; refused?: string } {
  const values: Values = {};
  const before = recordOf(section, filing);
  for (const [sent, read, name = sent] of section.fields) {
    const value = read(data[sent], filing);
    const old = before?.[name];
    const closed =
      isLocked(section, filing) && section.locks?.includes(name) && !isEmpty(old) && old !== FORMER_BLOOD_TYPE;
    if (value === undefined || (closed && !stays(old, value))) return { values, refused: sent };
    values[name] = value;
  }
  return { values, refused: section.misfit?.(values) };
}

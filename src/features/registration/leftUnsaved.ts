import { keptDraft } from '../../core/drafts';
import { quietly, send } from '../../network/clients';
import type { SectionSettings } from './createSection';
import { draftOwner, keptFor, withProduct } from './sectionDraft';
import { isTold, translate } from './sectionRows';
import { rulesOf } from './sectionRules';

/**
 * Whether the phone keeps something of a section that its page would call unsaved, also after a restart. The server is
 * asked anew, as it may have been saved elsewhere since, or closed; no store changes, as pages may lie open below.
 */
export async function isLeftUnsaved<Draft extends object>(settings: SectionSettings<Draft>): Promise<boolean> {
  const { name, load, instead } = settings;
  const product = draftOwner();
  if (!load || !(await keptDraft(product, name))) return false;
  const rows = translate(settings.rows);
  const { closedIn, takes, isChanged } = rulesOf(settings, rows);
  const answer = await send(quietly(load), { data: withProduct(), reads: rows.reads });
  // Nobody knows.
  if (answer.kind === 'none') return true;
  // What it refuses to show can't be saved either.
  if (!isTold(answer.status)) return false;
  const record = rows.fromServer(answer.value ?? {});
  const { typed, card } = await keptFor(product, name, record);
  const locked = new Set(closedIn(record, answer.value?.isEditable));
  const open = Object.fromEntries(Object.entries(typed).filter(([field, value]) => takes(field, value, locked, card)));
  const other = instead ? await instead({ ...record, ...open } as Draft) : {};
  return !other || isChanged({ ...open, ...other }, record, card);
}

import { observable, reaction, runInAction } from 'mobx';
import type { Edited } from '../../../components/form';
import { dropDraft, keepDraft, keptDraft } from '../../../core/drafts';
import { onForget } from '../../../core/personalData';
import { productInProgress } from '../../../core/productInProgress';
import { asRecord } from '../../../network/readAnswer';
import { paguPinjamanStore } from './paguPinjamanStore';

const NAME = 'increase';

/** What the trader has typed into both pages since his last request; the phone keeps it until this one is sent. */
export const edited: Edited = observable.map<string, unknown>();
/** The product for which it is asked. */
let owner: string | undefined;
onForget(() => {
  owner = undefined;
  edited.clear();
});

const typed = () => Object.fromEntries(edited);
reaction(typed, now => void (owner && edited.size && keepDraft(owner, NAME, now)), { delay: 300 });

/** Brings back, once in each run, what an earlier one has kept. */
export async function restoreRequest(): Promise<true> {
  const product = String(productInProgress().id);
  if (owner === product) return true;
  const kept = Object.entries(asRecord(await keptDraft(product, NAME))).filter(([field]) => field in paguPinjamanStore);
  runInAction(() => {
    owner = product;
    edited.replace(kept);
    Object.assign(paguPinjamanStore, Object.fromEntries(kept));
  });
  return true;
}

/** Call it once the server has the request. */
export function dropRequest(): void {
  edited.clear();
  if (owner) void dropDraft(owner, NAME);
}

import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { productInProgress } from '../../core/productInProgress';
import { loginStore } from '../../core/stores/loginStore';
import { asRecord } from '../../network/readAnswer';
import { isSameText } from './sectionRows';

/** The product that drafts are kept for. */
export const draftOwner = () => String(productInProgress().id);
export const withProduct = () => ({ productId: productInProgress().id });
export const withUsername = () => ({ username: loginStore.telephone });

export type Values = Record<string, unknown>;

/**
 * What the borrower typed for a record and hasn't sent, and the card that he confirmed. It counts until the server says
 * something new: then a newer record was saved, on whichever page or phone.
 */
export async function keptFor(product: string, name: string, record: Values): Promise<{ typed: Values; card: Values }> {
  const kept = asRecord(await keptDraft(product, name));
  const [typed, over, card] = [kept.typed, kept.over, kept.card].map(asRecord) as [Values, Values, Values];
  const isNew = (field: string) => ![over, typed, card].some(known => isSameText(known[field], record[field]));
  const isOld = Object.keys(over).some(field => field in record && isNew(field));
  return { typed: isOld ? {} : typed, card };
}

/** What was typed into the fields of `saved` counts no more, as they were saved on another page. The rest stays. */
export async function forgetTyped(product: string, name: string, saved: Values): Promise<void> {
  const kept = asRecord(await keptDraft(product, name));
  const [typed, over] = [kept.typed, kept.over].map(values =>
    Object.fromEntries(Object.entries(asRecord(values)).filter(([field]) => !(field in saved))),
  ) as [Values, Values];
  if (Object.keys(typed).length > 0) await keepDraft(product, name, { ...kept, typed, over });
  else await dropDraft(product, name);
}

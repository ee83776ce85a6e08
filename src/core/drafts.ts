import { offlineDecryptor, offlineEncryptor } from './cryptoHelpers';
import { type DraftName, forget } from './storage';
import { loginStore } from './stores/loginStore';

const nameOf = (product: string, section: string): DraftName => `draft/${product}/${section}`;

/** Keeps what the borrower has typed into a section of a product, enciphered, until it is saved or he signs out. */
export async function keepDraft(product: string, section: string, typed: object): Promise<void> {
  const { telephone } = loginStore;
  if (telephone) await offlineEncryptor(nameOf(product, section), { telephone, typed });
}

/** What this borrower typed; check it where it is read. */
export async function keptDraft(product: string, section: string): Promise<unknown> {
  const kept = await offlineDecryptor(nameOf(product, section));
  return kept && kept.telephone === loginStore.telephone ? kept.typed : undefined;
}

export const dropDraft = (product: string, section: string) => forget(nameOf(product, section));

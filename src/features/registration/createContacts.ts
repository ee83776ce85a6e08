import { observable, runInAction } from 'mobx';
import { asNewest } from '../../core/asNewest';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { checkAhead } from '../../core/navigation/deviceCheck';
import type { Refusal } from '../../core/Refusal';
import type { emptyContacts, KerabatContact } from '../../core/stores/dataKerabatStore';
import { rememberVisit } from '../../core/visit';
import { accepted, refusalOf } from '../../network/accepted';
import { type Answer, isSuccess } from '../../network/answer';
import { type ClientCall, quietly, send } from '../../network/clients';
import { asFlag, asRecord, asText, listOf, recordOf, unlessMissing } from '../../network/readAnswer';
import { draftOwner, withProduct } from './sectionDraft';
import { isSameText, isTold } from './sectionRows';

interface ContactsSettings {
  /** Holds the list, and the one being added. */
  store: ReturnType<typeof emptyContacts>;
  load: ClientCall;
  save: ClientCall;
  /** Fewer can't be saved. */
  least: number;
  /** With more than these, none can be added. */
  most: number;
  /** The products whose contacts these are; with another one in progress nothing can be added. */
  products?: readonly string[];
  /** At most one contact is a friend. */
  oneFriend?: true;
  /** Contacts that the server has closed can be removed all the same. */
  removesAny?: true;
  /** Hears the status of each save. */
  tracks?: (status: string) => void;
}

export interface Contacts extends ContactsSettings {
  /** `heard` runs when there were contacts to load. */
  fill: (heard?: () => void) => Promise<true | Refusal | undefined>;
  add: (contact: Omit<KerabatContact, 'isEditable'>) => void;
  remove: (contact: KerabatContact) => void;
  /** Whether the list isn't the one that the server has, as far as anybody knows. */
  isUnsaved: () => boolean;
  /** The same before data are handed in, of a list that he has left or hasn't opened since the start. */
  isLeftUnsaved: () => Promise<boolean>;
  send: () => Promise<Answer>;
}

export type Contact = Omit<KerabatContact, 'isEditable'>;

export const readContact = recordOf<Contact>({ name: asText, contactNo: asText, relationship: asText });
/** Nothing is missing. */
export const isTypedInFull = (contact: Contact) => Object.values(contact).every(text => text.trim() !== '');

const readList = listOf(readContact);
const readContacts = unlessMissing(recordOf({ contacts: sent => readList(sent || []), isEditable: asFlag }));

const storedIn = ({ contacts = [], isEditable = false }: Partial<ReturnType<typeof readContacts>> = {}) =>
  contacts.map(contact => ({ ...contact, isEditable }));

const fields = ['name', 'contactNo', 'relationship'] as const;
const like = (contact: Contact) => (other: Contact) => fields.every(field => isSameText(contact[field], other[field]));
const hasAll = (list: readonly Contact[], others: readonly Contact[]) => others.every(other => list.some(like(other)));

const NAME = 'contacts';
/** The one that is being typed. */
export const NEW = 'newContact';
const readKept = recordOf({ contacts: readList, over: readList });

/**
 * The list as it was changed and not saved, unless the server has news. A mere deletion counts only beside a contact that
 * is being typed, and may take the place of the deleted one.
 */
async function keptOver(
  stored: KerabatContact[],
  product: string,
  removesAny = false,
): Promise<KerabatContact[] | undefined> {
  const kept = readKept(await keptDraft(product, NAME));
  if (!kept) return undefined;
  const { contacts, over } = kept;
  const isKept = (contact: Contact) => contacts.some(like(contact));
  const isUnsaved = !hasAll(stored, contacts) || Boolean(await keptDraft(product, NEW));
  // After a lost answer the server may have some of those that were added.
  const hasNews = !hasAll([...over, ...contacts], stored) || !hasAll(stored, over.filter(isKept));
  const mayBeSaved = removesAny || stored.every(contact => contact.isEditable || isKept(contact));
  if (isUnsaved && !hasNews && mayBeSaved) {
    return contacts.map(contact => stored.find(like(contact)) ?? { ...contact, isEditable: true });
  }
  return undefined;
}

/**
 * The relatives and emergency contacts of a product. They change on the phone, and are saved as a whole; each opening
 * begins with those of the server, and with what was added since.
 */
export function createContacts(settings: ContactsSettings): Contacts {
  const { store, load, save, tracks } = settings;
  /** The answer to a changed list got lost. */
  const isInDoubt = observable.box(false);
  const isChanged = () => store.listKontak.length !== store.stored.length || !hasAll(store.listKontak, store.stored);

  function change(listKontak: KerabatContact[]): void {
    store.listKontak = listKontak;
    if (isChanged()) void keepDraft(draftOwner(), NAME, { contacts: listKontak, over: store.stored });
    else void dropDraft(draftOwner(), NAME);
  }

  return {
    ...settings,
    async fill(heard) {
      const isNewest = asNewest(store);
      const isSameVisit = rememberVisit();
      const product = draftOwner();
      const answer = await send(load, { data: withProduct(), reads: readContacts });
      if (!isNewest()) return undefined;
      const found = accepted(answer, isTold);
      if (!found) return refusalOf(answer);
      const stored = storedIn(found.value);
      const kept = await keptOver(stored, product, settings.removesAny);
      if (!isNewest() || !isSameVisit()) return undefined;
      if (!kept) void dropDraft(product, NAME);
      runInAction(() => {
        Object.assign(store, { stored, listKontak: kept ?? stored });
        isInDoubt.set(false);
      });
      if (isSuccess(answer)) heard?.();
      return true;
    },
    add: contact => change([...store.listKontak, { ...contact, isEditable: true }]),
    remove: contact => change(store.listKontak.filter(other => other !== contact)),
    isUnsaved: () => isInDoubt.get() || isChanged(),
    async isLeftUnsaved() {
      const product = draftOwner();
      // Typed in full beside the list, it would be saved with the others.
      const { isBeside, ...kept } = asRecord(await keptDraft(product, NEW));
      const typed = readContact(kept);
      const more = isBeside && typed && isTypedInFull(typed) ? [typed] : [];
      if (more.length === 0 && !(await keptDraft(product, NAME))) return false;
      const answer = await send(quietly(load), { data: withProduct(), reads: readContacts });
      if (answer.kind === 'none' || !isTold(answer.status)) return answer.kind === 'none';
      const stored = storedIn(answer.value);
      return !hasAll(stored, more) || (await keptOver(stored, product, settings.removesAny)) !== undefined;
    },
    async send() {
      // The next screen opens once they are saved.
      checkAhead();
      const product = draftOwner();
      const { listKontak } = store;
      const answer = await send(save, { data: { ...withProduct(), contacts: listKontak } });
      if (answer.kind === 'answer') tracks?.(answer.status);
      else if (isChanged()) isInDoubt.set(true);
      if (isSuccess(answer) && store.listKontak === listKontak) {
        store.stored = listKontak;
        isInDoubt.set(false);
        void dropDraft(product, NAME);
      }
      return answer;
    },
  };
}

import { runInAction } from 'mobx';
import { dropDraft, keepDraft, keptDraft } from '../../core/drafts';
import { checkAhead } from '../../core/navigation/deviceCheck';
import type { KerabatContact } from '../../core/stores/dataKerabatStore';
import { accepted } from '../../network/accepted';
import { type Answer, isSuccess } from '../../network/answer';
import { type ClientCall, send } from '../../network/clients';
import { asFlag, asRecord, asRecords, asText } from '../../network/readAnswer';
import { draftOwner, withProduct } from './createSection';

interface ContactsSettings {
  /** The store that holds the list. */
  store: { listKontak: KerabatContact[] };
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
  fill: (heard?: () => void) => Promise<true | undefined>;
  add: (contact: Omit<KerabatContact, 'isEditable'>) => void;
  remove: (contact: KerabatContact) => void;
  send: () => Promise<Answer>;
}

const NAME = 'contacts';
const readContact = (sent: Record<string, unknown>, isEditable: boolean): KerabatContact => ({
  name: asText(sent.name),
  contactNo: asText(sent.contactNo),
  relationship: asText(sent.relationship),
  isEditable,
});

/** The relatives and emergency contacts of a product. They change on the phone, and are saved as a whole. */
export function createContacts(settings: ContactsSettings): Contacts {
  const { store, load, save, removesAny, tracks } = settings;
  const change = (list: KerabatContact[]) => {
    store.listKontak = list;
    void keepDraft(draftOwner(), NAME, { list });
  };
  return {
    ...settings,
    async fill(heard) {
      const answer = await send(load, { data: withProduct() });
      if (answer.kind === 'none') return undefined;
      const found = accepted(answer, status => ['SUCCESS', 'EMPTY'].includes(status));
      const { contacts, isEditable } = asRecord(found?.data);
      const stored = asRecords(contacts).map(sent => readContact(sent, asFlag(isEditable)));
      const kept = asRecord(await keptDraft(draftOwner(), NAME)).list;
      const typed = asRecords(kept).map(sent => readContact(sent, sent.isEditable === true));
      // What the server has closed meanwhile stays, whatever was done here before; it may have been typed here.
      const isOpen = (contact: KerabatContact) => removesAny || contact.isEditable;
      const closed = stored.filter(contact => !isOpen(contact));
      const isNew = ({ contactNo }: KerabatContact) => closed.every(other => other.contactNo !== contactNo);
      runInAction(() => {
        store.listKontak = kept ? [...closed, ...typed.filter(isOpen).filter(isNew)] : stored;
      });
      if (isSuccess(answer)) heard?.();
      return true;
    },
    add: contact => change([...store.listKontak, { ...contact, isEditable: true }]),
    remove: contact => change(store.listKontak.filter(other => other !== contact)),
    async send() {
      // The next screen opens once they are saved.
      checkAhead();
      const answer = await send(save, { data: { ...withProduct(), contacts: store.listKontak } });
      if (answer.kind === 'answer') tracks?.(answer.status);
      if (isSuccess(answer)) await dropDraft(draftOwner(), NAME);
      return answer;
    },
  };
}

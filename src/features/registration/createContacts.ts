import { runInAction } from 'mobx';
import { asNewest } from '../../core/asNewest';
import { checkAhead } from '../../core/navigation/deviceCheck';
import type { Refusal } from '../../core/Refusal';
import type { emptyContacts, KerabatContact } from '../../core/stores/dataKerabatStore';
import { accepted, refusalOf } from '../../network/accepted';
import { type Answer, isSuccess } from '../../network/answer';
import { type ClientCall, send } from '../../network/clients';
import { asFlag, asText, listOf, recordOf, unlessMissing } from '../../network/readAnswer';
import { withProduct } from './createSection';
import { isTold } from './sectionRows';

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
  send: () => Promise<Answer>;
}

const readList = listOf(recordOf({ name: asText, contactNo: asText, relationship: asText }));
const readContacts = unlessMissing(recordOf({ contacts: sent => readList(sent || []), isEditable: asFlag }));

/**
 * The relatives and emergency contacts of a product. They change on the phone, and are saved as a whole; each opening
 * begins with those of the server.
 */
export function createContacts(settings: ContactsSettings): Contacts {
  const { store, load, save, tracks } = settings;
  return {
    ...settings,
    async fill(heard) {
      const isNewest = asNewest(store);
      const answer = await send(load, { data: withProduct(), reads: readContacts });
      if (!isNewest()) return undefined;
      const found = accepted(answer, isTold);
      if (!found) return refusalOf(answer);
      const { contacts = [], isEditable = false } = found.value ?? {};
      runInAction(() => {
        store.listKontak = contacts.map(contact => ({ ...contact, isEditable }));
      });
      if (isSuccess(answer)) heard?.();
      return true;
    },
    add: contact => {
      store.listKontak = [...store.listKontak, { ...contact, isEditable: true }];
    },
    remove: contact => {
      store.listKontak = store.listKontak.filter(other => other !== contact);
    },
    async send() {
      // The next screen opens once they are saved.
      checkAhead();
      const answer = await send(save, { data: { ...withProduct(), contacts: store.listKontak } });
      if (answer.kind === 'answer') tracks?.(answer.status);
      return answer;
    },
  };
}

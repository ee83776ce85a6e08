import { createPersonalStore } from '../createStore';

export interface KerabatContact {
  name: string;
  contactNo: string;
  relationship: string;
  isEditable: boolean;
}

/** Family and emergency contacts, and the one being added. */
export const emptyContacts = () => ({
  listKontak: [] as KerabatContact[],
  /** Those that the server has, as far as it has told. */
  stored: [] as KerabatContact[],
  name: '',
  contactNo: '',
  relationship: '',
});

/** Those of the product in progress. */
export const dataKerabatStore = createPersonalStore(emptyContacts);

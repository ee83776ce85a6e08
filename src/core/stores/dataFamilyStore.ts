import { createPersonalStore } from '../createStore';
import { emptyContacts } from './dataKerabatStore';

/** The family and emergency contacts of the paylater product. */
export const dataFamilyStore = createPersonalStore(emptyContacts);

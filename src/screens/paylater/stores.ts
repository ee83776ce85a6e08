import { createPersonalStore } from '../../core/createStore';
import { emptyContacts } from '../../core/stores/dataKerabatStore';
import { emptyEmployment } from '../../core/stores/dformDataEmployeeStore';

// The rest of the registration stands in `core/stores/paylaterStore`, as the ID card's pages fill it too.

export const dataFamilyStore = createPersonalStore(emptyContacts);
export const dformDataEmployeePaylaterStore = createPersonalStore(emptyEmployment);

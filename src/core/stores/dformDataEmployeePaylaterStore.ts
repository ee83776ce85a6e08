import { createPersonalStore } from '../createStore';
import { emptyEmployment } from './dformDataEmployeeStore';

/** The employment data of the paylater product. */
export const dformDataEmployeePaylaterStore = createPersonalStore(emptyEmployment);

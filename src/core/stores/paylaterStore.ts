import { createPersonalStore } from '../createStore';
import { emptyRegistration } from './emptyRegistration';

/** The registration data of the paylater product. */
export const paylaterStore = createPersonalStore(emptyRegistration);

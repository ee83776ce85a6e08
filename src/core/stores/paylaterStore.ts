import { createPersonalStore } from '../createStore';
import { emptyRegistration } from './emptyRegistration';

/** The registration data of the paylater product. */
export const paylaterStore = createPersonalStore(() => ({
  ...emptyRegistration(),
  /** Waits in the draft for `name`, which would open for typing if it stood there itself. */
  nameOnCard: '',
}));

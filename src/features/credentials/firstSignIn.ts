import { createPersonalStore } from '../../core/createStore';

/** The phone number of an account just made, with which the login begins. */
export const firstSignIn = createPersonalStore(() => ({ phone: '' }));

import { createPersonalStore } from '../../core/createStore';

/** The phone number with which the login begins: of an account just made, or of whoever is asked to sign in anew. */
export const firstSignIn = createPersonalStore(() => ({ phone: '' }));

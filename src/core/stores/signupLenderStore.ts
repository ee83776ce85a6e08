import { createPersonalStore } from '../createStore';

/** The address typed for a forgotten password; a one-time code by e-mail goes there too. */
export const signupLenderStore = createPersonalStore(() => ({ email: '' }));

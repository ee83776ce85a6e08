/*
 * Hands three ready applications to `search`, the loan with two options more.
 */
import { cashLoan, registration, upgrade } from './applications';
import { search } from './search';

search('a cash loan', { ...cashLoan, once: true, changesHome: true });
search('the registration for a cash loan', registration);
search('a higher limit of the cash loan', upgrade);

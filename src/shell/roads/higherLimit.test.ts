/*
 * Hands `increase`, the form in three steps, to `search`.
 */
import { increase } from './applications';
import { search } from './search';

search('a higher limit of a trader', increase);

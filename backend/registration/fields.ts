import { asNumber, asText } from '../../src/network/readAnswer';
import type { Account } from '../accounts';
import { type LookupName, lookups, nameOf } from '../lookups';
import { fileOf } from '../pictures';
import type { Product } from '../products';
import type { World } from '../world';

export interface Filing {
  account: Account;
  world: World;
  /** Some saves don't name the product. */
  product?: Product;
}

/** Makes what is kept, and given back later, of what was sent; undefined refuses it. */
export type Read = (sent: unknown, filing: Filing) => unknown;

export const filled: Read = sent => asText(sent).trim() || undefined;

export const matches =
  (pattern: RegExp): Read =>
  sent =>
    pattern.test(asText(sent)) ? asText(sent) : undefined;

export const optional =
  (read: Read): Read =>
  (sent, filing) =>
    sent === null || asText(sent) === '' ? '' : read(sent, filing);

export const oneOf =
  (names: string[]): Read =>
  sent =>
    names.find(name => name === sent);

/** Sent as an id, given back as its name. */
export const named =
  (list: LookupName): Read =>
  id =>
    nameOf(list, id);

/** Sent and given back as an id. */
export const listed =
  (list: LookupName): Read =>
  id =>
    lookups[list].find(({ lookupId }) => String(lookupId) === asText(id))?.lookupId;

export const amount: Read = sent => (/^\d+$/.test(asText(sent)) ? asNumber(sent) : undefined);

/** Sent as "YYYY-MM-DD", given back as the milliseconds of its midnight in Jakarta. */
export const day: Read = sent => {
  const text = asText(sent);
  const time = /^\d{4}-\d\d-\d\d$/.test(text) ? Date.parse(`${text}T00:00:00+07:00`) : Number.NaN;
  return Number.isNaN(time) ? undefined : time;
};

export const photo: Read = (id, { account, world }) => {
  const file = fileOf(world, id);
  return file?.owner === account.telephone ? file.id : undefined;
};

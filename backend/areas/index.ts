/*
 * Gathers the handlers of all areas into one map from endpoint path to handler. The map is filled
 * while this module loads, so a path that two areas claim stops the start and doesn't surface at
 * some later request. Because of that check the order of the areas has no influence on which
 * handler answers.
 */
import type { Area, Handler } from '../area';
import { account } from './account';
import { banners } from './banners';
import { credentials } from './credentials';
import { documents } from './documents';
import { help } from './help';
import { home } from './home';
import { inbox } from './inbox';
import { limits } from './limits';
import { loans } from './loans';
import { lookups } from './lookups';
import { otp } from './otp';
import { partners } from './partners';
import { prepaid } from './prepaid';
import { productStatus } from './productStatus';
import { recognition } from './recognition';
import { registration } from './registration';
import { repayment } from './repayment';
import { session } from './session';
import { texts } from './texts';
import { uploads } from './uploads';

const areas: Area[] = [
  session,
  account,
  credentials,
  otp,
  texts,
  home,
  productStatus,
  banners,
  inbox,
  help,
  uploads,
  lookups,
  registration,
  documents,
  recognition,
  limits,
  loans,
  partners,
  repayment,
  prepaid,
];

/** Every endpoint that this back end answers. Two areas that answer the same one are a mistake. */
export const handlers = new Map<string, Handler>();
for (const area of areas) {
  for (const [path, handler] of Object.entries(area)) {
    // Without this the later area would silently replace the handler of the earlier one.
    if (handlers.has(path)) throw new Error(`Two areas answer ${path}.`);
    handlers.set(path, handler);
  }
}

/*
 * Joins the tables of the later screens and, merely by being imported, adds them to the shared
 * `texts`. Until then `t` finds none of these keys there.
 */
import { texts } from './texts';
import { account } from './texts/account';
import { home } from './texts/home';
import { identity } from './texts/identity';
import { kept } from './texts/kept';
import { loans } from './texts/loans';
import { partners } from './texts/partners';
import { person } from './texts/person';
import { prepaid } from './texts/prepaid';
import { registration } from './texts/registration';
import { repayment } from './texts/repayment';

/** What no screen of the start shows. */
export const lateTexts = {
  ...account,
  ...home,
  ...identity,
  ...person,
  ...registration,
  ...loans,
  ...repayment,
  ...prepaid,
  ...partners,
  ...kept,
};

// Changes the object in place, because `t` holds a reference to this same one.
Object.assign(texts, lateTexts);

import { account } from './texts/account';
import { app } from './texts/app';
import { general } from './texts/general';
import { home } from './texts/home';
import { identity } from './texts/identity';
import { kit } from './texts/kit';
import { loans } from './texts/loans';
import { partners } from './texts/partners';
import { person } from './texts/person';
import { prepaid } from './texts/prepaid';
import { registration } from './texts/registration';
import { repayment } from './texts/repayment';

/** Every text of the app. Each area has its own file; a key is used letter for letter, odd spellings included. */
export const texts = {
  ...general,
  ...app,
  ...account,
  ...home,
  ...identity,
  ...person,
  ...registration,
  ...loans,
  ...repayment,
  ...prepaid,
  ...partners,
  ...kit,
};

export type TextKey = keyof typeof texts;

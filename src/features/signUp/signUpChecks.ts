import { hasLength, isFilled, needed } from '../../components/form/checks';
import type { Check, Form } from '../../components/form/Form';
import { tell } from '../../core/dialogs';
import type { borrowerStore } from '../../core/stores/borrowerStore';
import { emailValidator, isAlphabetValidator } from '../../core/validators';

export type SignUpDraft = typeof borrowerStore;
type Checks = Check<SignUpDraft>[];

/** Keyboards add a space behind a word that they complete. */
export const tidyName = (name: string) => name.trim();

export const nameChecks: Checks = [
  { field: 'name', passes: name => isFilled(tidyName(name)), message: 'empty_name' },
  { field: 'name', passes: name => tidyName(name).length >= 3, message: 'length_empty_name' },
  { field: 'name', passes: name => tidyName(name).length <= 50, message: 'length_too_long_name' },
  { field: 'name', passes: name => isAlphabetValidator(tidyName(name)), message: 'alphabetic_name' },
];

export const phoneChecks: Checks = [
  needed('noHp', 'HANDPHONE_REQUIRED'),
  { field: 'noHp', passes: hasLength(10, 14), message: 'HANDPHONE_INVALID' },
  { field: 'noHp', passes: phone => phone.startsWith('08'), message: 'PHONE_NUMBER_START' },
];

export const emailChecks: Checks = [
  needed('email', 'EMAIL_REQUIRED'),
  { field: 'email', passes: emailValidator, message: 'EMAIL_NOT_ValiD' },
];

/** Runs the checks. The first mistake also comes as an alert, but for the name's. */
export function checkSignUp(form: Form<SignUpDraft>): boolean {
  const { firstWrong } = form;
  const isRight = form.check();
  if (firstWrong && firstWrong !== 'name') tell(form.errorOf(firstWrong));
  return isRight;
}

/** The rules of a good password are the server's. */
export const passwordChecks: Checks = [needed('password', 'PASS_REQUIRED')];

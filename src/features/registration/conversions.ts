import { dayOfBirth, millisToSentDate } from '../../core/dateHelpers';
import { DigitSeperatorInput, NPWPFormat, RemoveDigitSeperator, RemoveNPWPSeparator } from '../../core/formatters';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { t } from '../../i18n/t';
import { asId, asNumber, asText } from '../../network/readAnswer';

/** How a value of the server becomes that of a field, and back. */
export interface Conversion {
  read: (sent: unknown) => unknown;
  write: (value: never) => unknown;
}

const asIs = (value: unknown) => value;

export const text: Conversion = { read: asText, write: asIs };

/** Typed or chosen as text. */
export const number: Conversion = { read: asText, write: Number };

/** A number that is typed; 0 stands for none. */
export const count: Conversion = { read: sent => (asNumber(sent) ? asText(sent) : ''), write: asIs };

/** Of a list's item; it goes back as it came. */
export const id: Conversion = { read: sent => asId(sent) ?? '', write: asIs };

/** 0 stands for none. */
export const photoId: Conversion = { read: sent => (hasPhotoId(asId(sent)) ? asId(sent) : ''), write: asIs };

/** The server sends milliseconds, with 0 for none, and takes "1990-03-05". */
export const day: Conversion = {
  read(sent) {
    const moment = asNumber(sent);
    return moment ? dayOfBirth(moment) : '';
  },
  write: millisToSentDate,
};

/** Shown with its marks, sent without. */
export const npwp: Conversion = {
  read: sent => NPWPFormat(RemoveNPWPSeparator(asText(sent))),
  write: (value: string) => RemoveNPWPSeparator(value),
};

/** Shown in groups of three digits, sent without. 0 stands for none. */
export const rupiah: Conversion = {
  read: sent => DigitSeperatorInput(asNumber(sent) || '', t('languageType')),
  write: (value: string) => RemoveDigitSeperator(value),
};

/** "L" or "P"; ID cards and old records have the words. */
export const gender: Conversion = {
  read: sent => ({ L: 'L', P: 'P' })[asText(sent).charAt(0).toUpperCase()] ?? '',
  write: asIs,
};

/** "BANK X - 0012345678", perhaps with the holder's name after it; the bank's own name may hold a dash too. */
const ACCOUNT = /^(?:(.*\S)?\s*-)?\s*(\d+)\s*(?:-.*)?$/;

export const accountNumber: Conversion = { read: sent => ACCOUNT.exec(asText(sent))?.[2] ?? '', write: asIs };

export const bankOfAccount: Conversion = { read: sent => ACCOUNT.exec(asText(sent))?.[1] ?? '', write: asIs };

/** The account's, as long as the registration has none. */
export const accountName: Conversion = {
  read: sent => asText(sent) || (informationStoreBorrower.name ?? ''),
  write: asIs,
};

/** Indonesian, unless the server says otherwise. */
export const nationality: Conversion = { read: sent => asText(sent) || 'WNI', write: asIs };

/** The number before a word, such as the years of "3 TAHUN,11 BULAN". */
export const countBefore = (word: string): Conversion => ({
  read: sent => new RegExp(`(\\d+) ${word}`).exec(asText(sent))?.[1] ?? '',
  write: asIs,
});

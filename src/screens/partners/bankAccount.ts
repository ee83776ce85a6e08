import { dayOfBirth, textToMillis } from '../../core/dateHelpers';
import { placeParts } from '../../core/stores/emptyAddress';
import { loginStore } from '../../core/stores/loginStore';
import type { regisBankPravenkoStore } from '../../core/stores/regisBankPravenkoStore';
import { accepted } from '../../network/accepted';
import { operatingSystem } from '../../network/operatingSystem';
import { asNumber, asRecord, asText } from '../../network/readAnswer';
import { secureLoad } from '../../network/secureSubmit';

export type BankAccount = typeof regisBankPravenkoStore;

/** A moment, with 0 for none, or a text that begins with a day such as "1990-03-05". */
function readDay(sent: unknown) {
  const moment = asNumber(sent);
  if (moment !== undefined) return moment ? dayOfBirth(moment) : '';
  const text = asText(sent);
  const written = textToMillis(text.slice(0, 'YYYY-MM-DD'.length), 'YYYY-MM-DD');
  if (written === undefined) return '';
  // Midnight here is still the day before in "1990-03-04T17:00:00Z".
  return dayOfBirth(text) || written;
}

function readKnown(answer: unknown): BankAccount {
  const data = asRecord(answer);
  const sent = asRecord(data.data ?? data);
  return {
    name: asText(sent.name),
    dateOfBirth: readDay(sent.birthday),
    ktp: asText(sent.idCardNumber),
    phoneNumber: loginStore.telephone ?? '',
    email: asText(sent.email),
    address: asText(sent.address),
    province: asText(sent.province),
    city: asText(sent.city),
    subDistrict: asText(sent.subdistrict),
    village: asText(sent.village),
    zipCode: asText(sent.postalCode),
  };
}

/** What the server knows of it already. */
export const loadKnown = async () =>
  accepted(await secureLoad('BANK_INFO_ACCOUNT_NEW', { operatingSystem: operatingSystem() }, readKnown))?.value;

/** Of what is known, that for which nothing was typed meanwhile. Regions belong together: two places don't mix. */
export function missingIn(typed: BankAccount, known: BankAccount): Partial<BankAccount> {
  const isEmpty = (field: string) => typed[field as keyof BankAccount] === '';
  const hasPlace = !placeParts.every(isEmpty);
  const isWanted = (field: string) => isEmpty(field) && !(hasPlace && placeParts.includes(field));
  return Object.fromEntries(Object.entries(known).filter(([field]) => isWanted(field)));
}

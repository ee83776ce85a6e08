import type { Received } from '../../core/received';
import { asReceived, asRecord, asText } from '../../network/readAnswer';

const TEXTS = [
  'bankName',
  'accountNumber',
  'responseStatus',
  'name',
  'idCardNumber',
  'userType',
  'responseMessage',
  'virtualAccount',
  'email',
] as const;

/** Kept as they come. */
const VALUES = ['availableCash', 'prepaidReseller', 'flag', 'type', 'isValidEmail', 'codeBank'] as const;

type Account = Record<(typeof TEXTS)[number], string | null> & Record<(typeof VALUES)[number], Received>;

/** The account that a login answers with, as `loginStore` keeps it. */
export function accountOf(data: unknown, phone: string): Account & { telephone: string } {
  const record = asRecord(data);
  const texts = TEXTS.map(field => [field, asText(record[field]) || null]);
  const values = VALUES.map(field => [field, asReceived(record[field])]);
  return { ...(Object.fromEntries([...texts, ...values]) as Account), telephone: asText(record.telephone) || phone };
}

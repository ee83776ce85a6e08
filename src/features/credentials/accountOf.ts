import { asRecord, asText } from '../../network/readAnswer';
import { readDetails } from '../session/readAccount';

/** The account that a login answers with, as `loginStore` keeps it. */
export function accountOf(data: unknown, phone: string) {
  const sent = asRecord(data);
  return { userType: null, ...readDetails(sent), telephone: asText(sent.telephone) || phone };
}

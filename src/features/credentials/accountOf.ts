import { asText } from '../../network/readAnswer';
import { readDetails } from '../session/readAccount';

/** The account that a login answers with, as `loginStore` keeps it. */
export function accountOf(sent: Record<string, unknown>, phone: string) {
  return { userType: null, ...readDetails(sent), telephone: asText(sent.telephone) || phone };
}

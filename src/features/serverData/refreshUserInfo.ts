import { OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { accepted } from '../../network/accepted';
import type { Answer } from '../../network/answer';
import { operatingSystem } from '../../network/operatingSystem';
import { asId, asNumber, asReceived, asText, recordOf } from '../../network/readAnswer';
import { secureLoad } from '../../network/secureSubmit';

const text = (sent: unknown) => asText(sent) || null;

/** Who the borrower is, from the server's answer or from what the phone has kept. */
export const readUserInfo = recordOf({
  accountNumber: text,
  bankName: text,
  email: text,
  idCardNumber: text,
  name: text,
  responseMessage: text,
  responseStatus: text,
  telephone: text,
  userType: text,
  virtualAccount: text,
  // Kept as they come: their types differ from account to account.
  availableCash: asReceived,
  codeBank: asReceived,
  flag: asReceived,
  isValidEmail: asReceived,
  notificationStatus: asReceived,
  prepaidReseller: asReceived,
  type: asReceived,
  profilPhotoId: asId,
  totalUnreadMessage: sent => asNumber(sent) ?? 0,
});

/** An answer that says nothing of him leaves what is known. */
const readNews = (sent: unknown) => (sent === undefined ? {} : readUserInfo(sent));

/** Loads the signed-in user's information. */
export async function refreshUserInfo(): Promise<Answer> {
  const answer = await secureLoad('USERINFO3', { operatingSystem: operatingSystem() }, readNews);
  const info = accepted(answer);
  if (info) learnUserInfo(info.value);
  return answer;
}

/** Takes what the server has said or accepted, for now and for the time without a connection. */
export function learnUserInfo(news: Partial<typeof informationStoreBorrower>): void {
  Object.assign(informationStoreBorrower, news);
  void saveToOffline(OfflineStoreKeys.USER_INFO_STORE_CONST, informationStoreBorrower);
}

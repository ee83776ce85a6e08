import { OfflineStoreKeys, saveToOffline } from '../../core/offlineStore';
import { CustomAlert } from '../../core/overlays/CustomAlert';
import { informationStoreBorrower } from '../../core/stores/informationStoreBorrower';
import { type Answer, isSuccess } from '../../network/answer';
import { asNumber, asReceived, asRecord, asText } from '../../network/readAnswer';
import { secureSubmit } from '../../network/secureSubmit';
import { appPlatform } from '../../platform/appPlatform';

const TEXTS = [
  'accountNumber',
  'bankName',
  'email',
  'idCardNumber',
  'name',
  'responseMessage',
  'responseStatus',
  'telephone',
  'userType',
  'virtualAccount',
] as const;

/** Kept as they come: their types differ from account to account. */
const VALUES = [
  'availableCash',
  'codeBank',
  'flag',
  'isValidEmail',
  'notificationStatus',
  'prepaidReseller',
  'type',
] as const;

function keep(info: Record<string, unknown>) {
  for (const field of TEXTS) informationStoreBorrower[field] = asText(info[field]) || null;
  for (const field of VALUES) informationStoreBorrower[field] = asReceived(info[field]);
  const photo = info.profilPhotoId;
  informationStoreBorrower.profilPhotoId = typeof photo === 'string' || typeof photo === 'number' ? photo : null;
  informationStoreBorrower.totalUnreadMessage = asNumber(info.totalUnreadMessage) ?? 0;
}

/** Loads the signed-in user's information, for now and for the time without a connection. */
export async function refreshUserInfo(): Promise<Answer> {
  const answer = await secureSubmit('USERINFO3', { operatingSystem: appPlatform() === 'android' ? 'A' : 'I' });
  if (isSuccess(answer)) {
    keep(asRecord(answer.data));
    void saveToOffline(OfflineStoreKeys.USER_INFO_STORE_CONST, informationStoreBorrower);
  } else if (answer.kind === 'answer') CustomAlert(answer.message);
  return answer;
}

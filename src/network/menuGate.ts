import { VERSION_APK } from '../core/settings';
import { loginStore } from '../core/stores/loginStore';
import { verificationStore } from '../core/stores/verificationStore';
import { appPlatform } from '../platform/appPlatform';
import { postAPI } from './clients';
import { Endpoints } from './endpoints';
import type { TransactionIdentity } from './transactionIdentities';

/** Whether a menu may run in this version of the app. `noAnswer` has already been told to the borrower. */
export type MenuStatus =
  { kind: 'open' } | { kind: 'forceUpdate' } | { kind: 'refused'; message: string } | { kind: 'noAnswer' };

type MenuAnswer = { status: string; message: string };

const meaningOf = ({ status, message }: MenuAnswer): MenuStatus =>
  status === 'SUCCESS'
    ? { kind: 'open' }
    : status === 'FORCE_UPDATE'
      ? { kind: 'forceUpdate' }
      : { kind: 'refused', message };

const usualUserType = () => (loginStore.userType === 'L' ? 'LENDER' : 'BORROWER_NEW');

/** Without a user type it is a purchase that asks: its answer serves the next one, and no other menu's does. */
export async function checkStatusMenu(menu: TransactionIdentity, userType?: string): Promise<MenuStatus> {
  const answer = await postAPI(Endpoints.STATUS_MENU, {
    fields: {
      menuName: menu.name,
      deviceType: appPlatform() === 'ios' ? 'IOS' : 'ANDROID',
      userType: userType ?? usualUserType(),
      appVersion: VERSION_APK,
    },
    identity: menu,
  });
  if (answer.kind === 'none') return { kind: 'noAnswer' };
  if (userType === undefined) remember(menu, answer);
  return meaningOf(answer);
}

/** The last answer for a menu, without asking again; the app forgets them whenever it comes to the foreground. */
export function knownStatusMenu(menu: TransactionIdentity): MenuStatus | undefined {
  const entry = verificationStore.verificationUpdateData.find(isOf(menu));
  return (
    entry &&
    meaningOf({
      status: entry.data.verificationUpdateResponseStatus,
      message: entry.data.verificationUpdateResponseMessage,
    })
  );
}

const isOf =
  ({ type, name }: TransactionIdentity) =>
  (entry: { menu: { type: string; name: string } }) =>
    entry.menu.type === type && entry.menu.name === name;

function remember(menu: TransactionIdentity, { status, message }: MenuAnswer) {
  const others = verificationStore.verificationUpdateData.filter(entry => !isOf(menu)(entry));
  const data = {
    verificationUpdateResponseMessage: message,
    verificationUpdateResponseStatus: status,
    verificationUpdateServerError: true,
    verificationUpdateServerLoaded: true,
  };
  verificationStore.verificationUpdateData = [...others, { menu, data }];
}

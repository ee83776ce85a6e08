/*
 * Starts sessions for known phones, hands out keys for a right password, and keeps track of which
 * phone an account belongs to. The account's device entry is the shared state: binding renews its
 * token and marks it as bound, signing off removes it, and the checks compare a caller's udid or
 * token with it. Accounts are found by the username or phone number in the request.
 */
import { randomBytes } from 'node:crypto';
import { Endpoints as E } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import { TransactionIdentities } from '../../src/network/transactionIdentities';
import type { Account } from '../accounts';
import type { Area, Call } from '../area';
import { readSecret, refusePassword } from '../credentials';
import { bareReply, plainReply, refusal, reply } from '../reply';
import { sessionProof } from '../sessionProof';
import { endSessions, startSession } from '../sessions';

const OTHER_DEVICE = 'Anda sudah login di perangkat lain';
const OLDEST_APP = [3, 0, 0];

const MINUTE = 60_000;
/** So many minutes may lie between a phone's clock and this one. */
const MOST_MINUTES = 10;

function provesDevice({ telephone, device }: Account, proof: string): boolean {
  if (!device) return false;
  // Tries 21 times, one for each minute from ten before to ten after now, and for each both the
  // udid and the token. A phone whose clock is seven minutes slow matches at -7.
  for (let minutes = -MOST_MINUTES; minutes <= MOST_MINUTES; minutes++) {
    const time = Date.now() + minutes * MINUTE;
    if ([device.udid, device.token].some(holder => proof === sessionProof(telephone, holder, time))) return true;
  }
  return false;
}

/**
 * Binding tells the push token of a phone, and ends the sessions from before; only a sign-in moves the account to another
 * phone.
 */
function bindDevice({ request, world }: Call) {
  const account = world.accountOf(request.phoneNumber);
  const device = account?.device;
  if (!device || device.udid !== asText(request.udid)) return bareReply({ status: 'FAILED' });
  // This follows the udid check, so a call from another phone fails without ending a session.
  endSessions(world, account);
  // A call without a token keeps the one already known.
  device.token = asText(request.token) || device.token;
  device.bound = true;
  return bareReply({ status: 'SUCCESS' });
}

function isTooOld(version: string): boolean {
  const parts = version.split('.').map(Number);
  for (const [index, oldest] of OLDEST_APP.entries()) {
    // The first part that differs decides, and missing parts count as 0. So 2.9.9 is too old
    // because 2 is below 3, while 3 equals 3.0.0 and 3.1 is newer.
    const part = parts[index] ?? 0;
    if (part !== oldest) return part < oldest;
  }
  return false;
}

export const session: Area = {
  [E.SESSION]: ({ request, world }) => {
    const account = world.accountOf(request.username);
    // An unknown account and a proof that doesn't match get the same answer.
    if (!account || !provesDevice(account, asText(request.data))) return refusal(OTHER_DEVICE);
    return plainReply({
      data: startSession(world, account),
      sessionTime: world.settings.sessionSeconds,
      maxIdleTime: world.settings.idleSeconds,
    });
  },

  [E.Mervani]: ({ request, data, account: signedIn, world }) => {
    // The account of a running session goes before the username in the request.
    const account = signedIn ?? world.accountOf(request.username);
    if (!account) return refusal('Akun tidak dikenal.');
    return refusePassword(account, readSecret(data.password)) ?? reply({ key: randomBytes(16).toString('hex') });
  },

  [E.SINGLE_LOGIN_CHECKING]: ({ request, world }) => {
    const device = world.accountOf(request.username)?.device;
    // An account without a device, or no account at all, doesn't count as signed in elsewhere.
    const elsewhere = device && device.token !== asText(request.token);
    return elsewhere ? refusal(OTHER_DEVICE, 'FORCE_SIGN_IN') : reply();
  },

  [E.DEVICE_CHECKING]: ({ request, world }) => {
    const device = world.accountOf(request.phoneNumber)?.device;
    // The udid alone isn't enough: the phone must also have been bound.
    return bareReply({ status: device?.bound && device.udid === asText(request.udid) ? 'EXISTS' : 'NOT_EXISTS' });
  },
  [E.DEVICE_INSERT]: bindDevice,
  [E.DEVICE_ACTIVE]: bindDevice,
  [E.DEVICE_INACTIVE]: ({ request, world }) => {
    const account = world.accountOf(request.phoneNumber);
    if (!account?.device || account.device.token !== asText(request.token)) return bareReply({ status: 'FAILED' });
    endSessions(world, account);
    // Without a device the account can't prove itself for a session or be bound again, until a
    // sign-in sets a new one.
    account.device = undefined;
    return bareReply({ status: 'SUCCESS' });
  },

  [E.STATUS_MENU]: ({ request, identity }) => {
    const known = Object.values(TransactionIdentities).some(({ name }) => name === request.menuName);
    // The menu must be one of the known identities and also the one that issued this call. Only
    // then does the app's version count.
    if (!known || identity?.iss !== request.menuName) return refusal('Menu tidak tersedia.');
    return isTooOld(asText(request.appVersion))
      ? refusal('Perbarui aplikasi ke versi terbaru.', 'FORCE_UPDATE')
      : reply();
  },
};

import { decodeLegacy } from '../src/core/cipher';
import { settings } from '../src/core/settings';
import { asText } from '../src/network/readAnswer';
import { type Account, MOST_WRONG_PASSWORDS, MOST_WRONG_PINS } from './accounts';
import { type Reply, refusal, reply } from './reply';
import { stateOf } from './world';

/** Passwords, and most PINs, arrive in the legacy cipher inside the enciphered data. */
export const readSecret = (value: unknown): string => {
  const text = asText(value);
  return text && decodeLegacy(text, settings.legacyCipherKey);
};

const BLOCKED_PIN = 'PIN Anda diblokir karena terlalu sering salah. Setel ulang PIN lewat email Anda.';
const BLOCKED_ACCOUNT = 'Akun Anda diblokir karena kata sandi terlalu sering salah. Setel ulang lewat email Anda.';

/** A refusal, or nothing when the PIN is right. Wrong ones count, whichever screen asked. */
export function refusePin(account: Account, pin: string): Reply | undefined {
  if (!account.pin) return refusal('Anda belum memiliki PIN.');
  if (account.wrongPins >= MOST_WRONG_PINS) return refusal(BLOCKED_PIN, 'BLOCK_PIN');
  if (pin === account.pin) {
    account.wrongPins = 0;
    return undefined;
  }
  account.wrongPins++;
  const left = MOST_WRONG_PINS - account.wrongPins;
  return left > 0 ? refusal(`PIN salah. Kesempatan tersisa ${left}.`) : refusal(BLOCKED_PIN, 'BLOCK_PIN');
}

/** Whether the account's PIN was given for a purchase that doesn't bring it along; it serves one. */
export const pinProofOf = stateOf((_account: Account) => ({ isGiven: false }));

export function refusePassword(account: Account, password: string, message = 'Kata sandi salah.'): Reply | undefined {
  if (account.wrongPasswords >= MOST_WRONG_PASSWORDS) return refusal(BLOCKED_ACCOUNT, 'BLOCK_ACCOUNT_LOGON');
  if (password === account.password) {
    account.wrongPasswords = 0;
    return undefined;
  }
  account.wrongPasswords++;
  return account.wrongPasswords < MOST_WRONG_PASSWORDS
    ? refusal(message)
    : refusal(BLOCKED_ACCOUNT, 'BLOCK_ACCOUNT_LOGON');
}

export const accepted = (refused: Reply | undefined): Reply => refused ?? reply();

import { encryptOld } from '../core/cryptoHelpers';
import type { Answer } from './answer';
import { postAPIEncryptBackgroundV2, postAPIEncryptV2 } from './clients';
import { Endpoints } from './endpoints';
import { operatingSystem } from './operatingSystem';

/** Asks whether this is the signed-in account's password; `quiet` when the borrower doesn't know about the question. */
export async function checkPassword(password: string, { quiet = false } = {}): Promise<Answer> {
  const post = quiet ? postAPIEncryptBackgroundV2 : postAPIEncryptV2;
  return post(Endpoints.VALIDATION_PASSWORD_IS_MATCH, {
    data: { password: await encryptOld(password), operatingSystem: operatingSystem(), accountCategory: 'B' },
  });
}

/*
 * Lets somebody choose a new PIN or password through a mailed link. Sending stores a random ticket
 * with the account and the kind of secret, and the page finds them again by that ticket, so both
 * must be given the same world. A valid form changes the account, removes the ticket and records
 * an effect.
 */
import { randomBytes } from 'node:crypto';
import type { Account } from '../accounts';
import { isGoodPassword, isPin, PASSWORD_RULE } from '../validity';
import { stateOf, type World } from '../world';
import { page } from './html';

type Secret = 'pin' | 'password';

/** Links into these pages open in the app: it asks for this prefix when it starts. */
export const RESET_PATH = '/kelvora/reset/';

const linksOf = stateOf((_world: World) => new Map<string, { account: Account; secret: Secret }>());

export function sendReset(world: World, account: Account, secret: Secret, address: string) {
  // Sixteen bytes give 32 hex characters, which need no escaping in a path.
  const ticket = randomBytes(16).toString('hex');
  linksOf(world).set(ticket, { account, secret });
  // The address must not end in a slash, as the prefix begins with one.
  const link = `${address}${RESET_PATH}${ticket}`;
  const name = secret === 'pin' ? 'PIN' : 'kata sandi';
  world.send({ kind: 'email', to: account.email, text: `Setel ulang ${name} Anda lewat tautan ini: ${link}`, link });
}

/** The page behind a link: a form first, then what became of it. A link works once. */
export function resetPage(world: World, ticket: string, form?: URLSearchParams): string {
  const link = linksOf(world).get(ticket);
  if (!link)
    return page(
      'Tautan tidak berlaku',
      '<p>Tautan ini sudah dipakai atau tidak dikenal. Minta yang baru lewat aplikasi.</p>',
    );
  const { account, secret } = link;
  const [name, rule] = secret === 'pin' ? ['PIN', 'PIN terdiri dari 6 angka.'] : ['kata sandi', PASSWORD_RULE];
  const value = form?.get('secret') ?? '';
  const fits = secret === 'pin' ? isPin(value) : isGoodPassword(value);
  // On the first visit there is no form, so nothing is changed and the empty form is shown.
  if (form && fits && value === form.get('again')) {
    account[secret] = value;
    // Only the counter of the secret that was reset starts again; the other keeps its count.
    if (secret === 'pin') account.wrongPins = 0;
    else account.wrongPasswords = 0;
    // Removed only after success, so a mistyped entry can be corrected through the same link.
    linksOf(world).delete(ticket);
    world.effects.push({ kind: secret === 'pin' ? 'pinReset' : 'passwordReset', telephone: account.telephone });
    return page(
      `Setel ulang ${name}`,
      `<p>Berhasil. Silakan kembali ke aplikasi dan masuk dengan ${name} yang baru.</p>`,
    );
  }
  // A value that breaks the rule is reported first; the mismatch is told only once the value
  // itself fits.
  const error = form ? `<p class="error" role="alert">${fits ? 'Kedua isian tidak sama.' : rule}</p>` : '';
  return page(
    `Setel ulang ${name}`,
    `<p>${rule}</p>${error}<form method="post"><label>${name} baru<input name="secret" type="password" autocomplete="new-password" required></label><label>Ulangi ${name} baru<input name="again" type="password" autocomplete="new-password" required></label><button>Simpan</button></form>`,
  );
}

/*
 * Checks, creates, changes and resets PINs, passwords and email addresses. A change made with the
 * old secret takes effect at once on the account and is noted in `world.effects`; a forgotten
 * secret is left as it is, and a link goes out through sendReset. Handlers wrapped in `signedIn`
 * act on the account of the session, while the notices and the forgotten password find theirs by
 * what the request names. The notices are requests of their own, so a change by itself pushes
 * nothing.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import { type Area, type Handler, signedIn } from '../area';
import { accepted, pinProofOf, readSecret, refusePassword, refusePin } from '../credentials';
import { sendReset } from '../pages/reset';
import { notification } from '../pushes';
import { refusal, reply } from '../reply';
import { accountWithEmail, isEmail, isGoodPassword, isPin, PASSWORD_RULE } from '../validity';

const PIN_RULE = 'PIN harus 6 angka.';

/** The notices that follow a change go to the phone of the account as push messages. */
const notice =
  (title: string, body: string): Handler =>
  ({ request, world }) => {
    // The username is tried first and the email second, so a request may carry just one of them.
    const account = world.accountOf(request.username) ?? accountWithEmail(world, request.email);
    if (!account) return refusal('Akun tidak dikenal.');
    const token = account.device?.token;
    // An account that no phone holds gets no push, yet the answer is still a success.
    if (token) world.push({ token, data: notification({ type: 'MESSAGE', title, body }) });
    return reply();
  };

/**
 * Serves the requests with and without a login alike, so it finds the account by the email sent
 * and doesn't look at the session.
 */
const forgotPassword: Handler = ({ data, world, address }) => {
  const account = accountWithEmail(world, data.emailUsername);
  if (!account) return refusal('Email tidak terdaftar.');
  sendReset(world, account, 'password', address);
  return reply({ responseMessage: 'Tautan untuk menyetel ulang kata sandi sudah dikirim ke email Anda.' });
};

export const credentials: Area = {
  [E.IS_HAVE_PIN]: ({ request, account, world }) =>
    (account ?? world.accountOf(request.username))?.pin ? reply() : refusal('Anda belum memiliki PIN.'),
  [E.VALIDATION_PIN]: signedIn(({ account, data }) => {
    const refused = refusePin(account, asText(data.pin));
    // Written on both outcomes: a wrong PIN also takes back the proof that an earlier right one
    // gave.
    pinProofOf(account).isGiven = !refused;
    return accepted(refused);
  }),
  [E.VALIDATION_PASSWORD]: signedIn(({ account, data }) =>
    accepted(refusePassword(account, readSecret(data.password))),
  ),
  [E.VALIDATION_PASSWORD_IS_MATCH]: signedIn(({ account, data }) =>
    accepted(refusePassword(account, readSecret(data.password))),
  ),

  [E.CREATE_PIN]: signedIn(({ account, data, world }) => {
    const pin = readSecret(data.pin);
    // Creating works once. An account that has a PIN must go through the change, which asks for
    // the old one, or through a reset link.
    if (account.pin) return refusal('Anda sudah memiliki PIN.');
    if (!isPin(pin)) return refusal(PIN_RULE);
    account.pin = pin;
    world.effects.push({ kind: 'pinCreated', telephone: account.telephone });
    return reply({ responseStatus: 'SUCCESS_CREATE_PIN', responseMessage: 'PIN berhasil dibuat' });
  }),
  [E.REQUEST_PIN]: signedIn(({ account, world, address }) => {
    sendReset(world, account, 'pin', address);
    return reply({ responseMessage: 'Tautan untuk membuat PIN sudah dikirim ke email Anda.' });
  }),
  [E.CHANGE_PIN_ENCRYPT3]: signedIn(({ account, data, world }) => {
    const pin = readSecret(data.pin);
    // The old PIN is checked before anything is said about the new one, so rule messages reach
    // only those who know it.
    const refused = refusePin(account, readSecret(data.oldPin));
    if (refused) return refused;
    if (!isPin(pin)) return refusal(PIN_RULE);
    // Has to stand before the assignment, after which the two would always be equal.
    if (pin === account.pin) return refusal('PIN baru tidak boleh sama dengan PIN lama.');
    account.pin = pin;
    world.effects.push({ kind: 'pinChanged', telephone: account.telephone });
    return reply({ responseMessage: 'PIN Anda berhasil diubah' });
  }),
  [E.FORGOT_PIN]: signedIn(({ account, data, world, address }) => {
    if (asText(data.email).toLowerCase() !== account.email.toLowerCase()) {
      return refusal('Email tidak sesuai dengan email akun Anda.');
    }
    sendReset(world, account, 'pin', address);
    return reply({ responseMessage: 'Tautan untuk menyetel ulang PIN sudah dikirim ke email Anda.' });
  }),

  [E.CHANGE_EMAIL2]: signedIn(({ account, data, world }) => {
    const email = asText(data.newEmail).toLowerCase();
    if (!isEmail(email)) return refusal('Email tidak valid.');
    if (accountWithEmail(world, email)) return refusal('Email sudah terdaftar.');
    account.email = email;
    // The earlier confirmation was for the old address. From here on the profile reports
    // isValidEmail as 'FALSE'.
    account.emailVerified = false;
    world.effects.push({ kind: 'emailChanged', telephone: account.telephone });
    return reply({ responseMessage: 'Email Anda berhasil diubah' });
  }),
  [E.CHANGE_PASSWORDS_ENCRYPT3]: signedIn(({ account, data, world }) => {
    const password = readSecret(data.newPassword);
    // Gives its own words for a wrong password, since this form has two password fields and the
    // user must know that the old one is meant.
    const refused = refusePassword(account, readSecret(data.currentPassword), 'Kata sandi lama salah.');
    if (refused) return refused;
    if (!isGoodPassword(password)) return refusal(PASSWORD_RULE);
    account.password = password;
    world.effects.push({ kind: 'passwordChanged', telephone: account.telephone });
    return reply({ responseMessage: 'Kata sandi Anda berhasil diubah' });
  }),
  [E.FORGOT_PASSWORD_EMAIL]: forgotPassword,
  [E.FORGOT_PASSWORD_EMAIL_NO_LOGIN]: forgotPassword,

  [E.PUSH_NOTIF_LOGIN]: notice('Login baru', 'Akun Anda dipakai masuk di perangkat baru.'),
  [E.PUSH_NOTIF_CHANGE_PIN]: notice('PIN diubah', 'PIN akun Anda baru saja diubah.'),
  [E.PUSH_NOTIF_CHANGE_EMAIL]: notice('Email diubah', 'Email akun Anda baru saja diubah.'),
  [E.PUSH_NOTIF_CHANGE_PASSWORD]: notice('Kata sandi diubah', 'Kata sandi akun Anda baru saja diubah.'),
  [E.PUSH_NOTIF_RESET_PASSWORD]: notice('Setel ulang kata sandi', 'Tautan sudah dikirim ke email Anda.'),
};

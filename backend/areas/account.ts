/*
 * Answers the requests around signing in, signing up and the user's own profile. Sign-in checks
 * the password, then records the phone as the holder of the account and ends the sessions of an
 * earlier phone. Sign-up relies on two steps done before it: a telephone number proven by OTP and
 * an uploaded selfie that nobody owns yet. Both the sign-in and the profile answer are built by
 * `describe`, so a field added there reaches both. Changes go straight into the shared `world`.
 */
import { Endpoints as E } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import { type Account, createAccount } from '../accounts';
import { type Area, type Handler, signedIn } from '../area';
import { readSecret, refusePassword } from '../credentials';
import { banks } from '../lookups';
import { fileOf } from '../pictures';
import { idCardNumberOf } from '../registration/people';
import { recordOf } from '../registration/records';
import { sections } from '../registration/sections';
import { refusal, reply } from '../reply';
import { endSessions } from '../sessions';
import { accountWithEmail, isEmail, isGoodPassword, isPhoneNumber, PASSWORD_RULE } from '../validity';
import type { World } from '../world';
import { savingsOf } from './home';
import { unreadOf } from './inbox';
import { isProven, spendProof } from './otp';

/**
 * Used alike for an unknown number, a missing push token and a wrong password, so the words don't
 * show which of them was at fault.
 */
const WRONG_SIGN_IN = 'Nomor handphone atau kata sandi salah.';

/** The account that loans are paid out to; the partner bank's until another is saved. */
function bankOf(account: Account, world: World) {
  // Nothing may be saved yet, and a saved bank id may match no bank, so name and number each have
  // their own fallback. For 081200000001 the number is "10" plus the last eight digits:
  // 1000000001.
  const saved = recordOf(sections.bank, { account, world });
  const bank = banks.find(({ bankId }) => bankId === saved?.bankId);
  return {
    bankName: bank?.bankName ?? 'BANK PRAVENKO',
    accountNumber: saved?.nomorRekening ?? `10${account.telephone.slice(-8)}`,
  };
}

/**
 * Lists its fields one by one instead of spreading the account, which keeps the password and the
 * PIN out of the answer. Yes and no travel as the texts 'TRUE' and 'FALSE', not as booleans.
 */
const describe = (account: Account, world: World) => ({
  availableCash: savingsOf(account).saldo,
  prepaidReseller: account.state === 'new' || account.state === 'noPin' ? 'FALSE' : 'TRUE',
  flag: 'OK',
  telephone: account.telephone,
  type: 'BORROWER',
  ...bankOf(account, world),
  responseStatus: 'SUCCESS',
  isValidEmail: account.emailVerified ? 'TRUE' : 'FALSE',
  codeBank: '451',
  name: account.name,
  idCardNumber: idCardNumberOf(account),
  userType: account.userType,
  responseMessage: 'Berhasil',
  virtualAccount: `88${account.telephone}`,
  email: account.email,
});

const login: Handler = ({ data, world }) => {
  const account = world.accountOf(data.username);
  // The push token is required because later notices to this account are sent to it.
  const token = asText(data.token);
  if (!account || !token) return refusal(WRONG_SIGN_IN);
  const refused = refusePassword(account, readSecret(data.password), WRONG_SIGN_IN);
  if (refused) return refused;
  const udid = asText(data.udid);
  // Another phone takes the account over: the earlier one has to sign in again.
  if (account.device?.udid !== udid) endSessions(world, account);
  // The right side is worked out before the assignment, so it still sees the earlier device. A
  // phone that signs in again keeps its `bound` mark and gets its new token; another phone starts
  // unbound.
  account.device = { token, udid, bound: account.device?.udid === udid && account.device.bound };
  return reply({ data: describe(account, world) });
};

/**
 * The number of the person who referred the user is optional: left empty it passes, but once given
 * it must belong to an account. That refusal carries its own status, which sets it apart from a
 * fault in the user's own number.
 */
const checkPhone: Handler = ({ request, world }) => {
  const phone = asText(request.phoneNumber);
  const reference = asText(request.numberReference);
  if (!isPhoneNumber(phone)) return refusal('Nomor handphone tidak valid.');
  if (world.accountOf(phone)) return refusal('Nomor handphone sudah terdaftar.');
  return reference && !world.accountOf(reference)
    ? refusal('Nomor yang mereferensikan tidak terdaftar.', 'PHONE_REFERENCE_DOESNT_EXISTS')
    : reply();
};

/**
 * All checks come before the first change, so a refused sign-up leaves the OTP proof and the photo
 * usable for another try. The number and the email are checked again here, since earlier checks
 * are separate requests and someone else may have registered in between.
 */
const signUp: Handler = ({ data, world }) => {
  const telephone = asText(data.phoneNumber);
  const email = asText(data.email).toLowerCase();
  const password = readSecret(data.password);
  // Trimmed before its length is tested, so that spaces don't count towards the three characters.
  const name = asText(data.name).trim();
  // The upload happens before the account exists, so the photo has no owner at first. Sign-up sets
  // one, and a photo that has an owner is refused, which keeps one selfie from serving two
  // accounts.
  const photo = fileOf(world, data.photoId);
  if (!isProven(world, telephone)) return refusal('Nomor handphone belum diverifikasi dengan kode OTP.');
  if (!isPhoneNumber(telephone) || world.accountOf(telephone)) return refusal('Nomor handphone sudah terdaftar.');
  if (!isEmail(email) || accountWithEmail(world, email)) return refusal('Email sudah terdaftar atau tidak valid.');
  if (!isGoodPassword(password)) return refusal(PASSWORD_RULE);
  if (name.length < 3) return refusal('Nama tidak valid.');
  if (!photo || photo.owner) return refusal('Foto selfie belum diunggah.');
  spendProof(world, telephone);
  photo.owner = telephone;
  world.accounts.push({
    ...createAccount({ telephone, password, pin: '', name, email, state: 'new' }),
    photoId: photo.id,
  });
  world.effects.push({ kind: 'accountCreated', telephone });
  return reply({ responseMessage: 'Pendaftaran berhasil' });
};

const texts = {
  reference: {
    hover: 'Nomor Handphone',
    contact: 'Nomor handphone ini akan menjadi username Kelvora Anda.',
    referenceBy: 'Anda direferensikan?',
    title: 'Masukkan nomor handphone yang mereferensikan Anda menggunakan Kelvora (jika ada).',
    done: 'Selesai',
    detail: [
      'Masukkan nomor handphone teman Anda yang mereferensikan Anda menggunakan Kelvora.',
      'Pengisian referensi nomor handphone ini tidak wajib diisi / opsional.',
    ],
  },
  password: { password: PASSWORD_RULE, passwordExample: 'Contoh: Sawah2026' },
};

/**
 * Entries without `signedIn` must work before there is a session, as in signing in or filling in
 * the sign-up form. The profile needs the account of a running session.
 */
export const account: Area = {
  [E.BORROWER_LOGIN_ENCRYPT]: login,

  [E.USERINFO3]: signedIn(({ account, world }) =>
    reply({
      data: {
        ...describe(account, world),
        notificationStatus: 'TRUE',
        profilPhotoId: account.photoId,
        totalUnreadMessage: unreadOf(account),
      },
    }),
  ),

  [E.CHECK_CONTACT_NUMBER]: checkPhone,
  [E.CHECK_EMAIL]: ({ request, world }) => {
    if (!isEmail(asText(request.email))) return refusal('Email tidak valid.');
    return accountWithEmail(world, request.email) ? refusal('Email sudah terdaftar.') : reply();
  },
  [E.CHECK_PASSWORD]: ({ request }) =>
    isGoodPassword(asText(request.password))
      ? reply()
      : refusal('Kata sandi belum memenuhi syarat.', 'INVALID_PASSWORD'),
  // Any form other than 'password', a missing one included, gets the texts about the referring
  // number.
  [E.GET_REFERENCE_TEXT]: ({ request }) => reply(request.form === 'password' ? texts.password : texts.reference),
  [E.SIGN_UP_BORROWER]: signUp,
};

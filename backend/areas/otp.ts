/*
 * Sends one-time codes by SMS or e-mail and checks what is typed in. Each world keeps one entry
 * per phone number or e-mail address: `send` writes it, and `check` either counts a wrong entry in
 * it or stamps it as proven. A sign-up can then ask `isProven` and use the proof up with
 * `spendProof`, which drops the whole entry. A newly sent code replaces the entry, so the older
 * code and its proof stop counting.
 */
import { randomInt } from 'node:crypto';
import { Endpoints as E } from '../../src/network/endpoints';
import { asText } from '../../src/network/readAnswer';
import type { Area, Handler } from '../area';
import { plainReply, refusal, reply } from '../reply';
import { isPhoneNumber } from '../validity';
import { stateOf, type World } from '../world';

const CODE_LENGTH = 4;
const MOST_RESENDS = 5;
const MOST_WRONG = 5;
/**
 * In milliseconds, and counted from the right entry, not from the sending.
 */
const PROOF_LASTS = 15 * 60_000;
/** The phone starts its countdown a little earlier than we do. */
const GRACE = 5_000;

interface OneTimeCode {
  code: string;
  reference: string;
  /**
   * Both the expiry and the pause before a new code are measured from here. The fifth wrong entry
   * moves it forward.
   */
  sentAt: number;
  resends: number;
  wrong: number;
  provenAt?: number;
}

/** By phone number or e-mail address. */
const codesOf = stateOf((_world: World) => new Map<string, OneTimeCode>());

/**
 * The first code counts as resend 0, so the resends reach five with the sixth code.
 */
const isLocked = ({ resends, wrong }: OneTimeCode) => resends >= MOST_RESENDS || wrong >= MOST_WRONG;

/**
 * Without an entry or a proof, `provenAt` counts as 0, which lies far more than fifteen minutes
 * back, so the answer is false.
 */
export const isProven = (world: World, to: string): boolean =>
  Date.now() - (codesOf(world).get(to)?.provenAt ?? 0) < PROOF_LASTS;

/** One proof serves one sign-up. */
export const spendProof = (world: World, to: string) => codesOf(world).delete(to);

/**
 * Rounds up to whole minutes: 90 seconds reads as 2.
 */
const wait = (seconds: number) => `Tunggu ${Math.ceil(seconds / 60)} menit sebelum meminta kode baru.`;

function send(world: World, kind: 'sms' | 'email', to: string, reference: string, mark: string) {
  const { otpValidSeconds, otpLockSeconds } = world.settings;
  const last = codesOf(world).get(to);
  // The same request once more, after a lost answer: the code is on its way already.
  if (last && last.reference === reference) return plainReply({ otpTried: last.resends });
  // Stays undefined for a first code, which therefore never waits.
  const pause = last && (isLocked(last) ? otpLockSeconds : otpValidSeconds);
  // With a validity of 120 seconds, a new code is refused until 115 seconds have passed. A code
  // that was proven holds nobody up.
  if (last && pause && !last.provenAt && Date.now() - last.sentAt < pause * 1000 - GRACE) {
    return refusal(wait(pause), 'INTERVAL_OTP', { otpTried: last.resends });
  }
  // A locked entry that gets this far has served its pause or was proven, so its count starts
  // again at 0.
  const resends = last && !isLocked(last) ? last.resends + 1 : 0;
  // Draws from 0 to 9999 and pads, so 42 becomes 0042 and the length is always four.
  const code = String(randomInt(10 ** CODE_LENGTH)).padStart(CODE_LENGTH, '0');
  codesOf(world).set(to, { code, reference, sentAt: Date.now(), resends, wrong: 0 });
  world.send({
    kind,
    to,
    text: `${mark} Kode OTP Kelvora Anda: ${code}. Jangan beritahukan kepada siapa pun.`.trim(),
    code,
  });
  return plainReply({ otpTried: resends });
}

/**
 * The two endpoints differ only in how they find the entry, by phone number or by reference;
 * `find` is that difference.
 */
const check =
  (find: (codes: Map<string, OneTimeCode>, data: Record<string, unknown>) => OneTimeCode | undefined): Handler =>
  ({ data, world }) => {
    const sent = find(codesOf(world), data);
    if (!sent) return refusal('Minta kode OTP terlebih dahulu.', 'FAILED', { otpTried: 0 });
    const { otpValidSeconds } = world.settings;
    // Here the grace works in the borrower's favour: a code valid for 120 seconds is accepted up
    // to 125.
    const late = Date.now() - sent.sentAt > otpValidSeconds * 1000 + GRACE;
    // After five wrong entries even the right code is turned down. A right entry isn't used up:
    // repeating it in time renews the proof.
    if (sent.wrong < MOST_WRONG && !late && asText(data.otp) === sent.code) {
      sent.provenAt = Date.now();
      return plainReply({ otpTried: sent.wrong });
    }
    // A late code is refused before the counting, so it doesn't add to the wrong entries.
    if (late) return refusal('Kode OTP sudah tidak berlaku. Minta kode baru.', 'FAILED', { otpTried: sent.wrong });
    // Entries during a lock-out neither raise the count nor move `sentAt`, so trying on doesn't
    // lengthen the pause.
    if (sent.wrong < MOST_WRONG) {
      sent.wrong++;
      // A lock-out runs from the entry that caused it.
      if (sent.wrong === MOST_WRONG) sent.sentAt = Date.now();
    }
    const message = sent.wrong < MOST_WRONG ? 'Kode OTP salah.' : `Kode OTP salah ${MOST_WRONG} kali.`;
    return refusal(message, 'INVALID_OTP', { otpTried: sent.wrong });
  };

export const otp: Area = {
  [E.BORROWER_OTP_CONFIG]: ({ world: { settings } }) =>
    reply({
      data: {
        isOtpBorrowerReg: true,
        maxResendCode: MOST_RESENDS,
        maxResendCodeDuration: settings.otpLockSeconds,
        otpCodeLength: CODE_LENGTH,
        otpValidDuration: settings.otpValidSeconds,
        maxErrorOTP: MOST_WRONG,
        maxReuseOTP: settings.otpLockSeconds,
      },
    }),
  [E.BORROWER_OTP_SENDV3]: ({ request, data, world }) => {
    const phone = asText(data.phoneNumber);
    if (!isPhoneNumber(phone) || phone !== asText(request.phoneNumber)) return refusal('Nomor handphone tidak valid.');
    return send(world, 'sms', phone, asText(data.referenceNumber), `(${asText(data.challengeCharacter)})`);
  },
  // The address is stored in lower case. `isProven` and `spendProof` look up the text as given, so
  // their callers must pass it in lower case too.
  [E.BORROWER_OTP_SEND_BY_EMAIL]: ({ request, world }) =>
    send(world, 'email', asText(request.email).toLowerCase(), asText(request.referenceNumber), ''),
  [E.BORROWER_OTP_VALID2]: check((codes, data) => codes.get(asText(data.phoneNumber))),
  [E.BORROWER_OTP_VALID]: check((codes, data) =>
    [...codes.values()].find(({ reference }) => reference === asText(data.referenceNumber)),
  ),
};

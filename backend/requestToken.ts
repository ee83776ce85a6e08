/*
 * Decides whether a call may go ahead with the request token that it carries. The table names the
 * endpoints that need one and the identities that fit; elsewhere a call may come without a token,
 * but one that is sent is checked all the same. The result is the identity, undefined or
 * "refused", so callers must tell the text from the object.
 */
import { signToken } from '../src/core/cipher';
import { settings } from '../src/core/settings';
import { Endpoints as E } from '../src/network/endpoints';
import { asNumber, asRecord, asText } from '../src/network/readAnswer';
import { TransactionIdentities as T, type TransactionIdentity } from '../src/network/transactionIdentities';

/** Endpoints that refuse a call without a request token, and the names that it may carry. */
const required: Record<string, TransactionIdentity[]> = {
  [E.BORROWER_LOGIN_ENCRYPT]: [T.LOGIN],
  [E.USERINFO3]: [T.INFORMATION_USER_TRANSACTION],
  [E.CREATE_PIN]: [T.CREATE_PIN_TRANSACTION],
  [E.CHANGE_PIN_ENCRYPT3]: [T.CHANGE_PIN_TRANSACTION],
  [E.CHANGE_EMAIL2]: [T.CHANGE_EMAIL_TRANSACTION],
  [E.CHANGE_PASSWORDS_ENCRYPT3]: [T.CHANGE_PASSWORD_TRANSACTION],
  [E.BORROWER_WITHDRAW_DANA_PULSA2]: [T.SISA_SALDO_TRANSACTION],
  [E.BORROWER_WITHDRAW_LOAN_PAYMENT2]: [T.LOAN_PAYMENT_TRANSACTION],
  [E.BORROWER_WITHDRAW_TRANSFER_BANK2]: [T.DEPOSIT_WITHDRAW_TRANSACTION],
  [E.BORROWER_APPLY_LOAN_UPL2]: [T.CREATE_UPL_LOAN_TRANSACTION],
  [E.PURCHASE_SAVE_PLN]: [T.APPLY_PREPAID_TRANSACTION],
  [E.BORROWER_APPLY_LOAN2]: [T.CREATE_LOAN_TRANSACTION],
  [E.LOAN_SUBMIT3]: [T.CREATE_PLAFON_TRANSACTION],
  [E.BORROWER_UPGRADE_PLAFON_PROCESS2]: [T.UPGRADE_PLAFON_PROCESS_TRANSACTION],
  [E.BANK_INFO_ACCOUNT_NEW]: [T.INFO_ACCOUNT_TRANSACTION],
  [E.APPLY_LOAN_AGRICULTURE]: [T.CREATE_AGRICULTURE_LOAN_TRANSACTION, T.CREATE_PETERNAK_LOAN_TRANSACTION],
  [E.CREATE_LOAN_PAYLATER]: [T.CREATE_PAYLATER_LOAN_TRANSACTION],
  [E.OMBREVIX_LOAN_LIST_SUBMIT]: [T.CREATE_PLAFON_TRANSACTION],
  [E.OMBREVIX_SUBMIT_LOAN]: [T.CREATE_LOAN_TRANSACTION],
  [E.CHAT_SENDMESSAGEPOST]: [T.CHAT_TRANSACTION],
  [E.STATUS_MENU]: Object.values(T),
};

/**
 * A part that is absent or doesn't parse gives an empty record instead of an error, so a malformed
 * token ends as "refused" below.
 */
const decode = (part: string | undefined): Record<string, unknown> => {
  try {
    return asRecord(JSON.parse(Buffer.from(part ?? '', 'base64url').toString()));
  } catch {
    return {};
  }
};

/** The identity that a call may act under, `undefined` when it needs none, or "refused". */
export function checkRequestToken(path: string, token: string | undefined) {
  const allowed = required[path];
  if (!token) return allowed ? 'refused' : undefined;
  const claims = decode(token.split('.')[1]);
  // `iat` and `exp` count seconds, while signing takes milliseconds.
  const issuedAt = asNumber(claims.iat) ?? 0;
  const identity = { sub: asText(claims.sub), iss: asText(claims.iss) };
  // Signing the same claims again must give the same token: that checks the signature and every claim at once.
  const genuine = token === signToken(identity, settings.jwtSigningKey, issuedAt * 1000);
  // A token without `exp` counts as expired since 1970.
  const expired = Date.now() / 1000 > (asNumber(claims.exp) ?? 0);
  // Type and name must match within one entry; a type from one and a name from another don't fit.
  const fits = !allowed || allowed.some(({ type, name }) => type === identity.sub && name === identity.iss);
  return genuine && !expired && fits ? identity : 'refused';
}

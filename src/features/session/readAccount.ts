import { asFilled, asFlag, asNumber, asReceived, asText, recordOf } from '../../network/readAnswer';

const text = (sent: unknown) => asText(sent) || null;

const details = {
  bankName: text,
  accountNumber: text,
  responseStatus: text,
  name: text,
  idCardNumber: text,
  userType: text,
  responseMessage: text,
  virtualAccount: text,
  email: text,
  // Kept as they come.
  availableCash: asReceived,
  prepaidReseller: asReceived,
  flag: asReceived,
  type: asReceived,
  isValidEmail: asReceived,
  codeBank: asReceived,
};

/** What a login tells about the account, as `loginStore` keeps it. */
export const readDetails = recordOf(details);

/** The account that this phone has kept; nothing without a telephone number. */
export const readAccount = recordOf({
  ...details,
  telephone: asFilled,
  password: text,
  session: text,
  sessionTimeInMilliseconds: kept => asNumber(kept) ?? 0,
  lastLoginDate: kept => asNumber(kept) || Date.now(),
  hasPin: asReceived,
  isBound: asFlag,
});

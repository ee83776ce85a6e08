// Values of the deployment. The bundler puts them in at build time, so each `process.env.…` must be written out.
// .env.example tells what each is for.

const isRelease = process.env.EXPO_PUBLIC_RELEASE === '1';
const faults: string[] = [];

/** The given value; outside a release a missing one is replaced by one that is of no use anywhere else. */
function setting(name: string, given: string | undefined, development: string, fits: RegExp, rule: string) {
  if (!given) {
    if (isRelease) faults.push(`${name} is missing`);
    return development;
  }
  if (!fits.test(given)) faults.push(`${name} must be ${rule}`);
  if (isRelease && given === development) faults.push(`${name} is the development value`);
  return given;
}

/** An address. In a release it must be a secure one. */
function address(name: string, given: string | undefined, development: string) {
  const [fits, rule] = isRelease
    ? [/^https:\/\/[^/\s]+/, 'an address that begins with https://']
    : [/^https?:\/\/[^/\s]+/, 'an address that begins with http:// or https://'];
  return setting(name, given, development, fits, rule).replace(/\/+$/, '');
}

function wait(given: string | undefined, usual: number) {
  const milliseconds = Number(given || Number.NaN);
  return milliseconds >= 0 ? milliseconds : usual;
}

const LOCAL_BACK_END = 'http://127.0.0.1:4000';
/** "page" stands for the address that the browser loaded the app from. */
const givenOrigin = process.env.EXPO_PUBLIC_SERVER_ORIGIN;
const origin = address(
  'EXPO_PUBLIC_SERVER_ORIGIN',
  givenOrigin === 'page' ? (globalThis.location?.origin ?? LOCAL_BACK_END) : givenOrigin,
  LOCAL_BACK_END,
);

const productionOrigin = address(
  'EXPO_PUBLIC_PRODUCTION_ORIGIN',
  process.env.EXPO_PUBLIC_PRODUCTION_ORIGIN,
  'https://production.invalid',
);

const office = setting(
  'EXPO_PUBLIC_OFFICE_POSITION',
  process.env.EXPO_PUBLIC_OFFICE_POSITION,
  '-6.2000,106.8000',
  /^-?\d+(\.\d+)?,-?\d+(\.\d+)?$/,
  'a latitude and a longitude in degrees, with a comma between them',
).split(',');

const firstWait = process.env.EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT;

export const settings = {
  isRelease,
  origin,
  /** Key of first-generation request data, links and the key exchange. */
  longKey: setting(
    'EXPO_PUBLIC_LONG_KEY',
    process.env.EXPO_PUBLIC_LONG_KEY,
    'dev-only:this+key/opens_nothing!real#',
    /^[!-~]{37}$/,
    '37 printable characters without spaces',
  ),
  /** Key of the character cipher for passwords and PINs. */
  legacyCipherKey: setting(
    'EXPO_PUBLIC_LEGACY_CIPHER_KEY',
    process.env.EXPO_PUBLIC_LEGACY_CIPHER_KEY,
    'developmentOnlyLegacyCipherKey0123456789abcdefghijklmnopqrs',
    /^[A-Za-z0-9]{59}$/,
    '59 letters and digits',
  ),
  jwtSigningKey: setting(
    'EXPO_PUBLIC_JWT_SIGNING_KEY',
    process.env.EXPO_PUBLIC_JWT_SIGNING_KEY,
    'DE7E10D0DE7E10D0DE7E10D0DE7E10D0DE7E10D0',
    /^[0-9A-F]{40}$/,
    '40 hexadecimal digits in capitals',
  ),
  fileLinkKey: setting(
    'EXPO_PUBLIC_FILE_LINK_KEY',
    process.env.EXPO_PUBLIC_FILE_LINK_KEY,
    'developmentOnly123',
    /^[A-Za-z0-9]{18}$/,
    '18 letters and digits',
  ),
  /** Takes remote log lines. The address itself is a secret. */
  logWebhook: address('EXPO_PUBLIC_LOG_WEBHOOK', process.env.EXPO_PUBLIC_LOG_WEBHOOK, `${origin}/_control/log`),
  /** The "auth" header of a signed-in second-generation call. */
  authWord: process.env.EXPO_PUBLIC_AUTH_WORD || 'ulinca',
  /** Where people reach the service as long as the server has not said so itself. */
  helpEmail: setting(
    'EXPO_PUBLIC_HELP_EMAIL',
    process.env.EXPO_PUBLIC_HELP_EMAIL,
    'bantuan@contoh.id',
    /^[^@\s]+@[^@\s]+$/,
    'an e-mail address',
  ),
  helpTelephone: setting(
    'EXPO_PUBLIC_HELP_TELEPHONE',
    process.env.EXPO_PUBLIC_HELP_TELEPHONE,
    '021 555 0100',
    /^\+?[\d ]{4,}$/,
    'a phone number of digits and spaces',
  ),
  officePosition: { latitude: Number(office[0]), longitude: Number(office[1]) },
  /** Milliseconds before the first one-device check of a run, while the device registration settles. */
  firstSingleLoginWait: { android: wait(firstWait, 3000), ios: wait(firstWait, 5000) },
  /** Milliseconds before a failed load is asked for once more. */
  retryDelay: wait(process.env.EXPO_PUBLIC_RETRY_DELAY, 3000),
} as const;

// Names and rules only: a value may be a secret.
if (faults.length) throw new Error(`This build can't start. Its settings have faults: ${faults.join('; ')}.`);

export const SERVER_WEB = `${origin}/`;
const API_PATH = 'borrower/json/';
export const SERVER = SERVER_WEB + API_PATH;
export const SERVER_FACE = SERVER_WEB;
export const FILE_LOAD = `${SERVER_WEB}kelvora/cms/UploadFileAction_showContentPDF.action?`;
export const VERSION_BACKEND = '25';
export const VERSION_APK = '3.0.12';
/** The address of the live service; log lines tell by it whether they come from there. */
export const PRODUCTION_SERVER = `${productionOrigin}/${API_PATH}`;

import { address, EMAIL, isRelease, refuseFaults, setting, TELEPHONE, wait } from './readSetting';

// Values of the deployment. The bundler puts them in at build time, so each `process.env.…` must be written out.
// .env.example tells what each is for.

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

const office = setting('EXPO_PUBLIC_OFFICE_POSITION', process.env.EXPO_PUBLIC_OFFICE_POSITION, '-6.2000,106.8000', [
  /^-?\d+(\.\d+)?,-?\d+(\.\d+)?$/,
  'a latitude and a longitude in degrees, with a comma between them',
]).split(',');

const firstWait = process.env.EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT;

export const settings = {
  isRelease,
  origin,
  /** The long key: for the data of most requests (see `network/clients`), links and the key exchange. */
  longKey: setting('EXPO_PUBLIC_LONG_KEY', process.env.EXPO_PUBLIC_LONG_KEY, 'dev-only:this+key/opens_nothing!real#', [
    /^[!-~]{37}$/,
    '37 printable characters without spaces',
  ]),
  /** Key of the character cipher for passwords and PINs. */
  legacyCipherKey: setting(
    'EXPO_PUBLIC_LEGACY_CIPHER_KEY',
    process.env.EXPO_PUBLIC_LEGACY_CIPHER_KEY,
    'developmentOnlyLegacyCipherKey0123456789abcdefghijklmnopqrs',
    [/^[A-Za-z0-9]{59}$/, '59 letters and digits'],
  ),
  jwtSigningKey: setting(
    'EXPO_PUBLIC_JWT_SIGNING_KEY',
    process.env.EXPO_PUBLIC_JWT_SIGNING_KEY,
    'DE7E10D0DE7E10D0DE7E10D0DE7E10D0DE7E10D0',
    [/^[0-9A-F]{40}$/, '40 hexadecimal digits in capitals'],
  ),
  fileLinkKey: setting('EXPO_PUBLIC_FILE_LINK_KEY', process.env.EXPO_PUBLIC_FILE_LINK_KEY, 'developmentOnly123', [
    /^[A-Za-z0-9]{18}$/,
    '18 letters and digits',
  ]),
  /** Takes remote log lines. The address itself is a secret. */
  logWebhook: address('EXPO_PUBLIC_LOG_WEBHOOK', process.env.EXPO_PUBLIC_LOG_WEBHOOK, `${origin}/_control/log`),
  /** The "auth" header of a signed-in request whose data travel under the push token. */
  authWord: process.env.EXPO_PUBLIC_AUTH_WORD || 'ulinca',
  /** Where people reach the service as long as the server has not said so itself. */
  helpEmail: setting('EXPO_PUBLIC_HELP_EMAIL', process.env.EXPO_PUBLIC_HELP_EMAIL, 'bantuan@contoh.id', EMAIL),
  officePosition: { latitude: Number(office[0]), longitude: Number(office[1]) },
  /** Sites of the service's maker and its partners. */
  sites: {
    company: address('EXPO_PUBLIC_COMPANY_SITE', process.env.EXPO_PUBLIC_COMPANY_SITE, 'https://company.example'),
    partnerBank: address(
      'EXPO_PUBLIC_PARTNER_BANK_SITE',
      process.env.EXPO_PUBLIC_PARTNER_BANK_SITE,
      'https://bank.example',
    ),
    insurer: address('EXPO_PUBLIC_INSURER_SITE', process.env.EXPO_PUBLIC_INSURER_SITE, 'https://insurance.example'),
    points: address('EXPO_PUBLIC_POINTS_SITE', process.env.EXPO_PUBLIC_POINTS_SITE, 'https://points.example'),
  },
  paymentGatewayHost: setting(
    'EXPO_PUBLIC_PAYMENT_GATEWAY_HOST',
    process.env.EXPO_PUBLIC_PAYMENT_GATEWAY_HOST,
    'gateway.example',
    [/^[\w.-]+$/, 'a host name'],
  ),
  /** The app's own pages in the stores, where an update is to be had. */
  storePages: {
    android: address(
      'EXPO_PUBLIC_ANDROID_STORE_PAGE',
      process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE,
      'https://store.example/android',
    ),
    ios: address('EXPO_PUBLIC_IOS_STORE_PAGE', process.env.EXPO_PUBLIC_IOS_STORE_PAGE, 'https://store.example/ios'),
  },
  /** Without a key, as in development, the install-attribution service is told nothing. */
  attribution: {
    developerKey: setting('EXPO_PUBLIC_ATTRIBUTION_KEY', process.env.EXPO_PUBLIC_ATTRIBUTION_KEY, '', [
      /^[A-Za-z0-9]{22}$/,
      '22 letters and digits',
    ]),
    iosAppId: setting('EXPO_PUBLIC_IOS_APP_ID', process.env.EXPO_PUBLIC_IOS_APP_ID, '', [/^\d+$/, 'digits only']),
  },
  /** How other banks name the one that takes the instalments, and the owner of its virtual accounts. */
  repaymentBank: {
    code: setting('EXPO_PUBLIC_REPAYMENT_BANK_CODE', process.env.EXPO_PUBLIC_REPAYMENT_BANK_CODE, '000', [
      /^\d{3}$/,
      'three digits',
    ]),
    owner: setting('EXPO_PUBLIC_REPAYMENT_OWNER', process.env.EXPO_PUBLIC_REPAYMENT_OWNER, 'XYZ', [
      /^[A-Z]{3}$/,
      'three capital letters',
    ]),
  },
  /** Fills in the texts about the collateral loan. Borrowers send money to the wallet, so development has none. */
  collateralPartner: {
    wallet: setting('EXPO_PUBLIC_PARTNER_WALLET', process.env.EXPO_PUBLIC_PARTNER_WALLET, '', [
      /^0x[0-9A-Fa-f]{40}$/,
      '0x and 40 hexadecimal digits',
    ]),
    email: setting('EXPO_PUBLIC_PARTNER_EMAIL', process.env.EXPO_PUBLIC_PARTNER_EMAIL, 'mitra@contoh.id', EMAIL),
    phone: setting(
      'EXPO_PUBLIC_PARTNER_TELEPHONE',
      process.env.EXPO_PUBLIC_PARTNER_TELEPHONE,
      '021 555 0101',
      TELEPHONE,
    ),
    messenger: setting('EXPO_PUBLIC_PARTNER_MESSENGER', process.env.EXPO_PUBLIC_PARTNER_MESSENGER, '@contoh', [
      /^\S+$/,
      'a name without spaces',
    ]),
    signatureProvider: setting(
      'EXPO_PUBLIC_SIGNATURE_PROVIDER',
      process.env.EXPO_PUBLIC_SIGNATURE_PROVIDER,
      'signature.example',
      [/^[\w.-]+$/, 'a host name'],
    ),
  },
  /** Milliseconds before the first one-device check of a run, while the device registration settles. */
  firstSingleLoginWait: { android: wait(firstWait, 3000), ios: wait(firstWait, 5000) },
  /** Milliseconds before a failed load is asked for once more. */
  retryDelay: wait(process.env.EXPO_PUBLIC_RETRY_DELAY, 3000),
} as const;

refuseFaults();

export const SERVER_WEB = `${origin}/`;
const API_PATH = 'borrower/json/';
export const SERVER = SERVER_WEB + API_PATH;
export const SERVER_FACE = SERVER_WEB;
export const FILE_LOAD = `${SERVER_WEB}kelvora/cms/UploadFileAction_showContentPDF.action?`;
export const VERSION_BACKEND = '25';
/** The app's version, in its phone projects, too. */
export const VERSION_APK = '3.0.12';
/** The address of the live service; log lines tell by it whether they come from there. */
export const PRODUCTION_SERVER = `${productionOrigin}/${API_PATH}`;

/*
 * Loads the settings afresh under made-up environments, because the module reads its variables and
 * refuses faulty ones while it is being loaded. The cases start from an empty environment, a
 * complete release, or that release with one setting spoiled. The last test runs Expo's config
 * command in a process of its own, to see that the build stops at such a fault as well.
 */
import { spawnSync } from 'node:child_process';

// The tests' own waits aren't those of the app.
const { EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT: _, ...given } = process.env;

function load(environment: Record<string, string>): typeof import('./settings') {
  process.env = { ...given, ...environment };
  let loaded: typeof import('./settings') | undefined;
  // The variables must be in place before the require. The separate registry makes the module run
  // again; otherwise a second load would return the constants of the first.
  jest.isolateModules(() => {
    loaded = require('./settings');
  });
  return loaded as typeof import('./settings');
}
// A load leaves its environment behind, so the next test starts from the outer one again, still
// without the wait.
afterEach(() => {
  process.env = given;
});

const release = {
  EXPO_PUBLIC_RELEASE: '1',
  EXPO_PUBLIC_SERVER_ORIGIN: 'https://api.example.com/',
  EXPO_PUBLIC_PRODUCTION_ORIGIN: 'https://api.example.com',
  EXPO_PUBLIC_LONG_KEY: '!'.repeat(37),
  EXPO_PUBLIC_LEGACY_CIPHER_KEY: 'a'.repeat(59),
  EXPO_PUBLIC_JWT_SIGNING_KEY: 'A'.repeat(40),
  EXPO_PUBLIC_FILE_LINK_KEY: 'b'.repeat(18),
  EXPO_PUBLIC_LOG_WEBHOOK: 'https://chat.example.com/hook/1',
  EXPO_PUBLIC_HELP_EMAIL: 'help@example.com',
  EXPO_PUBLIC_OFFICE_POSITION: '-7.25,112.75',
  EXPO_PUBLIC_COMPANY_SITE: 'https://company.test',
  EXPO_PUBLIC_PARTNER_BANK_SITE: 'https://bank.test',
  EXPO_PUBLIC_INSURER_SITE: 'https://insurer.test',
  EXPO_PUBLIC_POINTS_SITE: 'https://points.test',
  EXPO_PUBLIC_PAYMENT_GATEWAY_HOST: 'pay.test',
  EXPO_PUBLIC_ANDROID_STORE_PAGE: 'https://store.test/app?id=kelvora',
  EXPO_PUBLIC_IOS_STORE_PAGE: 'https://store.test/app/1',
  EXPO_PUBLIC_ATTRIBUTION_KEY: 'c'.repeat(22),
  EXPO_PUBLIC_IOS_APP_ID: '1',
  EXPO_PUBLIC_REPAYMENT_BANK_CODE: '123',
  EXPO_PUBLIC_REPAYMENT_OWNER: 'ABC',
  EXPO_PUBLIC_PARTNER_WALLET: `0x${'a'.repeat(40)}`,
  EXPO_PUBLIC_PARTNER_EMAIL: 'loans@partner.test',
  EXPO_PUBLIC_PARTNER_TELEPHONE: '021 555 0198',
  EXPO_PUBLIC_PARTNER_MESSENGER: '@partner',
  EXPO_PUBLIC_SIGNATURE_PROVIDER: 'sign.test',
};

test('without an environment the app talks to the local back end', () => {
  const { SERVER, settings } = load({});
  expect(SERVER).toBe('http://127.0.0.1:4000/borrower/json/');
  expect(settings.firstSingleLoginWait).toEqual({ android: 3000, ios: 5000 });
  // One variable sets the wait of both platforms. "0" must count as given, not as missing: ios
  // gets 0 instead of 5000.
  expect(load({ EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT: '0' }).settings.firstSingleLoginWait.ios).toBe(0);
});

test('a complete release starts', () => {
  const { SERVER, PRODUCTION_SERVER, settings } = load(release);
  expect(SERVER).toBe('https://api.example.com/borrower/json/');
  // One origin ends in a slash and the other doesn't, yet both must give the same address, with a
  // single slash before the path.
  expect(PRODUCTION_SERVER).toBe(SERVER);
  expect(settings.longKey).toBe(release.EXPO_PUBLIC_LONG_KEY);
  expect(settings.officePosition).toEqual({ latitude: -7.25, longitude: 112.75 });
});

test.each([
  [{ EXPO_PUBLIC_LONG_KEY: '' }, 'EXPO_PUBLIC_LONG_KEY is missing'],
  [{ EXPO_PUBLIC_SERVER_ORIGIN: 'http://api.example.com' }, 'EXPO_PUBLIC_SERVER_ORIGIN must be an address'],
  [{ EXPO_PUBLIC_FILE_LINK_KEY: 'developmentOnly123' }, 'EXPO_PUBLIC_FILE_LINK_KEY is the development value'],
  [{ EXPO_PUBLIC_PARTNER_WALLET: '0xabc' }, 'EXPO_PUBLIC_PARTNER_WALLET must be 0x and 40 hexadecimal digits'],
  [{ EXPO_PUBLIC_ATTRIBUTION_KEY: '' }, 'EXPO_PUBLIC_ATTRIBUTION_KEY is missing'],
  [{ EXPO_PUBLIC_JWT_SIGNING_KEY: 'secret' }, 'EXPO_PUBLIC_JWT_SIGNING_KEY must be 40 hexadecimal digits'],
])('a release with %j is refused, without a secret in the message', (fault, message) => {
  expect(() => load({ ...release, ...fault })).toThrow(message);
  // This tells most in the last row, where the faulty value is the word itself: the message may
  // name the setting and its rule, but not what was given. It would also pass if nothing were
  // thrown, so the line before it is needed.
  expect(() => load({ ...release, ...fault })).not.toThrow('secret');
});

test('a release with a faulty setting is not built', () => {
  const build = (fault = {}) =>
    spawnSync(process.execPath, ['node_modules/expo/bin/cli', 'config', '--json'], {
      encoding: 'utf8',
      env: {
        ...given,
        ...release,
        BUILD_NUMBER: '1',
        GOOGLE_SERVICES_JSON: 'a.json',
        GOOGLE_SERVICES_PLIST: 'a.plist',
        ...fault,
      },
    });
  // The sound build comes first: it shows that the command works with these variables, so that the
  // error below comes from the fault alone.
  expect(JSON.parse(build().stdout).version).toBe(load({}).VERSION_APK);
  expect(build({ EXPO_PUBLIC_REPAYMENT_OWNER: 'abc' }).stderr).toContain(
    'EXPO_PUBLIC_REPAYMENT_OWNER must be three capital letters',
  );
});

// Set here: inside a test it would come too late.
process.env.TZ = 'Asia/Jakarta';
// Tests wait for nothing that only gives a server time.
process.env.EXPO_PUBLIC_RETRY_DELAY = '0';
process.env.EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT = '0';

const preset = require('jest-expo/jest-preset');

const [firstIgnored, ...otherIgnored] = preset.transformIgnorePatterns;

module.exports = {
  ...preset,
  testMatch: ['<rootDir>/{src,backend,scripts}/**/*.test.{ts,tsx}'],
  // Platform modules bring a stand-in (name.sim.ts) that tests find first.
  moduleFileExtensions: ['sim.ts', 'sim.tsx', 'ts', 'tsx', 'js', 'jsx', 'json'],
  transformIgnorePatterns: [firstIgnored.replace('(?!(', '(?!(mobx|@noble|'), ...otherIgnored],
  // Its own clean-up of globals never ends on what the tests leave.
  testEnvironmentOptions: { globalsCleanup: 'off' },
  // A busy machine is no fault of the app.
  testTimeout: 30_000,
  setupFiles: [...preset.setupFiles, './jest.setup.js'],
};

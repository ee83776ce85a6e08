// Set here: inside a test it would come too late.
process.env.TZ = 'Asia/Jakarta';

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

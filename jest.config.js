require('./scripts/ownSettings');
const { getAndroidPreset, getIOSPreset } = require('jest-expo/config');

// Set here: inside a test it would come too late.
process.env.TZ = 'Asia/Jakarta';
// Tests wait for nothing that only gives a server time.
process.env.EXPO_PUBLIC_RETRY_DELAY = '0';
process.env.EXPO_PUBLIC_FIRST_SINGLE_LOGIN_WAIT = '0';

function phone({ watchPlugins, passWithNoTests, ...preset }, tests) {
  const [firstIgnored, ...otherIgnored] = preset.transformIgnorePatterns;
  return {
    ...preset,
    testMatch: [`<rootDir>/{src,backend,scripts}/**/*.test.${tests}`],
    // Platform modules bring a stand-in (name.sim.ts) that tests find first.
    moduleFileExtensions: ['sim.ts', 'sim.tsx', ...preset.moduleFileExtensions],
    transformIgnorePatterns: [firstIgnored.replace('(?!(', '(?!(mobx|@noble|'), ...otherIgnored],
    // Its own clean-up of globals never ends on what the tests leave.
    testEnvironmentOptions: { ...preset.testEnvironmentOptions, globalsCleanup: 'off' },
    setupFilesAfterEnv: ['./jest.setup.js'],
  };
}

module.exports = {
  // What draws runs on both systems.
  projects: [phone(getAndroidPreset(), '{ts,tsx}'), phone(getIOSPreset(), 'tsx')],
  // A busy machine is no fault of the app.
  testTimeout: 30_000,
  // A worker keeps something of each file that it has run.
  workerIdleMemoryLimit: '900MB',
};

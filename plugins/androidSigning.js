const { withAppBuildGradle } = require('expo/config-plugins');

// Read when the release is built, so that no password is written into the project.
const KEYS = '    signingConfigs {\n';
const RELEASE_KEY = `        release {
            def keystore = System.getenv('ANDROID_KEYSTORE')
            if (keystore) storeFile rootDir.toPath().resolveSibling(keystore).toFile()
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }
`;
const RELEASE = /(buildTypes \{[\s\S]*?\n {8}release \{[\s\S]*?signingConfig signingConfigs\.)debug/;

/** Signs releases with the key that the environment names, in place of the one for development. */
module.exports = config =>
  withAppBuildGradle(config, mod => {
    const { contents } = mod.modResults;
    if (contents.includes(RELEASE_KEY)) return mod;
    if (!contents.includes(KEYS) || !RELEASE.test(contents)) {
      throw new Error('androidSigning: the build of the Android app looks different now.');
    }
    mod.modResults.contents = contents.replace(RELEASE, '$1release').replace(KEYS, KEYS + RELEASE_KEY);
    return mod;
  });

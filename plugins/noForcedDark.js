const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

// Some makers' dark mode turns the colours of apps that have none, and signs vanish. Android knows the word since 10.
const ITEM = { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' };

module.exports = config =>
  withAndroidStyles(config, mod => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    if (!AndroidConfig.Styles.getStyleParent(mod.modResults, parent)) {
      throw new Error('noForcedDark: the theme of the Android app has another name now.');
    }
    mod.modResults = AndroidConfig.Styles.assignStylesValue(mod.modResults, { add: true, ...ITEM, parent });
    return mod;
  });

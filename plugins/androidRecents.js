const { withMainActivity } = require('expo/config-plugins');

// The app covers itself when it is left, but React Native draws no more by the time that Android takes its picture.
const START = '    super.onCreate(null)\n';
const NO_PICTURE = '    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)\n';

/** Keeps the account out of the phone's list of apps. */
module.exports = config =>
  withMainActivity(config, mod => {
    const { contents } = mod.modResults;
    if (contents.includes(NO_PICTURE)) return mod;
    if (!['import android.os.Build\n', START].every(place => contents.includes(place))) {
      throw new Error('androidRecents: the window of the Android app looks different now.');
    }
    mod.modResults.contents = contents.replace(START, START + NO_PICTURE);
    return mod;
  });

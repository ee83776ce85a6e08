const { AndroidConfig, withAndroidManifest, withMainActivity } = require('expo/config-plugins');

// For these Android would make the window anew, and what was typed would be gone. React Native takes them as they come.
const CHANGES = ['fontScale', 'fontWeightAdjustment', 'density', 'locale', 'layoutDirection', 'grammaticalGender'];

const withChanges = config =>
  withAndroidManifest(config, mod => {
    const window = AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$;
    const known = window['android:configChanges'].split('|');
    window['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|');
    return mod;
  });

const IMPORT = 'import android.os.Build\n';
const START = '    super.onCreate(null)\n  }\n';
// 1. The link that once started the app opens no more when Android brings the ended app back.
// 2. The app covers itself when it is left, but React Native draws no more by the time that Android takes its picture.
// 3. React Native drops a link that comes before its script runs; the script then asks for the window's own.
const OURS = `    val isBack = savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isBack) intent.data = null
    super.onCreate(null)
    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)
  }

  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** Keeps what was typed when letters get larger, opens each link once, and keeps the account out of the list of apps. */
module.exports = config =>
  withMainActivity(withChanges(config), mod => {
    const { contents } = mod.modResults;
    if (contents.includes(OURS)) return mod;
    if (![IMPORT, START].every(place => contents.includes(place))) {
      throw new Error('androidWindow: the window of the Android app looks different now.');
    }
    mod.modResults.contents = contents.replace(IMPORT, `import android.content.Intent\n${IMPORT}`).replace(START, OURS);
    return mod;
  });

const { withAppDelegate } = require('expo/config-plugins');

// The plugins of both services know only older forms of this file, and merely warn.
const START = 'let delegate = ReactNativeDelegate()';
const PUSH = `FirebaseApp.configure()
    `;
const END = `}

class ReactNativeDelegate`;
// Expo tells React Native of no link with which a scene connects to the running app: after a message, or a long rest.
const LINKS = `
  public override func application(
    _ app: UIApplication,
    open url: URL,
    options: [UIApplication.OpenURLOptionsKey: Any] = [:]
  ) -> Bool {
    AppsFlyerAttribution.shared().handleOpen(url, options: options)
    return super.application(app, open: url, options: options)
  }

  public override func application(
    _ application: UIApplication,
    continue userActivity: NSUserActivity,
    restorationHandler: @escaping ([UIUserActivityRestoring]?) -> Void
  ) -> Bool {
    AppsFlyerAttribution.shared().continue(userActivity, restorationHandler: nil)
    if let scene = window?.windowScene { RCTLinkingManager.scene(scene, continue: userActivity) }
    return super.application(application, continue: userActivity, restorationHandler: restorationHandler)
  }
`;

// Only a scene starts React Native, and a message brings none. The window of a scene that comes later takes its place.
const MESSAGES = `
  public override func application(
    _ application: UIApplication,
    didReceiveRemoteNotification userInfo: [AnyHashable: Any],
    fetchCompletionHandler completionHandler: @escaping (UIBackgroundFetchResult) -> Void
  ) {
    if window == nil {
      window = UIWindow()
      reactNativeFactory?.startReactNative(withModuleName: "main", in: window, launchOptions: nil)
    }
    super.application(application, didReceiveRemoteNotification: userInfo, fetchCompletionHandler: completionHandler)
  }
`;

const insertBefore = (contents, place, text) => {
  if (contents.includes(text)) return contents;
  if (!contents.includes(place)) throw new Error('iosServices: the start of the iOS app looks different now.');
  return contents.replace(place, () => text + place);
};

/** Starts the push service, and the app for a message; tells install attribution of the links that open the app. */
module.exports = config =>
  withAppDelegate(config, mod => {
    const started = insertBefore(mod.modResults.contents, START, PUSH);
    mod.modResults.contents = insertBefore(insertBefore(started, END, LINKS), END, MESSAGES);
    return mod;
  });

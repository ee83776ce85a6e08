const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { withKnownFunctions } = require('./scripts/knownFunctions');
const { withLateFiles } = require('./scripts/lateFiles');

const NAVIGATION = '@react-navigation/';
// Parts of libraries that the app never uses in a browser, but whose neighbours would bring them with its first script.
const UNUSED = [
  // All of the toolkit, for one optional thing.
  { in: `${NAVIGATION}stack/lib/module/views/InteractionManager.js`, module: 'react-native-web/dist/index' },
  // Both long lists come with `Animated`.
  { in: 'react-native/Animated/Animated.js', module: './components/AnimatedFlatList' },
  { in: 'react-native/Animated/Animated.js', module: './components/AnimatedSectionList' },
  // Screens draw their own headers.
  { in: `${NAVIGATION}stack/lib/module/index.js`, module: './views/Header/Header.js' },
  { in: `${NAVIGATION}stack/lib/module/views/Header/HeaderContainer.js`, module: './Header.js' },
  { in: `${NAVIGATION}elements/lib/module/index.js`, module: './Header/Header.js' },
  { in: `${NAVIGATION}elements/lib/module/index.js`, module: './Header/HeaderBackButton.js' },
  { in: `${NAVIGATION}elements/lib/module/index.js`, module: './Button.js' },
  { in: `${NAVIGATION}elements/lib/module/index.js`, module: './Badge.js' },
  // Parts of the phones' own stack.
  { in: 'react-native-screens/lib/module/index.js', module: './components/ScreenStackItem' },
  // Addresses don't open screens.
  { in: `${NAVIGATION}core/lib/module/index.js`, module: './getStateFromPath.js' },
];

const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = (context, module, platform) => {
  const isUnused = each => module === each.module && context.originModulePath.endsWith(each.in);
  if (platform === 'web' && UNUSED.some(isUnused)) return { type: 'empty' };
  return context.resolveRequest(context, module, platform);
};
// Else a change of how routeTable.ts is compiled would not reach it.
config.cacheVersion += readFileSync(require.resolve('./scripts/requireOnCall.js'), 'utf8');
// The settings are written into the code while it is compiled.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += JSON.stringify(settings.sort());
module.exports = withKnownFunctions(withLateFiles(config));

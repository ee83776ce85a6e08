const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const { withLateFiles } = require('./scripts/lateFiles');

// Libraries that bring much of the toolkit into the browser's first script for parts that the app never uses there:
// the stack asks all of it for one optional part, and `Animated` comes with both long lists.
const UNUSED = [
  { in: '@react-navigation/stack/lib/module/views/InteractionManager.js', module: 'react-native-web/dist/index' },
  { in: 'react-native/Animated/Animated.js', module: './components/AnimatedFlatList' },
  { in: 'react-native/Animated/Animated.js', module: './components/AnimatedSectionList' },
];

const config = getDefaultConfig(__dirname);
config.resolver.resolveRequest = (context, module, platform) => {
  const isUnused = each => module === each.module && context.originModulePath.endsWith(each.in);
  if (platform === 'web' && UNUSED.some(isUnused)) return { type: 'empty' };
  return context.resolveRequest(context, module, platform);
};
// Else a change of how routeTable.ts is compiled would not reach it.
config.cacheVersion += readFileSync(require.resolve('./scripts/requireOnCall.js'), 'utf8');
module.exports = withLateFiles(config);

const { getDefaultConfig } = require('expo/metro-config');
const { withKnownFunctions } = require('./scripts/knownFunctions');

const config = getDefaultConfig(__dirname);
// In browsers both long lists would come with `Animated`, and so with the first script.
const LISTS = ['./components/AnimatedFlatList', './components/AnimatedSectionList'];
config.resolver.resolveRequest = (context, module, platform) =>
  platform === 'web' && LISTS.includes(module) ? { type: 'empty' } : context.resolveRequest(context, module, platform);
// A module runs when something of it is first used: none of a screen that isn't opened, on phones too.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });
// The settings are written into the code while it is compiled.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion += JSON.stringify(settings.sort());
// While the app is developed, the bundler would take others from a file `.env` by itself.
config.resolver.blockList = [config.resolver.blockList, /[\\/]\.env[^\\/]*$/].flat();
module.exports = withKnownFunctions(config);

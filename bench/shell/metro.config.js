// Its packages are installed with the repository's.
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const packages = join(__dirname, '..', '..', 'node_modules');
const config = getDefaultConfig(__dirname);
module.exports = {
  ...config,
  watchFolders: [packages],
  resolver: { ...config.resolver, nodeModulesPaths: [packages] },
};

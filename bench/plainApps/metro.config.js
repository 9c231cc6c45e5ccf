const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '..', '..', 'node_modules')];
// The plain app's name is written into `index.js`.
config.cacheVersion = process.env.EXPO_PUBLIC_PLAIN_APP;
module.exports = config;

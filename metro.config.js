const { getDefaultConfig } = require('expo/metro-config');
const { isTrial } = require('./scripts/buildKind');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when a module that names it does: the start pays only for
// what the first screen shows.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions?.(...args);
  return { ...options, transform: { ...options?.transform, inlineRequires: true } };
};

// The bundler drops code only behind a condition that names a setting in full.
process.env.EXPO_PUBLIC_TRIAL = isTrial() ? 'yes' : '';

// Build settings are written into the modules, so a module kept from a build with other settings is no use: without
// this, a release would hold what a test build left in the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;

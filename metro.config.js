const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The bundle holds the settings of app.config.ts and knows whether the device driver is in it: bundles of other settings
// must not be taken from the cache.
const { exp } = getConfig(__dirname, { skipSDKVersionRequirement: true });
config.cacheVersion = JSON.stringify([exp, process.env.EXPO_PUBLIC_DEVICE_DRIVER]);

// Modules are evaluated when first used, so that start-up doesn't grow with the number of screens.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// The backend and the scenarios share this folder, but never the bundle. The gallery is a bundle of its own.
config.resolver.blockList = [
  ...[config.resolver.blockList ?? []].flat(),
  new RegExp(`^${__dirname}/(backend/|e2e/(?!gallery)|dist/|\\.veza/|test-results/)`),
];

module.exports = config;

import type { ExpoConfig } from 'expo/config';

/** The application id tells a build its environment at run time; see src/utils/bundleId.ts. */
const APPLICATION_IDS = {
  debug: { android: 'com.veza.app.wip', ios: 'com.veza.app.gubed' },
  staging: { android: 'com.veza.app.staging', ios: 'com.veza.app.ateb' },
  release: { android: 'com.veza.app', ios: 'com.veza.app' },
};

type Environment = keyof typeof APPLICATION_IDS;

const environment = (process.env.APP_ENVIRONMENT ?? 'debug') as Environment;
const ids = APPLICATION_IDS[environment];
if (!ids) throw new Error('APP_ENVIRONMENT is one of: ' + Object.keys(APPLICATION_IDS).join(', '));

const config: ExpoConfig = {
  name: 'Veza',
  slug: 'veza',
  scheme: 'veza',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: ids.android, versionCode: 1 },
  ios: { bundleIdentifier: ids.ios, supportsTablet: true },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
};

export default config;

const { withAppBuildGradle } = require('expo/config-plugins');

const insertCode = require('../shared/insertCode');

/** Expo signs releases with a key that everybody has. Where a setting is missing, Gradle ends here with its name instead. */
const KEY = {
  tag: 'signed-releases',
  comment: '//',
  // Behind all that the file says of signing.
  anchor: /^dependencies \{/,
  offset: 0,
  newSrc: `android.buildTypes.release.signingConfig = android.signingConfigs.create('members') {
    storeFile file(System.getenv('ANDROID_KEYSTORE') ?: 'ANDROID_KEYSTORE is not set')
    storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD') ?: 'ANDROID_KEYSTORE_PASSWORD is not set'
    keyAlias System.getenv('ANDROID_KEY_ALIAS') ?: 'ANDROID_KEY_ALIAS is not set'
    keyPassword storePassword
}`,
};

module.exports = (config) => withAppBuildGradle(config, insertCode(KEY));

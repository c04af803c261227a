const { withAppBuildGradle } = require('expo/config-plugins');

const insertCode = require('../shared/insertCode');

/**
 * Signs releases with our key. Expo would use a debug key that everybody has. If a setting is missing, Gradle stops. Its error
 * names the setting, unless it is the password.
 */
const KEY = {
  tag: 'signed-releases',
  comment: '//',
  // Inserts our code below the file's own signing settings, so that ours replace them.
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

const { withAppBuildGradle, withPodfile } = require('expo/config-plugins');

const insertCode = require('../shared/insertCode');

/**
 * Android's half brings an encoder for sound, which only its sound compression loads; the app has none. The encoder is under
 * the GPL, and its manifest allows the backups that ours forbids: the two can't be merged.
 */
const WITHOUT_SOUND = {
  tag: 'compressor-without-sound',
  comment: '//',
  anchor: /^dependencies \{/,
  offset: 0,
  newSrc: `configurations.all { exclude group: 'com.github.kaushik-naik', module: 'TAndroidLame' }`,
};

/** Xcode 26 refuses one line of the generated Swift. Newer generators write it this way. */
const MENDED_SWIFT = {
  tag: 'compressor-mended-swift',
  comment: '#',
  anchor: /^ *post_install do \|installer\|/,
  offset: 1,
  newSrc: `    bridge = File.join(__dir__, '../node_modules/react-native-compressor/nitrogen/generated/ios/swift/HybridCompressorSpec_cxx.swift')
    File.write(bridge, File.read(bridge).gsub('Bool(fromCxx: cachedCxxPart)', 'cachedCxxPart.use_count() > 0'))`,
};

/** What the video compressor needs in order to build. */
module.exports = (config) => withPodfile(withAppBuildGradle(config, insertCode(WITHOUT_SOUND)), insertCode(MENDED_SWIFT));

const { withMainApplication } = require('expo/config-plugins');

const insertCode = require('../shared/insertCode');

/**
 * A connection can die without a word, when she leaves her Wi-Fi. Android would send one request after the other into it:
 * only a ping without an answer shows that it is dead.
 */
const PING = {
  tag: 'tested-connections',
  comment: '//',
  anchor: /^ *loadReactNative\(this\)/,
  offset: 1,
  newSrc: `    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder {
      it.pingInterval(30, java.util.concurrent.TimeUnit.SECONDS)
    }`,
};

module.exports = (config) => withMainApplication(config, insertCode(PING));

const { AndroidConfig } = require('expo/config-plugins');

/** Expo gives classes 512 MB. With fewer packages than here, releases ended with "OutOfMemoryError: Metaspace". */
const MEMORY = { propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1536m' };

module.exports = AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([MEMORY]);

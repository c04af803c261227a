const { withGradleProperties, withMainActivity } = require('expo/config-plugins');

const insertCode = require('../shared/insertCode');

/**
 * Android ends an app that rests in the background. When she returns to it, the app begins with the link or the message
 * that had opened it days ago, and never hears of one that she has just pressed.
 */
const CHANGES = [
  {
    tag: 'links-open-once-new',
    comment: '//',
    anchor: /^class MainActivity/,
    offset: 1,
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
  {
    tag: 'links-open-once-old',
    comment: '//',
    anchor: /super\.onCreate\(/,
    offset: 0,
    newSrc: `    val isFromRecentApps = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecentApps) setIntent(android.content.Intent(this, javaClass))`,
  },
];

/**
 * expo-updates puts the app's start off until it is ready, in builds for members only. What Android hands over meanwhile
 * reaches no package: a pressed push message would open the app without its page.
 */
const START_AT_ONCE = { type: 'property', key: 'EX_UPDATES_ANDROID_DELAY_LOAD_APP', value: 'false' };

module.exports = (config) =>
  withGradleProperties(withMainActivity(config, insertCode(...CHANGES)), (withProperties) => {
    withProperties.modResults = withProperties.modResults.filter(({ key }) => key !== START_AT_ONCE.key).concat(START_AT_ONCE);
    return withProperties;
  });

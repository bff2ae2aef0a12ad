const { withMainActivity } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const START = 'class MainActivity : ReactActivity() {\n';
const METHOD = `${START}  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
`;

const CREATION = '  override fun onCreate(savedInstanceState: Bundle?) {\n';
const FORGETTING = `${CREATION}    val history = android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY
    if (savedInstanceState != null || (intent.flags and history) != 0)
      setIntent(android.content.Intent(this, MainActivity::class.java))
`;

/**
 * The app and its services look at the intent of the activity for a link or a push. Android keeps the one that started the
 * app. This hands on what brings the shopper back to it, of which some services have to be told, too; and it drops what
 * was followed long ago, when somebody opens the app from the list of recent ones.
 */
module.exports = (config, { tell } = {}) =>
  withMainActivity(config, (changed) => {
    const { contents } = changed.modResults;
    const hears = contents.includes(METHOD) ? contents : replaceOnce(contents, START, `${METHOD}  }\n\n`);
    const forgets = replaceOnce(hears, CREATION, FORGETTING);
    changed.modResults.contents = tell ? replaceOnce(forgets, METHOD, `${METHOD}${tell}`) : forgets;
    return changed;
  });

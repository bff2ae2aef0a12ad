const { withMainActivity } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const START = 'class MainActivity : ReactActivity() {\n';
const METHOD = `${START}  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
`;

/**
 * Services look at the intent of the activity, which stays the one that started the app. This hands on the link or the
 * push that brings the shopper back to it. Some have to be told of it, too.
 */
module.exports = (config, { tell } = {}) =>
  withMainActivity(config, (changed) => {
    const { contents } = changed.modResults;
    const hears = contents.includes(METHOD) ? contents : replaceOnce(contents, START, `${METHOD}  }\n\n`);
    changed.modResults.contents = tell ? replaceOnce(hears, METHOD, `${METHOD}${tell}`) : hears;
    return changed;
  });

/**
 * Gives the HTTP clients of both native apps no cache for responses. The Android change goes into
 * MainApplication and the iOS one into AppDelegate, each right before a line of the startup code
 * that stays in place.
 */
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const START_ON_ANDROID = '    DefaultNewArchitectureEntryPoint.releaseLevel = try {\n';
/**
 * A builder made without a context has no cache folder. The factory has to be set before the first
 * client is made.
 */
const CLIENT = `    com.facebook.react.modules.network.OkHttpClientProvider.run {
      setOkHttpClientFactory { createClientBuilder().build() }
    }
${START_ON_ANDROID}`;

const START_ON_IOS = '    let delegate = ReactNativeDelegate()\n';
/**
 * The default configuration comes with the shared cache; nil takes it away.
 */
const SESSION = `    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.default
      configuration.urlCache = nil
      return configuration
    }
${START_ON_IOS}`;

/** Otherwise each phone writes down what the servers answer: addresses, orders, the profile. No logout deletes that. */
module.exports = (config) => {
  const android = withMainApplication(config, (changed) => {
    changed.modResults.contents = replaceOnce(changed.modResults.contents, START_ON_ANDROID, CLIENT);
    return changed;
  });
  return withAppDelegate(android, (changed) => {
    changed.modResults.contents = replaceOnce(changed.modResults.contents, START_ON_IOS, SESSION);
    return changed;
  });
};

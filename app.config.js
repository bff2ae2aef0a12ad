const { withAndroidManifest, withMainApplication } = require('expo/config-plugins');
const replaceOnce = require('./phones/replaceOnce');
const services = require('./phones/services');

const VIEW = 'android.intent.action.VIEW';

/** Android tells an app only of those other apps that it has asked for. Its template asks for browsers. */
const withOtherApps = (config) =>
  withAndroidManifest(config, (given) => {
    const { manifest } = given.modResults;
    const ask = (scheme) => ({
      action: [{ $: { 'android:name': VIEW } }],
      data: [{ $: { 'android:scheme': scheme } }],
    });
    manifest.queries = [...(manifest.queries ?? []), { intent: ['tel', 'mailto', 'upi'].map(ask) }];
    return given;
  });

const NEVER_DARK = `    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )
`;

/** On a phone set to dark, Android would write white on the app's white pages wherever a text names no colour. */
const withLightPages = (config) =>
  withMainApplication(config, (given) => {
    const place = '    loadReactNative(this)\n';
    given.modResults.contents = replaceOnce(given.modResults.contents, place, NEVER_DARK + place);
    return given;
  });

/** Hosts whose links open the app. Each has to name the app in turn, in its folder ".well-known". */
const hosts = (process.env.EXPO_PUBLIC_OWN_HOSTS ?? '').split(',').filter(Boolean);

/** Completes app.json by what hangs on the settings of a build, and by what has no place there. */
module.exports = ({ config }) => ({
  ...config,
  plugins: [...(config.plugins ?? []), withOtherApps, withLightPages, ...services.plugins],
  ios: {
    ...config.ios,
    associatedDomains: hosts.map((host) => `applinks:${host}`),
    usesAppleSignIn: Boolean(process.env.EXPO_PUBLIC_APPLE_SIGN_IN),
    googleServicesFile: process.env.EXPO_PUBLIC_FIREBASE_FILE_IOS,
  },
  android: {
    ...config.android,
    googleServicesFile: process.env.EXPO_PUBLIC_FIREBASE_FILE_ANDROID,
    intentFilters: hosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },
});

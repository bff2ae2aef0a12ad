const {
  AndroidConfig,
  withAndroidManifest,
  withGradleProperties,
  withMainApplication,
} = require('expo/config-plugins');
const findMissingSettings = require('./phones/releaseSettings');
const replaceOnce = require('./phones/replaceOnce');
const services = require('./phones/services');
const withNewIntent = require('./phones/withNewIntent');
const withoutNetworkCache = require('./phones/withoutNetworkCache');
const withResource = require('./phones/withResource');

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

const FONTS = {
  Courgette: { Regular: 400 },
  Inter: { Regular: 400, Medium: 500, SemiBold: 600 },
  Roboto: { Regular: 400, Medium: 500, Bold: 700 },
};

/** Part of the phones' apps, since a phone does not redraw a text whose font comes late. */
const fonts = Object.entries(FONTS).flatMap(([name, faces]) =>
  Object.entries(faces).map(([face, weight]) => ({
    // As the styles call it. An iPhone reads that in the file.
    fontFamily: `${name}-${face}`,
    path: `@expo-google-fonts/${name.toLowerCase()}/${weight}${face}/${name}_${weight}${face}.ttf`,
    weight,
  })),
);
const embeddedFonts = {
  ios: { fonts: fonts.map(({ path }) => path) },
  android: {
    fonts: fonts.map(({ fontFamily, path, weight }) => ({ fontFamily, fontDefinitions: [{ path, weight }] })),
  },
};

/** Android 16 otherwise turns and stretches the app on tablets and open foldables. Ends with target level 37. */
const withPortrait = (config) =>
  withAndroidManifest(config, (given) => {
    const [application] = given.modResults.manifest.application;
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = [
      ...(application.property ?? []),
      { $: { 'android:name': name, 'android:value': 'true' } },
    ];
    return given;
  });

/** `allowBackup` no longer keeps Android 12 from copying the app's data to the cloud or to a new phone, logins too. */
const withoutBackup = (config) =>
  withAndroidManifest(withResource(config, 'xml/no_backup.xml'), (given) => {
    AndroidConfig.Manifest.ensureToolsAvailable(given.modResults);
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(given.modResults).$, {
      'android:dataExtractionRules': '@xml/no_backup',
      // A service may bring rules of its own.
      'tools:replace': 'android:allowBackup,android:dataExtractionRules',
    });
    return given;
  });

/** Without it Android 10 lets no app put an invoice where the shopper finds it. Others do not look at it. */
const withPublicFolder = (config) =>
  withAndroidManifest(config, (given) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(given.modResults);
    application.$['android:requestLegacyExternalStorage'] = 'true';
    return given;
  });

/** With the template's half of it, release builds of this size end in "OutOfMemoryError: Metaspace". */
const withMemory = (config) =>
  withGradleProperties(config, (given) => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(given.modResults, 'org.gradle.jvmargs', memory);
    return given;
  });

/** Hosts whose links open the app. Each has to name the app in turn, in its folder ".well-known". */
const hosts = (process.env.EXPO_PUBLIC_OWN_HOSTS ?? '').split(',').filter(Boolean);

/**
 * Builds with Facebook track whoever allows it, and have to say so. iOS wants a host named for that, which it then keeps from
 * everybody else: so only one that nothing but tracking needs, never Facebook's "graph", where logins go.
 */
const tracking = process.env.EXPO_PUBLIC_FACEBOOK_APP_ID
  ? { NSPrivacyTracking: true, NSPrivacyTrackingDomains: ['ep1.facebook.com'] }
  : undefined;

const missing = process.env.RELEASE ? findMissingSettings(process.env) : [];
if (missing.length) throw new Error(`A release needs these settings, too: ${missing.join(', ')}`);

/** Completes app.json by what hangs on the settings of a build, and by what has no place there. */
module.exports = ({ config }) => ({
  ...config,
  plugins: [
    ...(config.plugins ?? []),
    withOtherApps,
    withLightPages,
    withPortrait,
    withoutBackup,
    withoutNetworkCache,
    withPublicFolder,
    withMemory,
    withNewIntent,
    ['expo-font', embeddedFonts],
    ...services.plugins,
  ],
  ios: {
    ...config.ios,
    buildNumber: `${config.android.versionCode}`,
    // A free Apple account can't sign even an empty list.
    associatedDomains: hosts.length ? hosts.map((host) => `applinks:${host}`) : undefined,
    usesAppleSignIn: Boolean(process.env.EXPO_PUBLIC_APPLE_SIGN_IN),
    googleServicesFile: process.env.EXPO_PUBLIC_FIREBASE_FILE_IOS,
    privacyManifests: tracking,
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

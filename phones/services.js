const { existsSync } = require('node:fs');
const { join } = require('node:path');
const {
  withEntitlementsPlist,
  withInfoPlist,
  withPodfile,
  withPodfileProperties,
  withProjectBuildGradle,
} = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');
const withChatFiles = require('./withChatFiles');
const withCleverTap = require('./withCleverTap');
const withPaymentPage = require('./withPaymentPage');
const withPaymentWindow = require('./withPaymentWindow');

const given = (name) => process.env[`EXPO_PUBLIC_${name}`];

/** Swift sees these pods only as frameworks, which need React Native's sources. */
const withFrameworks = (config) =>
  withPodfileProperties(config, (changed) => {
    Object.assign(changed.modResults, {
      'ios.useFrameworks': 'static',
      'ios.buildReactNativeFromSource': 'true',
    });
    return changed;
  });

const UPI_APPS = ['tez', 'phonepe', 'paytmmp', 'credpay', 'bhim'];

/** Compiles every package against the same Android; this has to stand before React Native reads them. */
const SAME_ANDROID = `subprojects {
  afterEvaluate { project ->
    if (project.plugins.hasPlugin('com.android.library')) {
      project.android.compileSdkVersion rootProject.ext.compileSdkVersion
    }
  }
}

`;

const withRazorpay = (config) => {
  const withApps = withInfoPlist(config, (changed) => {
    changed.modResults.LSApplicationQueriesSchemes.push(...UPI_APPS);
    return changed;
  });
  return withProjectBuildGradle(withApps, (changed) => {
    const place = 'apply plugin: "expo-root-project"';
    changed.modResults.contents = replaceOnce(changed.modResults.contents, place, SAME_ANDROID + place);
    return changed;
  });
};

/** With the token in it, a release build hands Sentry what it needs to name our own lines in a report. */
const hasSentryToken = existsSync(join(__dirname, '../.env.sentry-build-plugin'));

const facebookId = given('FACEBOOK_APP_ID');
const firebaseFiles = given('FIREBASE_FILE_ANDROID') && given('FIREBASE_FILE_IOS');

/**
 * The outside services whose native parts cost a build something: weight, permissions, or a start that fails without a
 * key. Each becomes part of the phone projects only when its setting is given.
 */
const services = [
  {
    isUsed: given('RAZORPAY_KEY'),
    packages: ['react-native-customui'],
    plugins: [withRazorpay, withPaymentPage, withPaymentWindow, withFrameworks],
  },
  {
    isUsed: given('GOOGLE_CLIENT_ID') && given('GOOGLE_CLIENT_ID_IOS'),
    packages: ['@react-native-google-signin/google-signin'],
    plugins: [
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: given('GOOGLE_CLIENT_ID_IOS')?.split('.').reverse().join('.') },
      ],
      withFrameworks,
    ],
  },
  {
    isUsed: facebookId,
    packages: ['react-native-fbsdk-next'],
    plugins: [
      [
        'react-native-fbsdk-next',
        {
          appID: facebookId,
          clientToken: given('FACEBOOK_CLIENT_TOKEN'),
          displayName: 'Velora',
          scheme: `fb${facebookId}`,
          isAutoInitEnabled: true,
        },
      ],
    ],
  },
  {
    isUsed: given('APPLE_SIGN_IN'),
    packages: [],
    plugins: ['expo-apple-authentication'],
  },
  {
    isUsed: given('CRASH_REPORT_ADDRESS'),
    packages: ['@sentry/react-native'],
    plugins: hasSentryToken ? ['@sentry/react-native/expo'] : [],
  },
  {
    isUsed: given('MONITORING_TOKEN_ANDROID') || given('MONITORING_TOKEN_IOS'),
    packages: ['newrelic-react-native-agent'],
    plugins: ['newrelic-react-native-agent'],
  },
  {
    isUsed: firebaseFiles,
    packages: ['@react-native-firebase/app', '@react-native-firebase/analytics'],
    plugins: [
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      ['@react-native-firebase/analytics', { ios: { googleAppMeasurementOnDeviceConversion: true } }],
      withFrameworks,
    ],
  },
  {
    isUsed: given('ENGAGEMENT_ACCOUNT'),
    packages: ['clevertap-react-native'],
    plugins: [
      [
        withCleverTap,
        {
          account: given('ENGAGEMENT_ACCOUNT'),
          token: given('ENGAGEMENT_TOKEN'),
          region: given('ENGAGEMENT_REGION'),
          hasPushes: Boolean(firebaseFiles),
        },
      ],
      withFrameworks,
    ],
  },
  {
    isUsed: given('ATTRIBUTION_KEY_ANDROID') || given('ATTRIBUTION_KEY_IOS'),
    packages: ['react-native-appsflyer'],
    plugins: ['react-native-appsflyer'],
  },
  { isUsed: given('CHAT_APP_ID'), packages: ['react-native-freshchat-sdk'], plugins: [withChatFiles] },
  {
    isUsed: given('WEB_ANALYTICS_APP_ID'),
    packages: [
      '@adobe/react-native-aepcore',
      '@adobe/react-native-aepedge',
      '@adobe/react-native-aepedgebridge',
      '@adobe/react-native-aepedgeidentity',
    ],
    plugins: [],
  },
];

/** What a build without their keys leaves out. */
const unusedPackages = services.filter(({ isUsed }) => !isUsed).flatMap(({ packages }) => packages);

/** Some have a second native part, which Expo adds on iOS and which starts with the app. */
const withoutUnused = (config) =>
  withPodfile(config, (changed) => {
    changed.modResults.contents = changed.modResults.contents.replace(
      /use_expo_modules!(\(.*\))?/,
      `use_expo_modules!(exclude: ${JSON.stringify(unusedPackages)})`,
    );
    return changed;
  });

/** Expo asks for it in every project that holds the package, and Apple refuses the request of a free account. */
const withoutAppleSignIn = (config) =>
  withEntitlementsPlist(config, (changed) => {
    delete changed.modResults['com.apple.developer.applesignin'];
    return changed;
  });

module.exports = {
  plugins: [
    ...services.filter(({ isUsed }) => isUsed).flatMap(({ plugins }) => plugins),
    withoutUnused,
    ...(given('APPLE_SIGN_IN') ? [] : [withoutAppleSignIn]),
  ],
  unusedPackages,
};

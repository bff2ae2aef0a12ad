// Generates the projects of both phones, as a build does, and looks for what the app relies on there. Then runs the app.
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { Worker } from 'node:worker_threads';
import { openShop } from './openShop.mjs';
import { bundle, root, run } from './setUp.mjs';

const HOST = 'shop.example';
const VIEW = '<intent><action android:name="android.intent.action.VIEW"/>';
const BROWSABLE = '<category android:name="android.intent.category.BROWSABLE"/>';
const reason = (what) => `<key>NS${what}UsageDescription</key><string>`;

/** What a file must not have. */
const no = (unwanted) => ({ unwanted });

/** What the app loads by itself in a browser. */
const fonts = readFileSync(join(root, 'src/app/startup/fonts.ts'), 'utf8');

const { versionCode } = JSON.parse(readFileSync(join(root, 'app.json'), 'utf8')).expo.android;

/** What Gradle and CocoaPods are told of the packages with native code. */
const ANDROID_PACKAGES = 'android/packages.json';
const IOS_PACKAGES = 'ios/packages.json';

/** What every build needs. */
const NEEDS = {
  'android/app/src/main/AndroidManifest.xml': [
    '<uses-permission android:name="android.permission.POST_NOTIFICATIONS"/>',
    '<uses-permission android:name="android.permission.ACCESS_FINE_LOCATION"/>',
    '<uses-permission android:name="android.permission.READ_CONTACTS"/>',
    '<uses-permission android:name="android.permission.RECORD_AUDIO"/>',
    '<action android:name="android.speech.RecognitionService"/>',
    // Other apps that it can open: for calls, mails, payments and web pages
    `${VIEW}<data android:scheme="tel"/>`,
    `${VIEW}<data android:scheme="mailto"/>`,
    `${VIEW}<data android:scheme="upi"/>`,
    `${VIEW}${BROWSABLE}<data android:scheme="https"/>`,
    // Links that open it
    '<data android:scheme="velora"/>',
    'android:autoVerify="true"',
    `<data android:scheme="https" android:host="${HOST}"/>`,
    // No backup holds the login, and nothing copies it to another phone.
    'android:allowBackup="false"',
    'android:dataExtractionRules="@xml/no_backup" tools:replace="android:allowBackup,android:dataExtractionRules"',
    // Packages ask for more than the app needs.
    ...['WRITE_CONTACTS', 'SYSTEM_ALERT_WINDOW'].map(
      (name) => `<uses-permission android:name="android.permission.${name}" tools:node="remove"/>`,
    ),
    // Invoices on Android 10
    'android:requestLegacyExternalStorage="true"',
    // Upright also on tablets
    '<property android:name="android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"/>',
  ],
  'android/app/src/main/res/xml/no_backup.xml': ['<cloud-backup>', '<device-transfer>'],
  'android/app/src/main/java/com/velora/gifts/MainApplication.kt': [
    'MODE_NIGHT_NO',
    'setOkHttpClientFactory { createClientBuilder().build() }',
    ...fonts.match(/\w+-\w+(?=':)/g).map((name) => `addCustomFont(this, "${name}", `),
  ],
  // The link that brings a shopper back, and none that was followed long ago
  'android/app/src/main/java/com/velora/gifts/MainActivity.kt': [
    'setIntent(intent)',
    'FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY',
  ],
  // Room for a release build
  'android/gradle.properties': ['org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m'],
  'ios/Velora/Info.plist': [
    // As on Android: the store refuses a second build of the same number.
    `<key>CFBundleVersion</key><string>${versionCode}</string>`,
    '<string>tel</string><string>telprompt</string><string>mailto</string><string>upi</string>',
    '<string>velora</string>',
    '<key>ITSAppUsesNonExemptEncryption</key><false/>',
    ...['UserTracking', 'LocationWhenInUse', 'Camera', 'PhotoLibrary', 'Contacts'].map(reason),
    ...['Microphone', 'SpeechRecognition'].map(reason),
    ...fonts.match(/\w+\.ttf/g).map((file) => `<string>${file}</string>`),
    // iOS 27 ends an app without scenes.
    '<string>EXExpoAppSceneDelegate</string>',
  ],
  'ios/Velora/AppDelegate.swift': ['configuration.urlCache = nil'],
  'ios/Velora/Velora.entitlements': [`<string>applinks:${HOST}</string>`],
  // The first picture of the app
  'android/app/src/main/res/values/colors.xml': ['<color name="splashscreen_background">#737530</color>'],
  // Without its key, a service adds nothing.
  'ios/Podfile': ['"react-native-fbsdk-next"'],
};

const GOOGLE_KEYS = {
  GOOGLE_CLIENT_ID: '1-web.apps.googleusercontent.com',
  GOOGLE_CLIENT_ID_IOS: '1-ios.apps.googleusercontent.com',
};

/** A key for every outside service; nothing here is asked of one. */
const KEYS = {
  RAZORPAY_KEY: 'razorpay',
  ...GOOGLE_KEYS,
  FACEBOOK_APP_ID: '1234567',
  FACEBOOK_CLIENT_TOKEN: 'facebook',
  APPLE_SIGN_IN: 'on',
  CRASH_REPORT_ADDRESS: 'https://1@sentry.example/1',
  MONITORING_TOKEN_ANDROID: 'monitoring',
  FIREBASE_FILE_ANDROID: './google-services.json',
  FIREBASE_FILE_IOS: './GoogleService-Info.plist',
  ENGAGEMENT_ACCOUNT: 'engagement',
  ENGAGEMENT_TOKEN: 'token',
  ATTRIBUTION_KEY_ANDROID: 'attribution',
  CHAT_APP_ID: 'chat',
  WEB_ANALYTICS_APP_ID: 'analytics',
};

/** Files that such a build has beside them. */
const KEY_FILES = {
  '.env.sentry-build-plugin': 'SENTRY_AUTH_TOKEN=token',
  'google-services.json': '{}',
  'GoogleService-Info.plist':
    '<plist version="1.0"><dict><key>REVERSED_CLIENT_ID</key><string>app.1</string></dict></plist>',
};

/** What the projects need beyond that once there are keys. */
const NEEDS_OF_SERVICES = {
  [ANDROID_PACKAGES]: ['"react-native-customui"'],
  'android/build.gradle': [
    'project.android.compileSdkVersion rootProject.ext.compileSdkVersion',
    "chat.dependencies.add('implementation', 'androidx.localbroadcastmanager:localbroadcastmanager:1.1.0')",
  ],
  'android/app/build.gradle': [
    'com.google.firebase:firebase-messaging',
    'com.google.gms.google-services',
    '"sentry.gradle"',
  ],
  'android/app/src/main/AndroidManifest.xml': [
    '<meta-data android:name="com.facebook.sdk.ApplicationId"',
    '<meta-data android:name="CLEVERTAP_ACCOUNT_ID" android:value="engagement"/>',
    '<meta-data android:name="CLEVERTAP_NOTIFICATION_ICON" android:value="push_icon"/>',
    '<action android:name="com.google.firebase.MESSAGING_EVENT"/>',
    'android:resource="@xml/freshchat_file_provider_paths"',
    // Links open MainActivity, and the icon only LaunchActivity.
    'android:screenOrientation="portrait"><intent-filter><action android:name="android.intent.action.VIEW"/>',
    'android:theme="@style/Theme.App.SplashScreen"><intent-filter><action android:name="android.intent.action.MAIN"/>',
  ],
  'android/app/src/main/res/drawable/push_icon.xml': ['<vector'],
  'android/app/src/main/java/com/velora/gifts/LaunchActivity.kt': ['isTaskRoot'],
  'android/app/src/main/java/com/velora/gifts/MainActivity.kt': [
    // The push that brings a shopper back
    'pushNotificationClickedEvent(intent.extras)',
    'if (moveTaskToBack(false)) return',
  ],
  'android/app/src/main/java/com/velora/gifts/MainApplication.kt': [
    'ActivityLifecycleCallback.register(this)',
    'registerActivityLifecycleCallbacks(PaymentPage)',
  ],
  'ios/Podfile.properties.json': ['"ios.useFrameworks": "static"'],
  // The mended copy takes the place of the package that follows.
  'ios/Podfile': [
    ":path => 'vendor/react-native-customui'\n  config = use_native_modules!",
    // Simulators that run nothing but arm64
    "gsub(/^EXCLUDED_ARCHS.*\\n/, ''))\n    end\n  end\nend",
  ],
  'ios/vendor/react-native-customui/ios/RazorpayCustomui.m': [
    'window.windowScene = ',
    'paymentMethodsError:@{@"error" : error}',
  ],
  'ios/vendor/react-native-customui/ios/RazorpayEventEmitterCustom.h': ['#import <React/RCTEventEmitter.h>'],
  'ios/Velora/AppDelegate.swift': [
    // CleverTap asks for this delegate when it starts.
    'UNUserNotificationCenter.current().delegate = self\n    CleverTap.autoIntegrate()',
    'extension AppDelegate: UNUserNotificationCenterDelegate {',
    no('import CleverTapReact'),
    'FirebaseApp.configure()',
  ],
  'ios/Velora/Velora-Bridging-Header.h': ['@interface CleverTapReactManager', '#import <RNAppsFlyer.h>'],
  'ios/Velora/Info.plist': [
    '<string>phonepe</string>',
    '<string>com.googleusercontent.apps.1-ios</string>',
    '<string>fb1234567</string>',
    '<key>CleverTapAccountID</key><string>engagement</string>',
  ],
  'ios/Velora/PrivacyInfo.xcprivacy': [
    '<key>NSPrivacyTracking</key><true/>',
    '<string>ep1.facebook.com</string>',
  ],
  'ios/Velora.xcodeproj/project.pbxproj': ['/scripts/sentry-xcode.sh'],
  'ios/Velora/Velora.entitlements': [
    '<key>com.apple.developer.applesignin</key>',
    '<key>aps-environment</key>',
  ],
};

/** What changes when Google's sign-in is the only service, and no links open the app. */
const NEEDS_OF_GOOGLE_ALONE = {
  [ANDROID_PACKAGES]: ['"@react-native-google-signin/google-signin"', no('"react-native-customui"')],
  [IOS_PACKAGES]: ['"@react-native-google-signin/google-signin"', no('"react-native-customui"')],
  'ios/Podfile.properties.json': ['"ios.useFrameworks": "static"'],
  'ios/Velora/Info.plist': ['<string>com.googleusercontent.apps.1-ios</string>'],
  'ios/Velora/Velora.entitlements': [no('associated-domains')],
};

const settingsOf = (keys) =>
  Object.fromEntries(Object.entries(keys).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value]));

const faultOf = (text, need) => {
  if (need.unwanted) return text.includes(need.unwanted) && `must not have ${need.unwanted}`;
  return !text.includes(need) && `lacks ${need}`;
};

const findFaults = (folder, needed) =>
  Object.entries(needed).flatMap(([file, needs]) => {
    const text = readFileSync(join(folder, file), 'utf8').replace(/>\s+</g, '><');
    return needs.flatMap((need) => faultOf(text, need) || []).map((fault) => `${file} ${fault}`);
  });

/** Settings of whoever runs this are not for these projects. */
const foreign = Object.keys(process.env).filter((name) => /^(__)?EXPO_|^(RELEASE|NODE_ENV)$/.test(name));
const env = {
  ...Object.fromEntries(foreign.map((name) => [name, undefined])),
  CI: '1',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/** Asks for the packages in the words of `settings.gradle` and the Podfile. */
const listPackages = (folder, platform) => {
  const command = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', platform];
  const answer = execFileSync('node', ['--eval', "require('expo/bin/autolinking')", ...command], {
    cwd: join(folder, platform),
    env: { ...process.env, ...env },
  });
  // Gradle and CocoaPods stop at a line that something else has printed.
  JSON.parse(answer);
  writeFileSync(join(folder, platform, 'packages.json'), answer);
};

const generate = async (keys, needed) => {
  const folder = mkdtempSync(join(tmpdir(), 'velora-phones-'));
  try {
    for (const name of [
      ...['app.json', 'app.config.js', 'react-native.config.js', 'package.json', 'phones'],
      'src/assets',
    ])
      cpSync(join(root, name), join(folder, name), { recursive: true });
    for (const [name, text] of Object.entries(KEY_FILES)) writeFileSync(join(folder, name), text);
    const settings = Object.entries(settingsOf(keys)).map(([name, value]) => `${name}=${value}\n`);
    writeFileSync(join(folder, '.env.local'), settings.join(''));
    symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'), 'junction');
    const generated = await run('expo', ['prebuild', folder, '--no-install'], { env });
    if (generated.code !== 0) return generated;
    for (const platform of ['android', 'ios']) listPackages(folder, platform);
    const faults = findFaults(folder, needed);
    return { code: faults.length ? 1 : 0, output: faults.join('\n') };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
};

/** Resolves like a command: to an exit code, and what there is to say. */
export const checkPhones = async () => {
  const results = await Promise.all([
    generate({ OWN_HOSTS: HOST }, NEEDS),
    generate({ OWN_HOSTS: HOST, ...KEYS }, NEEDS_OF_SERVICES),
    generate(GOOGLE_KEYS, NEEDS_OF_GOOGLE_ALONE),
  ]);
  const failed = results.filter(({ code }) => code !== 0);
  return { code: failed.length, output: failed.map(({ output }) => output).join('\n') };
};

/** Starts the app of a phone, with every service, and looks at a gift in it. Resolves like a command, too. */
export const visitOnPhone = async (platform) => {
  const folder = mkdtempSync(join(tmpdir(), 'velora-phone-'));
  const shop = await openShop();
  try {
    const bundled = await bundle(platform, folder, settingsOf(KEYS), ['--no-bytecode']);
    if (bundled.code !== 0) return bundled;
    const name = readdirSync(folder, { recursive: true }).find((path) => /entry.*\.js$/.test(path));
    const visit = new Worker(new URL('./phone/visit.mjs', import.meta.url), {
      workerData: { file: join(folder, name), shop: shop.origin },
      stdout: true,
    });
    const [output, [code]] = await Promise.all([text(visit.stdout), once(visit, 'exit')]);
    return { code, output };
  } finally {
    await shop.close();
    rmSync(folder, { recursive: true, force: true });
  }
};

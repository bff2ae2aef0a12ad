/**
 * Builds an engagement service into both native projects: its keys, the code that starts it and
 * the handling of pushes. The export threads the config through the plugins, each of which gets
 * the same options and returns the config for the next. On Android, hasPushes decides whether the
 * messaging library, the icon and the listening service go in; the iOS plugins don't look at it.
 * Changes to native source work by finding a known line and writing it back with the additions
 * around it, so they depend on the exact text of Expo's template.
 */
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withEntitlementsPlist,
  withInfoPlist,
  withMainApplication,
} = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');
const withNewIntent = require('./withNewIntent');
const withResource = require('./withResource');

const PUSH_SERVICE = 'com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService';
const MESSAGING = "implementation 'com.google.firebase:firebase-messaging:25.0.1'";

const withKeysOnAndroid = (config, { account, token, region, hasPushes }) =>
  withAndroidManifest(config, (changed) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    const add = AndroidConfig.Manifest.addMetaDataItemToMainApplication;
    add(application, 'CLEVERTAP_ACCOUNT_ID', account);
    add(application, 'CLEVERTAP_TOKEN', token);
    // Without a region no entry is written at all, instead of one with an undefined value.
    if (region) add(application, 'CLEVERTAP_REGION', region);
    if (hasPushes) {
      // The name, without its extension, of the file that withPushIconOnAndroid copies. Both
      // depend on hasPushes, since a manifest that names an absent drawable does not build.
      add(application, 'CLEVERTAP_NOTIFICATION_ICON', 'push_icon');
      // Firebase finds the service that receives its messages by this intent filter. The app's
      // other services are kept.
      application.service = [
        ...(application.service ?? []),
        {
          $: { 'android:name': PUSH_SERVICE, 'android:exported': 'false' },
          'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
        },
      ];
    }
    return changed;
  });

const withPushIconOnAndroid = (config, { hasPushes }) =>
  hasPushes ? withResource(config, 'drawable/push_icon.xml') : config;

const withMessagingOnAndroid = (config, { hasPushes }) =>
  withAppBuildGradle(config, (changed) => {
    // The line breaks around the searched text tie it to a block at the left margin, so an
    // indented "dependencies {" does not match.
    if (hasPushes)
      changed.modResults.contents = replaceOnce(
        changed.modResults.contents,
        '\ndependencies {\n',
        `\ndependencies {\n    ${MESSAGING}\n`,
      );
    return changed;
  });

const withStartOnAndroid = (config) =>
  withMainApplication(config, (changed) => {
    // The order counts: the lifecycle callback is registered ahead of everything that
    // super.onCreate() sets off, and the React Native part follows once that is done.
    changed.modResults.contents = replaceOnce(
      changed.modResults.contents,
      '    super.onCreate()\n',
      `    com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)
    super.onCreate()
    com.clevertap.react.CleverTapRnAPI.initReactNativeIntegration(this)
`,
    );
    return changed;
  });

/** Since Android 12 the service itself hears only of the push that starts the app, not of one that reopens it. */
const withLaterPushesOnAndroid = (config) =>
  withNewIntent(config, {
    tell: `    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {
      com.clevertap.android.sdk.CleverTapAPI.getDefaultInstance(this)?.pushNotificationClickedEvent(intent.extras)
    }
`,
  });

const withKeysOnIos = (config, { account, token, region }) =>
  withInfoPlist(config, (changed) => {
    // Spreading an undefined region adds nothing, while "eu1" adds CleverTapRegion: "eu1". Keys of
    // the same names that were there before are overwritten.
    Object.assign(changed.modResults, {
      CleverTapAccountID: account,
      CleverTapToken: token,
      ...(region && { CleverTapRegion: region }),
    });
    return changed;
  });

const withPushesOnIos = (config) =>
  withEntitlementsPlist(config, (changed) => {
    // A value that the project has already, such as "production", wins over this one.
    changed.modResults['aps-environment'] ??= 'development';
    return changed;
  });

/** Part of a package that Swift can't import: its headers name those of the service in a way that frameworks forbid. */
const MANAGER = `#import <Foundation/Foundation.h>

@interface CleverTapReactManager : NSObject
+ (instancetype)sharedInstance;
- (void)applicationDidLaunchWithOptions:(NSDictionary *)options;
@end
`;

const withManagerOnIos = (config) =>
  withDangerousMod(config, [
    'ios',
    (changed) => {
      const { platformProjectRoot, projectName } = changed.modRequest;
      // This replaces the whole bridging header, so an import written there by anything earlier is
      // lost. Swift knows the class only from these declarations, so they have to agree with the
      // package's own method names.
      writeFileSync(join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`), MANAGER);
      return changed;
    },
  ]);

const IMPORT = 'import React\n';
const IMPORTS = `${IMPORT}import CleverTapSDK
import UserNotifications
`;

const FACTORY = '    let factory = ExpoReactNativeFactory(delegate: delegate)\n';
/**
 * Setting the delegate to self compiles only because PUSHES makes AppDelegate conform to the
 * protocol, so the two go in together. Swift sees applicationDidLaunchWithOptions: of MANAGER as
 * applicationDidLaunch(options:).
 */
const START = `    UNUserNotificationCenter.current().delegate = self
    CleverTap.autoIntegrate()
    CleverTapReactManager.sharedInstance()?.applicationDidLaunch(options: launchOptions)
${FACTORY}`;

const NEXT_CLASS = 'class ReactNativeDelegate: ExpoReactNativeFactoryDelegate {\n';
/**
 * An extension has to stand at the top level of a Swift file, so it goes in just before the next
 * class and not inside AppDelegate.
 */
const PUSHES = `extension AppDelegate: UNUserNotificationCenterDelegate {
  // Shows a push also while the app is open
  func userNotificationCenter(
    _ center: UNUserNotificationCenter,
    willPresent notification: UNNotification,
    withCompletionHandler completionHandler: @escaping (UNNotificationPresentationOptions) -> Void
  ) {
    completionHandler([.banner, .list, .sound])
  }

  // CleverTap hears of a tap only where this method exists
  func userNotificationCenter(
    _ center: UNUserNotificationCenter,
    didReceive response: UNNotificationResponse,
    withCompletionHandler completionHandler: @escaping () -> Void
  ) {
    completionHandler()
  }
}

${NEXT_CLASS}`;

const withStartOnIos = (config) =>
  withAppDelegate(config, (changed) => {
    // Each replacement works on the text that the one before it returned. The three places are
    // separate lines, and each new text contains its own place again.
    changed.modResults.contents = [
      [IMPORT, IMPORTS],
      [FACTORY, START],
      [NEXT_CLASS, PUSHES],
    ].reduce((contents, [place, text]) => replaceOnce(contents, place, text), changed.modResults.contents);
    return changed;
  });

/** The engagement service has to start before the app's own script, or it misses the push that opened the app. */
module.exports = (config, options) =>
  [
    withKeysOnAndroid,
    withPushIconOnAndroid,
    withMessagingOnAndroid,
    withStartOnAndroid,
    withLaterPushesOnAndroid,
    withKeysOnIos,
    withPushesOnIos,
    withManagerOnIos,
    withStartOnIos,
  ].reduce((changed, plugin) => plugin(changed, options), config);

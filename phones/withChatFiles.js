/**
 * Fits the Android project for a chat that passes files to other apps. The authority, a name
 * derived from the app's package, goes both into a string resource and into the manifest's
 * provider, and the two have to agree. Each function only registers its change, which Expo carries
 * out later, while it writes the native project.
 */
const {
  AndroidConfig,
  withAndroidManifest,
  withProjectBuildGradle,
  withStringsXml,
} = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

/**
 * The package com.example.shop gives com.example.shop.chat.
 */
const authorityOf = (config) => `${config.android.package}.chat`;

const withAuthority = (config) =>
  withStringsXml(config, (changed) => {
    const name = 'freshchat_file_provider_authority';
    const item = AndroidConfig.Resources.buildResourceItem({ name, value: authorityOf(config) });
    changed.modResults = AndroidConfig.Strings.setStringItem([item], changed.modResults);
    return changed;
  });

const PLACE = 'apply plugin: "com.facebook.react.rootproject"';
/**
 * The question mark skips a build in which Gradle has no such project. PLACE returns at the end,
 * so the line that was found stays in the file.
 */
const LIBRARY = `
findProject(':react-native-freshchat-sdk')?.afterEvaluate { chat ->
  chat.dependencies.add('implementation', 'androidx.localbroadcastmanager:localbroadcastmanager:1.1.0')
}

${PLACE}`;

/** The chat's package uses this library of Android without asking for it. */
const withLibrary = (config) =>
  withProjectBuildGradle(config, (changed) => {
    changed.modResults.contents = replaceOnce(changed.modResults.contents, PLACE, LIBRARY);
    return changed;
  });

/** Lets the camera of an Android phone hand its photo to the chat. */
const withPhotos = (config) =>
  withAndroidManifest(withAuthority(config), (changed) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    // Providers that are there already stay. This one isn't exported, so another app reaches a
    // file only through a URI with a grant.
    application.provider = [
      ...(application.provider ?? []),
      {
        $: {
          'android:name': 'androidx.core.content.FileProvider',
          'android:authorities': authorityOf(config),
          'android:exported': 'false',
          'android:grantUriPermissions': 'true',
        },
        'meta-data': [
          {
            $: {
              'android:name': 'android.support.FILE_PROVIDER_PATHS',
              'android:resource': '@xml/freshchat_file_provider_paths',
            },
          },
        ],
      },
    ];
    return changed;
  });

module.exports = (config) => withLibrary(withPhotos(config));

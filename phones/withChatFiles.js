const { AndroidConfig, withAndroidManifest, withStringsXml } = require('expo/config-plugins');

const authorityOf = (config) => `${config.android.package}.chat`;

const withAuthority = (config) =>
  withStringsXml(config, (changed) => {
    const name = 'freshchat_file_provider_authority';
    const item = AndroidConfig.Resources.buildResourceItem({ name, value: authorityOf(config) });
    changed.modResults = AndroidConfig.Strings.setStringItem([item], changed.modResults);
    return changed;
  });

/** Lets the camera of an Android phone hand its photo to the chat. */
module.exports = (config) =>
  withAndroidManifest(withAuthority(config), (changed) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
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

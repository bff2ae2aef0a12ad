const { cpSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

/** Puts `kotlin/` beside the project's own classes. */
const withClasses = (config) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const classes = join(changed.modRequest.platformProjectRoot, 'app/src/main/java/com/velora/gifts');
      cpSync(join(__dirname, 'kotlin'), classes, { recursive: true });
      return changed;
    },
  ]);

const isOfIcon = ({ category = [] }) =>
  category.some(({ $ }) => $['android:name'] === 'android.intent.category.LAUNCHER');

/** The icon opens LaunchActivity instead of MainActivity. */
const withLaunchActivity = (config) =>
  withAndroidManifest(config, (changed) => {
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults);
    const filters = main['intent-filter'] ?? [];
    if (!filters.some(isOfIcon)) return changed;
    main['intent-filter'] = filters.filter((filter) => !isOfIcon(filter));
    AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults).activity.push({
      $: {
        'android:name': '.LaunchActivity',
        'android:exported': 'true',
        'android:screenOrientation': 'portrait',
        'android:theme': '@style/Theme.App.SplashScreen',
      },
      'intent-filter': filters.filter(isOfIcon),
    });
    return changed;
  });

/** Android leaves only what an icon opens alive when its shopper goes back from the first page. */
const withStayOnBack = (config) =>
  withMainActivity(config, (changed) => {
    const start = '  override fun invokeDefaultOnBackPressed() {\n';
    const stay = `${start}      if (moveTaskToBack(false)) return\n`;
    changed.modResults.contents = replaceOnce(changed.modResults.contents, start, stay);
    return changed;
  });

const withMendedPage = (config) =>
  withMainApplication(config, (changed) => {
    const place = '    ApplicationLifecycleDispatcher.onApplicationCreate(this)\n';
    const mend = `    registerActivityLifecycleCallbacks(PaymentPage)\n${place}`;
    changed.modResults.contents = replaceOnce(changed.modResults.contents, place, mend);
    return changed;
  });

/** Keeps the page of a payment company open and readable on Android, until the shopper is through with it. */
module.exports = (config) =>
  [withClasses, withLaunchActivity, withStayOnBack, withMendedPage].reduce(
    (changed, plugin) => plugin(changed),
    config,
  );

const { cpSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod, withPodfile } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const PACKAGE = 'react-native-customui';
/** Expo looks for the app's own files everywhere else. */
const COPY = `vendor/${PACKAGE}`;

const LEVEL = '        window.windowLevel = UIWindowLevelStatusBar;\n';
const SCENE = '        window.windowScene = UIApplication.sharedApplication.delegate.window.windowScene;\n';

const withMendedCopy = (config) =>
  withDangerousMod(config, [
    'ios',
    (changed) => {
      const original = dirname(require.resolve(`${PACKAGE}/package.json`));
      const copy = join(changed.modRequest.platformProjectRoot, COPY);
      for (const part of ['ios', 'package.json', `${PACKAGE}.podspec`])
        cpSync(join(original, part), join(copy, part), { recursive: true });
      const source = join(copy, 'ios/RazorpayCustomui.m');
      writeFileSync(source, replaceOnce(readFileSync(source, 'utf8'), LEVEL, LEVEL + SCENE));
      return changed;
    },
  ]);

/** React Native leaves out a package that the Podfile has named before. */
const withCopyFirst = (config) =>
  withPodfile(config, (changed) => {
    const place = '  config = use_native_modules!(config_command)\n';
    const pod = `  pod '${PACKAGE}', :path => '${COPY}'\n`;
    changed.modResults.contents = replaceOnce(changed.modResults.contents, place, pod + place);
    return changed;
  });

/** The window of a payment company's page names no scene, and without one an iPhone does not show it. */
module.exports = (config) => withCopyFirst(withMendedCopy(config));

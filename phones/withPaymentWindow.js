const { cpSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod, withPodfile } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const PACKAGE = 'react-native-customui';
/** Expo looks for the app's Xcode project everywhere but in `vendor`, and the package has one, too. */
const COPY = `vendor/${PACKAGE}`;

const LEVEL = '        window.windowLevel = UIWindowLevelStatusBar;\n';
const SCENE = '        window.windowScene = UIApplication.sharedApplication.delegate.window.windowScene;\n';

/** Read as plain files, React's headers clash with React as a framework. */
const PLAIN_HEADER = /#import "(RCT\w+\.h)"/g;

const withMendedCopy = (config) =>
  withDangerousMod(config, [
    'ios',
    (changed) => {
      const original = dirname(require.resolve(`${PACKAGE}/package.json`));
      const copy = join(changed.modRequest.platformProjectRoot, COPY);
      for (const part of ['ios', 'package.json', `${PACKAGE}.podspec`])
        cpSync(join(original, part), join(copy, part), { recursive: true });
      const sources = join(copy, 'ios');
      for (const name of readdirSync(sources).filter((file) => /\.[hm]$/.test(file))) {
        const text = readFileSync(join(sources, name), 'utf8').replace(PLAIN_HEADER, '#import <React/$1>');
        const isPage = name === 'RazorpayCustomui.m';
        writeFileSync(join(sources, name), isPage ? replaceOnce(text, LEVEL, LEVEL + SCENE) : text);
      }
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

/**
 * The window of a payment company's page names no scene, and without one an iPhone does not show it. So the project gets a
 * copy of the package that does.
 */
module.exports = (config) => withCopyFirst(withMendedCopy(config));

const { cpSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withDangerousMod, withPodfile } = require('expo/config-plugins');
const replaceOnce = require('./replaceOnce');

const PACKAGE = 'react-native-customui';
/** Expo looks for the app's Xcode project everywhere but in `vendor`, and the package has one, too. */
const COPY = `vendor/${PACKAGE}`;

const LEVEL = '        window.windowLevel = UIWindowLevelStatusBar;\n';
const SCENE = '        window.windowScene = UIApplication.sharedApplication.delegate.window.windowScene;\n';

/** A text where a dictionary belongs, which the newest Xcodes refuse to compile */
const TEXT = 'paymentMethodsError:error]';
const DICTIONARY = 'paymentMethodsError:@{@"error" : error}]';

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
        const mended = isPage && replaceOnce(replaceOnce(text, LEVEL, LEVEL + SCENE), TEXT, DICTIONARY);
        writeFileSync(join(sources, name), mended || text);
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

const END_OF_INSTALL = '    )\n  end\nend\n';
const ALL_PROCESSORS = `    )
    Dir["#{installer.sandbox.target_support_files_root}/**/*.xcconfig"].each do |path|
      File.write(path, File.read(path).gsub(/^EXCLUDED_ARCHS.*\\n/, ''))
    end
  end
end
`;

/** The pods of the payment company exclude arm64 for the whole app, and the simulators since iOS 26 run nothing else. */
const withNewSimulators = (config) =>
  withPodfile(config, (changed) => {
    changed.modResults.contents = replaceOnce(changed.modResults.contents, END_OF_INSTALL, ALL_PROCESSORS);
    return changed;
  });

/**
 * The window of a payment company's page names no scene, and without one an iPhone does not show it. So the project gets a
 * copy of the package that does.
 */
module.exports = (config) => withNewSimulators(withCopyFirst(withMendedCopy(config)));

const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { unusedPackages } = require('./phones/services');

const config = getDefaultConfig(__dirname);

/** They stand in the transformed files, so builds with other settings or icons cannot share these. */
const buildSettings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_PROJECT_ROOT')
  .sort();
const icons = readdirSync(join(__dirname, 'src/assets/icons'), { recursive: true, withFileTypes: true })
  .filter((entry) => entry.isFile())
  .map(({ parentPath, name }) => readFileSync(join(parentPath, name), 'utf8'));
config.cacheVersion = createHash('md5')
  .update(JSON.stringify([buildSettings, icons]))
  .digest('hex');

/** Whatever has no side effects is evaluated when it is first used. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Code and start get a tenth smaller. The price: nobody sees an exported variable change.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';

/** What stands in the place of packages in a browser, where a start has to be light. */
const IN_BROWSERS = {
  '@expo/vector-icons/EvilIcons': require.resolve('./src/components/glyphs/EvilIcons.web.ts'),
  '@expo/vector-icons/Ionicons': require.resolve('./src/components/glyphs/Ionicons.web.ts'),
  '@expo/vector-icons/MaterialIcons': require.resolve('./src/components/glyphs/MaterialIcons.web.ts'),
  'expo/internal/async-require-module': require.resolve('./src/platform/lateImport.web.ts'),
};

/** What some packages need only for parts that no page draws: badges, buttons of their own, lists that move. */
const UNDRAWN = ['color', './components/AnimatedFlatList', './components/AnimatedSectionList'];
/** Those packages. Others may draw with it. */
const HAVE_UNDRAWN = /node_modules[\\/](@react-navigation|react-native-web)[\\/]/;

const replaceForBrowser = ({ originModulePath }, name) => {
  if (UNDRAWN.includes(name) && HAVE_UNDRAWN.test(originModulePath)) return { type: 'empty' };
  const filePath = IN_BROWSERS[name];
  // It may need the original.
  return filePath && filePath !== originModulePath && { type: 'sourceFile', filePath };
};

/** SDKs of services that a build has no key for stay out of it. */
config.resolver.resolveRequest = (context, name, platform) => {
  if (unusedPackages.includes(name)) return { type: 'empty' };
  // What one package imports and exports again would be there twice.
  const given = name === 'immer' ? { ...context, isESMImport: true } : context;
  return (
    (platform === 'web' && replaceForBrowser(context, name)) || context.resolveRequest(given, name, platform)
  );
};

if (process.env.ONE_TEXT) {
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) =>
    resolveRequest(context, name.replace('./src/app/entry', './scripts/oneText'), platform);
}

if (process.env.FORGIVING) {
  // Several people work in one tree: a half-written file must break only the screen that needs it.
  config.transformer.babelTransformerPath = require.resolve('./scripts/forgivingTransformer');
  const isOurs = ({ originModulePath }, name) =>
    /^(\.|@\/)/.test(name) && !originModulePath.includes('node_modules');
  const { resolveRequest } = config.resolver;
  config.resolver.resolveRequest = (context, name, platform) => {
    try {
      return resolveRequest(context, name, platform);
    } catch (error) {
      if (!isOurs(context, name)) throw error;
      console.warn(`${context.originModulePath} imports ${name}, which is missing.`);
      return { type: 'empty' };
    }
  };
}

if (process.env.EXPO_PUBLIC_TRY_OUT) {
  // Errors name the component that they come from.
  Object.assign(config.transformer.minifierConfig, { keep_fnames: true, keep_classnames: true });
}

module.exports = config;

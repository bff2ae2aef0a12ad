const { getDefaultConfig } = require('expo/metro-config');
const { unusedPackages } = require('./phones/services');

const config = getDefaultConfig(__dirname);

/** They stand in the transformed files, so builds with other settings cannot share these. */
const buildSettings = Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_') && name !== 'EXPO_PUBLIC_PROJECT_ROOT')
  .sort();
config.cacheVersion = JSON.stringify(buildSettings);

/** Whatever has no side effects is evaluated when it is first used. */
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// Code and start get a tenth smaller. The price: nobody sees an exported variable change.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';

/** SDKs of services that a build has no key for stay out of it. */
config.resolver.resolveRequest = (context, name, platform) =>
  unusedPackages.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);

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

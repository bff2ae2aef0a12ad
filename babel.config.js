// Adds the `./scripts/inlineIcons` plugin only where the caller bundles for `web` outside
// development.
module.exports = (api) => {
  const isForBrowsers = api.caller((caller) => caller?.platform === 'web' && !caller.isDev);
  return {
    presets: ['babel-preset-expo'],
    plugins: isForBrowsers ? ['./scripts/inlineIcons'] : [],
  };
};

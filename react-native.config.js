// Gradle and CocoaPods read this file without the settings of `.env.local`.
require('@expo/env').loadProjectEnv(__dirname, { silent: true });
const { unusedPackages } = require('./phones/services');

/** Native code of services that a build has no key for stays out of it. */
module.exports = {
  dependencies: Object.fromEntries(
    unusedPackages.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};

const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const OWN_SETTING = /\bownSetting\(\s*process\.env\.(\w+)/g;

/** The settings that a release lacks. Without them it would talk to the local shop, with keys that everybody knows. */
const findMissingSettings = (given) => {
  const source = readFileSync(join(__dirname, '../src/config/settings.ts'), 'utf8');
  const needed = [...source.matchAll(OWN_SETTING)].map(([, name]) => name);
  if (given.EXPO_PUBLIC_WEB_ANALYTICS_APP_ID) needed.push('EXPO_PUBLIC_IDENTITY_KEY');
  return needed.filter((name) => !given[name]);
};

module.exports = findMissingSettings;

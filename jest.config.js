/**
 * Splits the tests into three projects by folder: the app's run on Expo's preset, the shop's in
 * plain Node, and the journeys in an environment of their own. `MODERN_PACKAGES` is spliced into
 * the exceptions of the preset's ignore patterns, so that Babel transforms those packages too.
 */
const expo = require('jest-expo/jest-preset');

/** Packages that ship in a form that Jest cannot read as it is. */
const MODERN_PACKAGES = [
  '@noble',
  'egoroof-blowfish',
  '@gorhom',
  '@shopify',
  '@native-html',
  'redux-remember',
  'react-redux',
  'immer',
];

/**
 * Lets `@/x` stand for `src/x`; the three projects share it, so a change here reaches them
 * together.
 */
const alias = { '^@/(.*)$': '<rootDir>/src/$1' };

module.exports = {
  testTimeout: 30_000,
  projects: [
    {
      ...expo,
      displayName: 'app',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      moduleNameMapper: { ...expo.moduleNameMapper, ...alias },
      transformIgnorePatterns: expo.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', `(?!(${MODERN_PACKAGES.join('|')}|`),
      ),
      transform: { ...expo.transform, '\\.mjs$': 'babel-jest' },
      setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
    },
    {
      displayName: 'shop',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/shop/**/*.test.ts'],
      moduleNameMapper: alias,
    },
    {
      displayName: 'journeys',
      testEnvironment: '<rootDir>/scripts/journeyEnvironment.js',
      testMatch: ['<rootDir>/journeys/**/*.test.ts'],
      setupFilesAfterEnv: ['<rootDir>/scripts/journeySetup.ts'],
      moduleNameMapper: alias,
    },
  ],
};

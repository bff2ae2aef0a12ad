const expo = require('jest-expo/jest-preset');

/** Packages that ship in a form that Jest cannot read as it is. */
const MODERN_PACKAGES = [
  '@noble',
  '@gorhom',
  '@shopify',
  '@native-html',
  'redux-remember',
  'react-redux',
  'immer',
];

module.exports = {
  projects: [
    {
      ...expo,
      displayName: 'app',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      moduleNameMapper: { ...expo.moduleNameMapper, '^@/(.*)$': '<rootDir>/src/$1' },
      transformIgnorePatterns: expo.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', `(?!(${MODERN_PACKAGES.join('|')}|`),
      ),
      setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
    },
    {
      displayName: 'shop',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/shop/**/*.test.ts'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
    },
  ],
};

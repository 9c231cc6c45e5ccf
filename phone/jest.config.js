/** The app's Android and iOS bundles, on a stand-in for a phone. @type {import('jest').Config} */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/phone/**/*.test.ts'],
  transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  reporters: ['default', '<rootDir>/scripts/countReporter.js'],
  testTimeout: 120000,
};

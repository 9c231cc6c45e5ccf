const { resolveBabelOptions } = require('jest-expo/src/resolveBabelOptions');

const options = resolveBabelOptions(__dirname);
const babel = {
  ...options,
  // The React Compiler is on, as in the app itself.
  caller: { ...options.caller, supportsReactCompiler: true },
  // What the app loads when it is needed, Node loads at once.
  plugins: [...(options.plugins ?? []), 'dynamic-import-node'],
};

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  // Several runs of the app can live side by side.
  runtime: '<rootDir>/test/phones/ownModules.js',
  testMatch: ['<rootDir>/{src,ui-kit,simulator,scripts}/**/*.test.{ts,tsx}'],
  transform: {
    '\\.[jt]sx?$': ['babel-jest', babel],
  },
  reporters: ['default', '<rootDir>/scripts/countReporter.js'],
  clearMocks: true,
  restoreMocks: true,
  // With a cold cache the first test of a file also waits for React Native and the app to be compiled.
  testTimeout: 120000,
};

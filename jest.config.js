const { resolveBabelOptions } = require('jest-expo/src/resolveBabelOptions');

// The React Compiler is on, as in the app itself.
const babel = resolveBabelOptions(__dirname);

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  setupFiles: ['<rootDir>/test/setup.ts'],
  testMatch: ['<rootDir>/{src,ui-kit,simulator,scripts}/**/*.test.{ts,tsx}'],
  transform: {
    '\\.[jt]sx?$': ['babel-jest', { ...babel, caller: { ...babel.caller, supportsReactCompiler: true } }],
  },
  reporters: ['default', '<rootDir>/scripts/countReporter.js'],
  clearMocks: true,
  restoreMocks: true,
  // With a cold cache the first test of a file also waits for React Native to be compiled.
  testTimeout: 30000,
};

const { transformIgnorePatterns } = require('jest-expo/android/jest-preset.js');

const ignored = { modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.veza'] };

module.exports = {
  // Screens take long to draw on a busy machine; a test that hangs is still told.
  testTimeout: 30_000,
  projects: [
    {
      ...ignored,
      displayName: 'app',
      preset: 'jest-expo/android',
      // Packages that come as modern modules only.
      transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace('(?!', '(?!@badrap/valita|')),
      setupFiles: ['<rootDir>/jest.setup.js'],
      testMatch: ['<rootDir>/{src,scripts}/**/*.test.{ts,tsx}'],
    },
    // Node as it is: the phone's imitation would replace its network calls.
    {
      ...ignored,
      displayName: 'backend',
      testEnvironment: 'node',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      testMatch: ['<rootDir>/backend/**/*.test.ts'],
    },
  ],
};

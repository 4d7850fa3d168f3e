const preset = require('jest-expo/jest-preset')

const [native, ...rest] = preset.transformIgnorePatterns
// Tests compile as the app does.
preset.transform['\\.[jt]sx?$'][1].caller.supportsReactCompiler = true

module.exports = {
  ...preset,
  resolver: './jest.resolver.js',
  testEnvironment: './jest.environment.js',
  transform: { '\\.mjs$': preset.transform['\\.[jt]sx?$'], ...preset.transform },
  transformIgnorePatterns: [native.replace('(?!(', '(?!(immer|react-redux|@reduxjs|d3-|marked|'), ...rest],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
  },
  setupFiles: [...preset.setupFiles, 'react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['./jest.setup.js'],
  // Only against a test that hangs: on a busy machine a sound one may take long.
  testTimeout: 600_000,
  testMatch: ['<rootDir>/(src|platform|scripts)/**/*.test.ts?(x)'],
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/android', '<rootDir>/ios'],
}

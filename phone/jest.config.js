const { PHONE = 'android' } = process.env
/** `PHONE=iphone` runs the journeys as an iPhone. */
const system = { android: 'android', iphone: 'ios' }[PHONE]
if (!system) throw new Error(`PHONE is "android" or "iphone", not "${PHONE}"`)
const preset = require(`jest-expo/${system}/jest-preset`)

const [native, ...rest] = preset.transformIgnorePatterns
const uncompiled = 'immer|react-redux|@reduxjs|marked|d3-|customerio|@amplitude|@gorhom'

/** The whole app on its phone modules: only what is native is faked. */
module.exports = {
  rootDir: '..',
  roots: ['<rootDir>/phone'],
  testMatch: ['<rootDir>/phone/*.test.ts'],
  testEnvironment: '<rootDir>/phone/harness/environment.js',
  // A slow, shared machine must not fail a journey; the first one also compiles the app.
  testTimeout: 600_000,
  reporters: ['default', '<rootDir>/phone/harness/secondTries.js'],
  haste: preset.haste,
  moduleFileExtensions: preset.moduleFileExtensions,
  runtime: '<rootDir>/phone/harness/runtime.js',
  resolver: 'react-native-worklets/jest/resolver.js',
  testSequencer: '<rootDir>/phone/harness/sequencer.js',
  transform: { ...preset.transform, '\\.[jt]sx?$': '<rootDir>/phone/harness/transformer.js' },
  transformIgnorePatterns: [native.replace('(?!(', `(?!(${uncompiled}|`), ...rest],
  moduleNameMapper: {
    ...preset.moduleNameMapper,
    '^@/(.*)$': '<rootDir>/src/$1',
    // The sources, as Metro takes them: the worklets of the compiled package fail.
    '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src/index.ts',
  },
  setupFiles: preset.setupFiles,
  setupFilesAfterEnv: ['<rootDir>/phone/harness/setup.ts'],
}
module.exports.transform['\\.mjs$'] = module.exports.transform['\\.[jt]sx?$']

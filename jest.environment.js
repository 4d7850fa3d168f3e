const v8 = require('node:v8')
const vm = require('node:vm')
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env')
const { getNoSettings } = require('./scripts/lib/noSettings')

Object.assign(process.env, getNoSettings())

v8.setFlagsFromString('--expose-gc')
const collectGarbage = vm.runInNewContext('gc')

// Node takes a worker's memory apart, object by object, when it ends by itself. To exit before that skips it. Not on
// 'exit': there Jest's own listener still has to say that a test has failed.
process.once('beforeExit', () => process.exit())

/**
 * What tests have left behind grows to a gigabyte. To give that back lasts so long on a busy machine that Jest warns of
 * tests that never end.
 */
module.exports = class Environment extends ReactNativeEnvironment {
  async teardown() {
    await super.teardown()
    if (process.memoryUsage().heapUsed > 400e6) collectGarbage()
  }
}

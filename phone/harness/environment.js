const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env')
const tsx = require('tsx/cjs/api')

/** Hands in what is no part of the phone: it runs on Node's own globals, and outlives a restart of the app. */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  async setup() {
    await super.setup()
    this.global.outside = {
      startControlledPlatform: tsx.require('../../e2e/platform.ts', __filename).startControlledPlatform,
      SQL: await require('sql.js')(),
      sleep: require('node:timers/promises').setTimeout,
    }
  }
}

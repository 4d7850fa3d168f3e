const ReactNativeEnvironment = require('../../jest.environment.js')
const { startControlledPlatform } = require('tsx/cjs/api').require('../../e2e/platform.ts', __filename)

/** Gives the journeys what isn't part of the phone: it runs on Node's own globals, and outlives the app. */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  constructor(config, context) {
    super(config, context)
    this.system = config.projectConfig.haste.defaultPlatform
  }

  async setup() {
    await super.setup()
    this.global.outside = {
      system: this.system,
      startControlledPlatform,
      SQL: await require('sql.js')(),
      sleep: require('node:timers/promises').setTimeout,
    }
  }
}

const { readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

const root = join(__dirname, '..')

// The secret that uploads source maps is no part of the app.
const getNames = () =>
  readFileSync(join(root, '.env.example'), 'utf8')
    .match(/^\w+(?==)/gm)
    .filter((name) => name !== 'SENTRY_AUTH_TOKEN')

const noteFor = (phone) => (config) =>
  withDangerousMod(config, [
    phone,
    (mod) => {
      const settings = getNames().map((name) => [name, process.env[name] ?? ''])
      const note = JSON.stringify(Object.fromEntries(settings), null, 2)
      writeFileSync(join(mod.modRequest.platformProjectRoot, 'settings.json'), note)
      return mod
    },
  ])

/** Notes in each native project the settings that it is made with. */
exports.default = (config) => noteFor('ios')(noteFor('android')(config))

// What Gradle and Xcode run to put the settings, the runtime version and the code into the app.
const readsAnew = /(getAppConfig\.js|createUpdatesResources\.js|export:embed)$/

/** A native build evaluates app.config.ts again, maybe from another shell: it gets the settings of its project. */
exports.recallSettings = () => {
  if (!process.argv.some((argument) => readsAnew.test(argument))) return
  const phone = process.env.PODS_ROOT ? 'ios' : 'android'
  Object.assign(process.env, JSON.parse(readFileSync(join(root, phone, 'settings.json'), 'utf8')))
}

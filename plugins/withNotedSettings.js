const { readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { withDangerousMod } = require('expo/config-plugins')

// The secret that uploads source maps is no part of the app.
const getNames = () =>
  readFileSync(join(__dirname, '../.env.example'), 'utf8')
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
module.exports = (config) => noteFor('ios')(noteFor('android')(config))

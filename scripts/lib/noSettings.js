const { readFileSync } = require('node:fs')
const { join } = require('node:path')

/**
 * Every setting, empty: what this computer has set must not get into tests and the builds for them. No .env fills in
 * what is there, even if it is empty.
 */
exports.getNoSettings = () =>
  Object.fromEntries(
    (readFileSync(join(__dirname, '../../.env.example'), 'utf8').match(/^\w+(?==)/gm) ?? []).map((name) => [
      name,
      '',
    ]),
  )

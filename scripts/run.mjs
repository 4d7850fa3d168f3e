// Every command of package.json starts here, on a computer where only Node and npm are there:
// installs the exact packages when they are missing or out of date, then hands over to the script.
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { isInstalled } from './lib/isInstalled.mjs'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
process.chdir(root)

const readPackages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {})

const install = () => {
  if (isInstalled(readPackages('package-lock.json'), readPackages('node_modules/.package-lock.json')))
    return 0
  console.log('Installing the packages (once, about a minute) ...')
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
  if (status !== 0) console.error('\nThe packages could not be installed. Repeat with: npm ci')
  return status ?? 1
}

const start = ([script, ...args]) => {
  const { status } = spawnSync(
    process.execPath,
    [join('node_modules', 'tsx', 'dist', 'cli.mjs'), join('scripts', script), ...args],
    { stdio: 'inherit' },
  )
  return status ?? 1
}

// Expo loads ES modules by `require`, which 21 and 22.0 to 22.11 don't allow either.
if (process.features.require_module) process.exitCode = install() || start(process.argv.slice(2))
else {
  console.error(`This project needs Node 20.19, 22.12 or newer, not ${process.versions.node}.`)
  process.exitCode = 1
}

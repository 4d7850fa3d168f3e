import assert from 'node:assert/strict'
import { randomUUID } from 'node:crypto'
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { basename, dirname, join, resolve } from 'node:path'
import { quietEnvironment, run } from '../lib/command'
import { getNoSettings } from '../lib/noSettings'
import { sampleRelease } from '../lib/sampleRelease'
import { keys } from './generateProjects'
import type { Checks, Project } from './project'

/** Runs a tool beside the project, with these settings and no others. Answers what it prints. */
const runBeside = async ({ folder }: Project, command: string[], settings: Record<string, string>) => {
  const env = { ...getNoSettings(), ...quietEnvironment, ...settings }
  const { code, output } = await run(command, { cwd: dirname(folder), env })
  assert.equal(code, 0, output)
  return output
}

/** What a script puts into the app while Gradle or Xcode build it, from a shell without any setting. */
const readBuilt = async (
  project: Project,
  file: string,
  getArguments: (...folders: string[]) => string[],
) => {
  const { folder } = project
  const built = join(folder, 'built')
  mkdirSync(built, { recursive: true })
  const [script = '', ...rest] = getArguments(dirname(folder), built)
  const xcode = { PODS_ROOT: join(folder, 'Pods') }
  const command = ['node', resolve('node_modules', script), ...rest]
  await runBeside(project, command, basename(folder) === 'ios' ? xcode : {})
  return readFileSync(join(built, file), 'utf8')
}

/** Leaves the file that Kotlin keeps among the packages while Gradle builds, by another name each time. */
const startKotlin = () => {
  const folder = 'node_modules/expo-updates/expo-updates-gradle-plugin/.kotlin/sessions'
  const madeFolder = mkdirSync(folder, { recursive: true })
  const session = join(folder, `kotlin-compiler-${randomUUID()}.salive`)
  writeFileSync(session, '')
  return () => rmSync(madeFolder ?? session, { recursive: true })
}

/** For a tool that reads .env: no setting of this computer may come before those in the file. */
const unset = Object.fromEntries(Object.keys(getNoSettings()).map((name) => [name, undefined]))

/** Writes the .env that .env.example asks for. */
const fillInSettings = (root: string) => {
  const filledIn = readFileSync('.env.example', 'utf8').replace(
    /^(\w+)=("?).*\2$/gm,
    (_, name, quote) => `${name}=${quote}${Reflect.get(keys, name) ?? ''}${quote}`,
  )
  writeFileSync(join(root, '.env'), filledIn)
}

/** What must hold on both phones when a project is built. */
export const buildChecks: Checks = {
  'a release stops without its settings, and names them all': async ({ folder, hasKeys }) => {
    if (hasKeys) return
    const { code, output } = await run(['npx', 'expo', 'config'], {
      cwd: dirname(folder),
      env: { ...getNoSettings(), ...quietEnvironment, APP_ENV: 'release' },
    })
    assert.notEqual(code, 0)
    const { APP_ENV, ...needed } = sampleRelease
    const named = output.match(/these settings too: (.*)/)?.[1]?.split(', ')
    assert.deepEqual(named?.sort(), Object.keys(needed).sort())
  },

  'a build has the settings of its project, whatever its shell says': async (project) => {
    const config = await readBuilt(project, 'app.config', (root, built) => [
      'expo-constants/scripts/getAppConfig.js',
      root,
      built,
    ])
    const { name, ios, android, extra } = JSON.parse(config)
    assert.deepEqual(
      [
        name,
        extra.environment,
        extra.endpoints.clientMoney.accountNumber,
        ios.buildNumber,
        android.versionCode,
      ],
      project.hasKeys
        ? ['Brimvale', 'release', keys.CLIENT_MONEY_ACCOUNT, keys.BUILD_NUMBER, Number(keys.BUILD_NUMBER)]
        : ['Brimvale Test', 'test', '87654321', '1', 1],
    )
  },

  // Slow: one project of each phone is enough.
  'an update that is made later fits the build': async (project) => {
    if (!project.hasFirebase) return
    const phone = basename(project.folder)
    const endKotlin = startKotlin()
    const version = await readBuilt(project, 'fingerprint', (root, built) => [
      'expo-updates/utils/build/createUpdatesResources.js',
      phone,
      root,
      built,
      'only-fingerprint',
    ]).finally(endKotlin)
    const later = { ...keys, BUILD_NUMBER: '43', BUILD_DATE: '2030-01-01', SENTRY_AUTH_TOKEN: '' }
    const command = ['npx', 'fingerprint', 'fingerprint:generate', '--platform', phone]
    const printed = await runBeside(project, command, later)
    assert.equal(printed.match(/"hash":"(\w+)"\}\s*$/)?.[1], version)
  },

  "Sentry's tool reads all of a .env that was filled in as .env.example shows": async ({
    folder,
    hasToken,
  }) => {
    if (!hasToken) return
    fillInSettings(dirname(folder))
    const tool = resolve('node_modules/@sentry/cli/bin/sentry-cli')
    const { output } = await run(['node', tool, 'info', '--config-status-json'], { cwd: folder, env: unset })
    const { config, auth } = JSON.parse(output.slice(output.indexOf('{')))
    assert.deepEqual([config.org, config.project, auth.type], [keys.SENTRY_ORG, keys.SENTRY_PROJECT, 'token'])
  },

  // `expo export`, which makes an update, asks for the config before it reads .env.
  'a release finds its settings in .env by itself': async ({ folder, hasToken }) => {
    if (!hasToken) return
    const root = dirname(folder)
    fillInSettings(root)
    const { code, output } = await run(['node', '--eval', "require('expo/config').getConfig('.')"], {
      cwd: root,
      env: { ...unset, APP_ENV: 'release' },
    })
    assert.equal(code, 0, output)
  },
}

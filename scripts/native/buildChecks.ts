import assert from 'node:assert/strict'
import { mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { basename, dirname, join, resolve } from 'node:path'
import { quietEnvironment, run } from '../lib/command'
import { sampleRelease } from '../lib/sampleRelease'
import { getNoSettings, keys } from './generateProjects'
import type { Checks, Project } from './project'

/**
 * Runs a script that Gradle and Xcode run while they build, from a shell with other settings than the project was
 * made with. Answers the file that the script puts into the app.
 */
const runAsBuild = async ({ folder }: Project, script: string, file: string, ...args: string[]) => {
  const output = mkdtempSync(join(dirname(folder), 'built-'))
  const root = dirname(folder)
  const { code, output: printed } = await run(
    ['node', resolve('node_modules', script), root, output, ...args],
    {
      cwd: root,
      env: {
        ...getNoSettings(),
        ...(basename(folder) === 'ios' ? { PODS_ROOT: join(folder, 'Pods') } : {}),
      },
    },
  )
  assert.equal(code, 0, printed)
  return readFileSync(join(output, file), 'utf8')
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

  "Sentry's tool reads all of a .env that was filled in as .env.example shows": async ({
    folder,
    hasToken,
  }) => {
    if (!hasToken) return
    const filledIn = readFileSync('.env.example', 'utf8').replace(
      /^(\w+)=("?).*\2$/gm,
      (_, name, quote) => `${name}=${quote}${Reflect.get(keys, name) ?? ''}${quote}`,
    )
    writeFileSync(join(folder, '.env'), filledIn)
    const tool = resolve('node_modules/@sentry/cli/bin/sentry-cli')
    const { output } = await run(['node', tool, 'info', '--config-status-json'], { cwd: folder })
    const { config, auth } = JSON.parse(output.slice(output.indexOf('{')))
    assert.deepEqual([config.org, config.project, auth.type], [keys.SENTRY_ORG, keys.SENTRY_PROJECT, 'token'])
  },

  'a build has the settings of its project, whatever its shell says': async (project) => {
    const { name, ios, android, extra } = JSON.parse(
      await runAsBuild(project, 'expo-constants/scripts/getAppConfig.js', 'app.config'),
    )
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
}

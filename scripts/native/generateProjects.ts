import { cpSync, symlinkSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { quietEnvironment, run } from '../lib/command'
import { getNoSettings } from '../lib/noSettings'
import { sampleRelease } from '../lib/sampleRelease'

export interface Build {
  name: string
  /** A release with all keys; without them it is a build for the local platform. */
  hasKeys: boolean
  /** The token that uploads source maps. */
  hasToken: boolean
  hasFirebase: boolean
}

/** Those of a release. Made up: nothing is sent anywhere with them. */
export const keys = {
  ...sampleRelease,
  APPLE_TEAM_ID: 'A1B2C3D4E5',
  UPDATES_URL: 'https://updates.brimvale.example/app',
  SENTRY_DSN: 'https://key@crashes.brimvale.example/1',
  SENTRY_ORG: 'an-organisation',
  SENTRY_PROJECT: 'a-project',
  SENTRY_AUTH_TOKEN: 'an-upload-token',
  SENTRY_URL: 'https://crashes.brimvale.example/',
  AMPLITUDE_KEY: 'an-amplitude-key',
  APPSFLYER_KEY: 'an-appsflyer-key',
  RELEASE_APPSFLYER_APP_ID: '1234',
  FACEBOOK_APP_ID: '1234567890',
  FACEBOOK_CLIENT_TOKEN: 'a-client-token',
  CUSTOMERIO_KEY: 'a-customerio-key',
  RELEASE_CUSTOMERIO_SITE_ID: 'a-site',
}

const firebaseFiles = {
  'google-services.json': '{ "project_info": { "project_id": "a-project" } }',
  'GoogleService-Info.plist': '<?xml version="1.0" encoding="UTF-8"?><plist version="1.0"><dict/></plist>',
}

const needed = [
  'package.json',
  'app.config.ts',
  '.env.example',
  '.gitignore',
  'fingerprint.config.js',
  'tsconfig.json',
  'assets',
  'plugins',
]

/**
 * Generates both native projects in an empty folder, so that the working tree stays as it is. Those with all keys and
 * files are generated a second time over themselves, as a developer may do: nothing may then stand in them twice.
 */
export const generateProjects = async (folder: string, { hasKeys, hasToken, hasFirebase }: Build) => {
  for (const name of needed) cpSync(name, join(folder, name), { recursive: true })
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction')
  if (hasFirebase)
    for (const [name, text] of Object.entries(firebaseFiles)) writeFileSync(join(folder, name), text)
  const prebuild = (...options: string[]) =>
    run(['npx', 'expo', 'prebuild', '--no-install', ...options], {
      cwd: folder,
      env: {
        ...getNoSettings(),
        ...quietEnvironment,
        ...(hasKeys ? keys : { APP_ENV: 'test' }),
        ...(hasToken ? {} : { SENTRY_AUTH_TOKEN: '' }),
      },
    })
  const made = await prebuild()
  if (made.code !== 0 || !hasFirebase) return made
  const { code, output } = await prebuild('--no-clean')
  return { code, output: made.output + output }
}

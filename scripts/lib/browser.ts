import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from '@playwright/test'
import { unpackBrowser } from './unpackBrowser'

const names = ['chromium', 'chromium-browser', 'google-chrome']

const listOnPath = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => names.map((name) => join(folder, name)))

/** Macs and Windows have their browsers on no PATH. */
const listPrograms = () => {
  const { env, platform } = process
  if (platform === 'darwin')
    return ['Google Chrome', 'Microsoft Edge'].map(
      (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
    )
  if (platform !== 'win32') return []
  const folders = [env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA]
  return ['Google/Chrome/Application/chrome.exe', 'Microsoft/Edge/Application/msedge.exe'].flatMap((file) =>
    folders.flatMap((folder) => (folder ? join(folder, file) : [])),
  )
}

/** The message says it all: no runner shows code beside it. */
const refuse = (message: string) => Object.assign(new Error(message), { stack: undefined })

/**
 * On Linux x64 the one that a package ships: a desktop's browser opens a whole window for each journey, and all of them
 * take a quarter longer. Elsewhere the computer's own Chromium, Chrome or Edge, else Playwright's.
 */
export const browserPath = async () => {
  const { env, platform, arch } = process
  if (env.CHROMIUM_PATH) return env.CHROMIUM_PATH
  const unpacked = platform === 'linux' && arch === 'x64' ? await unpackBrowser() : undefined
  if (unpacked && spawnSync(unpacked, ['--version']).status === 0) return unpacked
  const found = [...listOnPath(), ...listPrograms(), chromium.executablePath()].find((path) =>
    existsSync(path),
  )
  if (found) return found
  throw refuse(
    unpacked
      ? `${unpacked} doesn't run: another user has unpacked it, or it isn't whole. Delete it, or set TMPDIR to another folder.`
      : 'No browser found: install Chrome, or run "npx playwright install chromium".',
  )
}

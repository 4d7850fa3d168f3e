import { spawn } from 'node:child_process'
import { existsSync } from 'node:fs'
import { resolve } from 'node:path'
import { getNoSettings } from './noSettings'

/** Keeps the app's tools quiet and off the network. */
export const quietEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', CI: '1' }

interface Outcome {
  code: number
  output: string
}

/** Runs a command and gathers what it prints. */
export const run = (
  command: string[],
  { env = {}, cwd }: { env?: Record<string, string | undefined>; cwd?: string } = {},
): Promise<Outcome> =>
  new Promise((resolve) => {
    const [file = '', ...args] = command
    // What tools print is read here: it must have no colours.
    const options = { env: { ...process.env, FORCE_COLOR: undefined, ...env }, cwd }
    // Windows starts npx only through a shell, which would split an argument at its blanks.
    const child =
      process.platform === 'win32' && file === 'npx'
        ? spawn([file, ...args.map((argument) => `"${argument}"`)].join(' '), { ...options, shell: true })
        : spawn(file, args, options)
    let output = ''
    const gather = (data: Buffer) => {
      output += data.toString()
    }
    child.stdout.on('data', gather)
    child.stderr.on('data', gather)
    child.on('error', (error) => resolve({ code: 1, output: `${output}${error.message}\n` }))
    child.on('close', (code) => resolve({ code: code ?? 1, output }))
  })

interface Export {
  platform: 'web' | 'android' | 'ios'
  folder: string
  env?: Record<string, string>
  /** The project; this one when not given. */
  cwd?: string
  /** How many processors it may take; nearly all when not given. */
  workers?: number
}

/** Bundles an app as for release, with these settings and no others. */
export const exportApp = async ({ platform, folder, env, cwd = '.', workers }: Export): Promise<Outcome> => {
  // As in a native release build: only with a source map does the debug information leave the bytecode.
  const maps = platform === 'web' ? [] : ['--source-maps']
  const most = workers ? ['--max-workers', String(workers)] : []
  const outcome = await run(
    ['npx', 'expo', 'export', '--platform', platform, '--output-dir', folder, ...maps, ...most],
    { env: { ...getNoSettings(), ...quietEnvironment, ...env }, cwd },
  )
  // The export has been seen to end before it had bundled anything, and to call that a success.
  if (outcome.code !== 0 || existsSync(resolve(cwd, folder, 'metadata.json'))) return outcome
  return { code: 1, output: `${outcome.output}\nNothing was bundled.\n` }
}

export const seconds = (from: number) => `${((Date.now() - from) / 1000).toFixed(0)} s`

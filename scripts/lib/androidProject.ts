import { cpSync, existsSync, mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { quietEnvironment, run } from './command'

const needed = ['package.json', 'app.config.ts', 'tsconfig.json', 'metro.config.js', 'assets', 'src']

/** Generates the native project in a folder of its own: the working tree stays as it is. */
export const generateAndroidProject = async () => {
  const folder = mkdtempSync(join(tmpdir(), 'native-'))
  try {
    for (const name of needed) if (existsSync(name)) cpSync(name, join(folder, name), { recursive: true })
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction')
    const outcome = await run(['npx', 'expo', 'prebuild', '--platform', 'android', '--no-install'], {
      cwd: folder,
      env: quietEnvironment,
    })
    const isWhole = existsSync(join(folder, 'android', 'app', 'src', 'main', 'AndroidManifest.xml'))
    return isWhole
      ? outcome
      : { code: outcome.code || 1, output: `${outcome.output}\nNo project was generated.` }
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}

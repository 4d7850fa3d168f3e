import { createHash } from 'node:crypto'
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { join } from 'node:path'
import { exportApp } from './command'

const sources = ['src', 'assets', 'public', 'app.config.ts', 'metro.config.js', 'package-lock.json']

/** Changes when anything that goes into a build does. */
const fingerprint = () => {
  const hash = createHash('sha256')
  const add = (path: string) => {
    if (!existsSync(path)) return
    if (statSync(path).isDirectory()) for (const name of readdirSync(path).sort()) add(join(path, name))
    else if (!/\.test\.tsx?$/.test(path)) hash.update(path).update(readFileSync(path))
  }
  for (const source of sources) add(source)
  return hash.digest('hex')
}

/** The app for browsers, in the test environment; built only when a source has changed. */
export const buildForBrowsers = async ({
  folder = 'dist/web',
  workers,
}: {
  folder?: string
  workers?: number
} = {}) => {
  const stamp = join(folder, 'built-from')
  const wanted = fingerprint()
  const isBuilt = () => existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted
  if (isBuilt()) return { code: 0, output: '', folder }
  // Put in place when it is whole: a test or a running app may be reading the last one.
  const fresh = `${folder}-${process.pid}`
  mkdirSync(fresh, { recursive: true })
  const outcome = await exportApp({ platform: 'web', folder: fresh, env: { APP_ENV: 'test' }, workers })
  // Another run may have built the same meanwhile, and be reading it.
  if (outcome.code === 0 && !isBuilt()) {
    writeFileSync(join(fresh, 'built-from'), wanted)
    rmSync(folder, { recursive: true, force: true })
    renameSync(fresh, folder)
  } else rmSync(fresh, { recursive: true, force: true })
  return { ...outcome, folder }
}

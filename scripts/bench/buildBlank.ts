/*
 * Writes a small Expo project around the blank screen, exports it and returns the folder of the
 * result. It borrows this project's installed packages through a link, so nothing is installed and
 * both apps are built from the same versions.
 */
import { copyFileSync, existsSync, mkdirSync, symlinkSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { exportApp } from '../lib/command'

const metro = `const { getDefaultConfig } = require('expo/metro-config')
const config = getDefaultConfig(__dirname)
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
})
module.exports = config
`

const app = {
  expo: {
    name: 'Blank',
    slug: 'blank',
    web: { bundler: 'metro', output: 'single' },
    experiments: { reactCompiler: true },
  },
}

/** Builds the blank app in a folder of its own, with the packages of this project. */
export const buildBlank = async (folder: string, platform: 'web' | 'android') => {
  const project = join(folder, 'blank')
  mkdirSync(project, { recursive: true })
  // This path and that of `node_modules` below are relative, so the process must run from the
  // project's root.
  copyFileSync('scripts/bench/blank/index.tsx', join(project, 'index.tsx'))
  writeFileSync(
    join(project, 'package.json'),
    JSON.stringify({ name: 'blank', version: '1.0.0', main: 'index.tsx' }),
  )
  writeFileSync(join(project, 'app.json'), JSON.stringify(app))
  writeFileSync(join(project, 'metro.config.js'), metro)
  const packages = join(project, 'node_modules')
  // A second build in the same folder finds the link in place, and making it again would throw. A
  // junction needs no special rights on Windows, but an absolute target, hence `resolve`.
  if (!existsSync(packages)) symlinkSync(resolve('node_modules'), packages, 'junction')
  const output = join(project, 'dist', platform)
  const outcome = await exportApp({ platform, folder: output, cwd: project })
  if (outcome.code !== 0) throw new Error(outcome.output)
  return output
}

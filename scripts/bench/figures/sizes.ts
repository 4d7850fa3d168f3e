/*
 * Adds up the bytes of the script files in the release builds of the app and the blank app, and
 * prints both side by side for each target.
 */
import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { heading, mb, print } from '../print'
import type { Figure } from '../runFigures'

/**
 * Names come relative to `folder`, subfolders included, hence the join. A name like `a.js.map`
 * doesn't count for `.js`, and no match gives 0.
 */
const sizeOf = (folder: string, ending: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith(ending))
    .reduce((sum, name) => sum + statSync(join(folder, name)).size, 0)

export const sizes: Figure = async ({ build }) => {
  const measure = async (target: 'web' | 'android', ending: string) =>
    [
      mb(sizeOf(await build('app', target), ending)),
      `blank app ${mb(sizeOf(await build('blank', target), ending))}`,
    ] as const
  const web = await measure('web', '.js')
  const android = await measure('android', '.hbc')
  heading('Sizes')
  print('Browser bundle', ...web)
  print('Android bytecode, as it ships', ...android)
}

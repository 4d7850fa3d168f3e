/*
 * Runs a Jest script in a process of its own and prints how many modules, and how many bytes of
 * source, it saw evaluated for a signed-out and a signed-in client.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { run } from '../../lib/command'
import { heading, mb, print } from '../print'
import type { Figure } from '../runFigures'

type Count = { modules: number; bytes: number }

/**
 * `JSON.parse` checks nothing, so what the script writes must keep to this shape.
 */
export type EvaluatedModules = Record<'signedOut' | 'signedIn', { all: Count; own: Count }>

/** What a phone evaluates before it draws. It must hardly grow with the app. */
export const modules: Figure = async () => {
  const scratch = mkdtempSync(join(tmpdir(), 'modules-'))
  const file = join(scratch, 'figures.json')
  const jest = ['npx', 'jest', '-c', 'phone/jest.config.js', '--testMatch', '**/measureModules.ts']
  // The figures come back through the file named here, since Jest's output is mixed with its own
  // report.
  const { code, output } = await run(jest, { env: { FIGURES_FILE: file } })
  if (code !== 0) throw new Error(output)
  const { signedOut, signedIn }: EvaluatedModules = JSON.parse(readFileSync(file, 'utf8'))
  // Only after the file has been read, as it lies in this folder.
  rmSync(scratch, { recursive: true })
  heading('Evaluated before the first screen, with the phone modules (sizes of their sources)')
  for (const [name, { all, own }] of [
    ['Signed out', signedOut],
    ['Signed in', signedIn],
  ] as const)
    print(`${name}: ${all.modules} modules`, mb(all.bytes), `the app's own ${own.modules}, ${mb(own.bytes)}`)
}

import { statSync, writeFileSync } from 'node:fs'
import type { EvaluatedModules } from '../../scripts/bench/figures/modules'
import { leave, phone, signIn } from '../steps'
import { launchUntil } from './evaluated'

// Run by the bench. It is written as a journey, since only jest can start the app on its phone modules.

const count = (files: string[]) => ({
  modules: files.length,
  bytes: files.reduce((sum, file) => sum + statSync(file).size, 0),
})

const measure = (files: string[]) => ({
  all: count(files),
  own: count(files.filter((file) => file.startsWith('src/'))),
})

test('what is evaluated before the first screen', async () => {
  // As released: without the libraries' tools for developers, and with crash reports.
  Object.assign(globalThis, { __DEV__: false })
  phone.keys = { sentryDsn: 'https://key@crashes.brimvale.example/1' }
  const signedOut = measure(await launchUntil('welcome-login-button'))
  await signIn()
  await leave()
  const signedIn = measure(await launchUntil('digit-key-1'))
  writeFileSync(process.env.FIGURES_FILE!, JSON.stringify({ signedOut, signedIn } satisfies EvaluatedModules))
})

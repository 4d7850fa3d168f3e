import { mkdtempSync, readdirSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { Page } from '@playwright/test'
import { chromium } from '@playwright/test'
import { browserPath } from '../e2e/browser'
import { typePasscode } from '../e2e/client'
import { startPlatform } from '../platform/server'
import { buildBlank } from './bench/buildBlank'
import { measureChart } from './bench/chart'
import { measureRefresh } from './bench/measureRefresh'
import { measureStarts } from './bench/measureStarts'
import { printStore } from './bench/printStore'
import { buildForBrowsers } from './lib/build'
import { exportApp } from './lib/command'
import { serveApp } from './lib/serve'

// Figures to compare side by side, in one run on one machine. Nothing here passes or fails.

const sizeOf = (folder: string, ending: string): number =>
  readdirSync(folder, { withFileTypes: true }).reduce((sum, entry) => {
    const path = join(folder, entry.name)
    if (entry.isDirectory()) return sum + sizeOf(path, ending)
    return sum + (entry.name.endsWith(ending) ? statSync(path).size : 0)
  }, 0)

const print = (name: string, ours: string, compared: string) =>
  console.log(`  ${name.padEnd(46)}${ours.padStart(12)}   ${compared}`)
const ms = (value: number) => `${value.toFixed(0)} ms`
const mb = (bytes: number) => `${(bytes / 1_000_000).toFixed(2)} MB`

const buildAll = async (scratch: string) => {
  console.log('Building the app and a blank one of the same libraries (some minutes) ...')
  // A build of its own: nobody else's can end up in these figures.
  const web = await buildForBrowsers(join(scratch, 'web'))
  if (web.code !== 0) throw new Error(web.output)
  const android = join(scratch, 'android')
  const bundle = await exportApp({ platform: 'android', folder: android })
  if (bundle.code !== 0) throw new Error(bundle.output)
  return {
    web: web.folder,
    android,
    blankWeb: await buildBlank(scratch, 'web'),
    blankAndroid: await buildBlank(scratch, 'android'),
  }
}

/** Every step waits for a machine as slow as it likes. */
const signIn = async (page: Page) => {
  await page.getByTestId('welcome-login-button').click()
  await page.getByLabel('Your email').fill('anna@example.com')
  await page.getByLabel('Password', { exact: true }).fill('Password123')
  await page.getByTestId('login-button').click()
  await typePasscode(page)
  await typePasscode(page)
  await page.getByTestId('dashboard').waitFor()
}

const main = async () => {
  const scratch = mkdtempSync(join(tmpdir(), 'bench-'))
  const { web, android, blankWeb, blankAndroid } = await buildAll(scratch)
  const platform = await startPlatform({ port: 0 })
  await fetch(`${platform.url}/__control/reset`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ etfs: 1000, transactions: 500 }),
  })
  const app = await serveApp({ folder: web, port: 0, platform: platform.url })
  const blank = await serveApp({ folder: blankWeb, port: 0, platform: platform.url })
  const browser = await chromium.launch({ executablePath: await browserPath() })
  const newPhone = () => browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true })

  const visitor = await newPhone()
  const client = await newPhone()
  const page = await client.newPage()
  await page.goto(app.url)
  await signIn(page)
  const refresh = await measureRefresh(page, platform.url)
  await page.close()
  const starts = await measureStarts({
    blank: { phone: visitor, url: blank.url, testId: 'blank-button' },
    signedOut: { phone: visitor, url: app.url, testId: 'welcome-login-button' },
    signedIn: { phone: client, url: app.url, testId: 'digit-key-1' },
  })
  const millisecondsPerFrame = await measureChart(await visitor.newPage(), app.url)

  console.log('\nCold start until the first screen answers, processor slowed fourfold')
  print('Signed out', ms(starts.signedOut), `blank app ${ms(starts.blank)}`)
  print('Signed in, full account and 1,000 ETFs', ms(starts.signedIn), `blank app ${ms(starts.blank)}`)
  console.log('\nWhole data refresh, each answer held back for 100 ms')
  print(
    `${refresh.requests} requests`,
    ms(refresh.milliseconds),
    `longest chain ${ms(refresh.chain)}; six at a time, as browsers send, at least ${ms(refresh.least)}`,
  )
  console.log('\nDragging on a chart of five years, processor slowed fourfold')
  print('One frame', `${millisecondsPerFrame.toFixed(1)} ms`, 'a frame lasts 16.7 ms')
  console.log()
  await printStore()
  console.log('\nSizes')
  print('Browser bundle', mb(sizeOf(web, '.js')), `blank app ${mb(sizeOf(blankWeb, '.js'))}`)
  print('Android bytecode', mb(sizeOf(android, '.hbc')), `blank app ${mb(sizeOf(blankAndroid, '.hbc'))}`)

  await browser.close()
  await Promise.all([app.stop(), blank.stop(), platform.stop()])
  rmSync(scratch, { recursive: true, force: true })
}

main().catch((error) => {
  console.error(error)
  process.exit(1)
})

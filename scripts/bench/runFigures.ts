import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { BrowserContext } from '@playwright/test'
import { chromium } from '@playwright/test'
import { startPlatform } from '../../platform/server'
import { browserPath } from '../lib/browser'
import { buildForBrowsers } from '../lib/build'
import { exportApp } from '../lib/command'
import { serveApp } from '../lib/serve'
import { buildBlank } from './buildBlank'
import { control } from './control'

type Target = 'web' | 'android'
type Subject = 'app' | 'blank'

/** What a figure may ask for. Nothing is built or started before, and all that was started ends with the figure. */
export interface Bench {
  /** The folder of a release build, made once a run. The blank app has the same libraries and does nothing. */
  build: (subject: Subject, target: Target) => Promise<string>
  /** Serves the browser build with a platform of its own, which has 1,000 ETFs and 500 transactions. */
  serve: (subject?: Subject) => Promise<{ url: string; platform: string }>
  /** A browser of a phone's size with nothing stored. */
  newPhone: () => Promise<BrowserContext>
}

/** Measures something, and prints it beside what it is compared with. */
export type Figure = (bench: Bench) => Promise<void>

/** Builds only for this run, so that no other build ends up in the figures. */
const makeBuild = async (scratch: string, subject: Subject, target: Target) => {
  console.log(`\n(Building the ${subject === 'app' ? 'app' : 'blank app'} for ${target} ...)`)
  if (subject === 'blank') return buildBlank(scratch, target)
  const folder = join(scratch, target)
  const { code, output } = await (target === 'web'
    ? buildForBrowsers({ folder })
    : exportApp({ platform: target, folder }))
  if (code !== 0) throw new Error(output)
  return folder
}

/** One after the other, so that none slows another. */
export const runFigures = async (figures: Figure[]) => {
  const scratch = mkdtempSync(join(tmpdir(), 'bench-'))
  const builds: Record<string, Promise<string>> = {}
  const stops: (() => unknown)[] = []
  const stopAll = async () => {
    for (const stop of stops.splice(0).reverse()) await stop()
  }

  const bench: Bench = {
    build: (subject, target) => {
      const name = `${subject} ${target}`
      builds[name] ??= makeBuild(scratch, subject, target)
      return builds[name]
    },
    serve: async (subject = 'app') => {
      const folder = await bench.build(subject, 'web')
      const platform = await startPlatform({ port: 0 })
      stops.push(() => platform.stop())
      await control(platform.url, 'POST', 'reset', { etfs: 1000, transactions: 500 })
      const app = await serveApp({ folder, port: 0, platform: platform.url })
      stops.push(() => app.stop())
      return { url: app.url, platform: platform.url }
    },
    newPhone: async () => {
      const browser = await chromium.launch({ executablePath: await browserPath() })
      stops.push(() => browser.close())
      return browser.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true })
    },
  }

  try {
    for (const figure of figures) {
      await figure(bench)
      await stopAll()
    }
  } finally {
    await stopAll()
    rmSync(scratch, { recursive: true, force: true })
  }
}

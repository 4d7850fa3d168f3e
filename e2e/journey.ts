import type { Page } from '@playwright/test'
import { test as base } from '@playwright/test'
import type { Received } from '../platform/control/state'
import { startPlatform } from '../platform/server'
import { serveApp } from '../scripts/lib/serve'

type Control =
  'reset' | 'rules' | 'requests' | 'expire' | 'platform' | 'bank' | 'settle' | `clients/${string}`

export interface Platform {
  url: string
  /** Calls the control section of the platform. */
  control: <T = unknown>(what: Control, body?: unknown, method?: string) => Promise<T>
  /** The requests that the platform has received, oldest first. */
  requests: (filter: { method?: string; path?: string }) => Promise<Received[]>
}

interface Fixtures {
  platform: Platform
  /** The served app's address. */
  appUrl: string
  /** A page of a phone, with the app open at its first screen. */
  app: Page
}

/** Every test has its own platform and its own phone. */
export const test = base.extend<Fixtures, object>({
  launchOptions: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the fixtures from the pattern
    async ({}, use) => use({ executablePath: process.env.CHROMIUM_PATH }),
    { scope: 'worker' },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: as above
  platform: async ({}, use) => {
    const { url, stop } = await startPlatform({ port: 0 })
    const control: Platform['control'] = async (what, body, method = body === undefined ? 'GET' : 'POST') => {
      const answer = await fetch(`${url}/__control/${what}`, {
        method,
        headers: { 'Content-Type': 'application/json' },
        body: body === undefined ? undefined : JSON.stringify(body),
      })
      if (!answer.ok) throw new Error(`${what}: ${await answer.text()}`)
      return answer.json()
    }
    const requests: Platform['requests'] = (filter) =>
      control(`requests?${new URLSearchParams(filter)}` as Control)
    await use({ url, control, requests })
    await stop()
  },
  appUrl: async ({ platform }, use) => {
    const { url, stop } = await serveApp({ folder: 'dist/web', port: 0, platform: platform.url })
    await use(url)
    await stop()
  },
  app: async ({ page, appUrl }, use) => {
    await page.goto(appUrl)
    await use(page)
  },
})

export { expect } from '@playwright/test'

import type { Page } from '@playwright/test'
import { test as base } from '@playwright/test'
import { serveApp } from '../scripts/lib/serve'
import { enlargeLetters } from './letters'
import { bundleLook, lookAsPhone } from './places/lookAsPhone'
import type { Platform } from './platform'
import { startControlledPlatform } from './platform'

export type { Platform }

interface Fixtures {
  /** How much larger than usual the client has set all letters. Above 1 the page must be `isMobile`. */
  letters: number
  platform: Platform
  /** The served app's address. */
  appUrl: string
  /** A page of a phone, with the app open at its first screen. */
  app: Page
}

/** A fake camera, which is always allowed and shows a moving pattern. */
const testCamera = ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream']

/**
 * A finger stays with what it has touched; a mouse loses its click when a toast or a veil comes in between down and up.
 * A press that begins on either stays there: Playwright sees that it has missed its button, and presses again.
 * Runs in the page.
 */
const pressLikeAFinger = () => {
  const cover = ':is([data-testid="toastAnimatedContainer"] *, [data-testid="veil"])'
  const sheet = new CSSStyleSheet()
  sheet.replaceSync(`body:active:not(:has(${cover}:active)) ${cover} { pointer-events: none !important }`)
  document.adoptedStyleSheets.push(sheet)
}

/** Every test has its own platform and its own phone. */
export const test = base.extend<Fixtures, { look: string }>({
  launchOptions: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names of the fixtures from the pattern
    async ({}, use) => use({ executablePath: process.env.CHROMIUM_PATH, args: testCamera }),
    { scope: 'worker' },
  ],
  // biome-ignore lint/correctness/noEmptyPattern: as above
  look: [async ({}, use) => use(bundleLook()), { scope: 'worker' }],
  letters: [1, { option: true }],
  context: async ({ context, look, letters }, use, info) => {
    if (letters > 1) await enlargeLetters(context, letters)
    const lookOnceMore = await lookAsPhone(context, look, info)
    await use(context)
    await lookOnceMore()
    // Of a page that is still open the runner takes a picture, and deletes it when nothing has failed.
    if (info.status === info.expectedStatus) for (const page of context.pages()) await page.close()
  },
  // biome-ignore lint/correctness/noEmptyPattern: as above
  platform: async ({}, use) => {
    const { stop, ...platform } = await startControlledPlatform()
    await use(platform)
    await stop()
  },
  appUrl: async ({ platform }, use) => {
    const { url, stop } = await serveApp({ folder: 'dist/web', port: 0, platform: platform.url })
    await use(url)
    await stop()
  },
  app: async ({ page, appUrl }, use) => {
    await page.addInitScript(pressLikeAFinger)
    await page.goto(appUrl)
    await use(page)
  },
})

export { expect } from '@playwright/test'

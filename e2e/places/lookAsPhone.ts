import type { BrowserContext, TestInfo } from '@playwright/test'
import { buildSync } from 'esbuild'

/** The type of the annotations by which a journey tells of it. */
export const elsewhere = 'elsewhere on a phone'

/** The script that looks at pages, with the phone's engine in it. */
export const bundleLook = () =>
  buildSync({ entryPoints: ['e2e/places/look.ts'], bundle: true, write: false, logLevel: 'error' })
    .outputFiles[0]!.text

/**
 * Looks at each page that a journey presses on, and at the last one: where would a phone put things? The answer doesn't
 * change how the journey ends; `Elsewhere` fails the run.
 */
export const lookAsPhone = async (context: BrowserContext, look: string, { annotations }: TestInfo) => {
  const note = (lines: string[]) => {
    for (const description of lines) annotations.push({ type: elsewhere, description })
  }
  await context.exposeBinding('__tellOfPhone', (_, lines: string[]) => note(lines))
  await context.addInitScript({ content: look })
  return async () => {
    // A page that is closing has been looked at before.
    for (const page of context.pages())
      note(await page.evaluate(() => window.__lookAsPhone?.() ?? []).catch(() => []))
  }
}

import type { BrowserContext, Page } from '@playwright/test'

const slowdown = 4

/** Milliseconds from the first byte asked for until something on the page answers a press. */
const measureOnce = async (page: Page, url: string, testId: string) => {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  const start = performance.now()
  await page.goto(url, { waitUntil: 'commit' })
  await page.getByTestId(testId).click({ trial: true })
  const milliseconds = performance.now() - start
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  await devtools.detach()
  return milliseconds
}

/** The middle of several starts, with the processor slowed fourfold. */
export const measureStart = async (context: BrowserContext, url: string, testId: string, runs = 5) => {
  const times: number[] = []
  for (let at = 0; at < runs; at++) {
    const page = await context.newPage()
    times.push(await measureOnce(page, url, testId))
    await page.close()
  }
  return times.sort((a, b) => a - b)[Math.floor(runs / 2)] ?? Number.NaN
}

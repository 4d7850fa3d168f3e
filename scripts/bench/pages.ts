import type { BrowserContext, CDPSession, Page } from '@playwright/test'
import { leave, typePasscode } from '../../e2e/client'

/** Slows the page's processor fourfold, to about that of a cheap phone. */
export const slowDown = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return devtools
}

/** The milliseconds of work on the page's one thread, and the frames that it has drawn, while something is done. */
export const measureWork = async (page: Page, devtools: CDPSession, act: () => Promise<unknown>) => {
  const getBusySeconds = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0
  }
  await devtools.send('Performance.enable')
  // As a text: the page doesn't know the helpers of compiled functions.
  await page.evaluate('drawn = 0; (function count() { drawn++; counting = requestAnimationFrame(count) })()')
  const busyBefore = await getBusySeconds()
  await act()
  const busy = ((await getBusySeconds()) - busyBefore) * 1000
  return { busy, frames: await page.evaluate<number>('cancelAnimationFrame(counting); drawn') }
}

/** Pixels a second: a brisk swipe, a dozen cards. */
const speed = 1500

/** The list follows the clock, as under a finger, however few frames are drawn. */
export const scrollFor = async (page: Page, testID: string, seconds: number) => {
  // No mouse hovers over a phone's rows.
  await page.mouse.move(0, 0)
  await page.evaluate(`new Promise((resolve) => {
  const list = document.querySelector('[data-testid="${testID}"]')
  const start = performance.now()
  const move = () => {
    const passed = (performance.now() - start) / 1000
    list.scrollTop = passed * ${speed}
    passed < ${seconds} ? requestAnimationFrame(move) : resolve()
  }
  move()
})`)
}

/** A page on the dashboard of a client with a full account. */
export const openSignedIn = async (phone: BrowserContext, url: string) => {
  const page = await phone.newPage()
  await page.goto(url)
  await page.getByTestId('welcome-login-button').click()
  await page.getByLabel('Your email').fill('anna@example.com')
  await page.getByLabel('Password', { exact: true }).fill('Password123')
  await page.getByTestId('login-button').click()
  await typePasscode(page)
  await typePasscode(page)
  await page.getByTestId('dashboard').waitFor()
  return page
}

/** Leaves that account stored on the phone, and the app closed. */
export const storeAccount = async (phone: BrowserContext, url: string) => {
  const page = await openSignedIn(phone, url)
  // Whatever hasn't been written yet is written when the app is left.
  await page.reload({ waitUntil: 'networkidle' })
  await leave(page)
  await page.close()
}

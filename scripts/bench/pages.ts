import type { BrowserContext, Page } from '@playwright/test'
import { leave, typePasscode } from '../../e2e/client'

/** Slows the page's processor fourfold, to about that of a cheap phone. */
export const slowDown = async (page: Page) => {
  const devtools = await page.context().newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
  return devtools
}

/** A page on the dashboard of a client with a full account. Every step waits for a machine as slow as it likes. */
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

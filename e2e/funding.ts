import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { press } from './find'
import type { Platform } from './platform'
import { openPortfolio } from './portfolio'
import { openTab } from './tabs'

export const amount = (app: Page) => app.getByRole('textbox', { name: 'Amount' })

/** From the portfolio's page. */
export const addCash = async (app: Page) => {
  await press(app, 'Options')
  await press(app, 'Add cash')
}

/** From the dashboard to the ways of funding one portfolio. */
export const openChooser = async (app: Page, portfolioId: number) => {
  await openPortfolio(app, portfolioId)
  await addCash(app)
  await app.getByText('How do you want to fund').waitFor()
}

/** The tab with the bank's page, which that press opens. */
export const openBank = async (app: Page, act: () => Promise<unknown>) => {
  const bank = await openTab(app, act)
  await bank.getByRole('button', { name: 'Approve' }).waitFor()
  return bank
}

/** The bank leads back to the app, which goes on where it was left and closes the bank's tab. */
export const decideAtBank = async (bank: Page, decision: 'Approve' | 'Reject' = 'Approve') => {
  const app = await bank.opener()
  if (!app) throw new Error('The app has been closed.')
  await Promise.all([bank.waitForEvent('close'), press(bank, decision)])
  return app
}

/** A bank transfer of Anna's that was announced on another device, and has arrived. */
export const receiveTransfer = async (app: Page, platform: Platform, portfolioId: number, credit: number) => {
  const [signedIn] = await platform.requests({ path: '/portfolios/' })
  const announced = await app.request.post(`${platform.url}/api/v0.31/topups/goal/${portfolioId}/`, {
    headers: { Authorization: signedIn!.headers.authorization! },
    data: { credit },
  })
  await expect(announced).toBeOK()
  await platform.control('settle', { email: 'anna@example.com' })
}

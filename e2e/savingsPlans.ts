import type { Page } from '@playwright/test'
import { field, press } from './find'
import type { Platform } from './journey'
import { expect } from './journey'
import { openPortfolio } from './portfolio'
import type { Rule } from './requests'
import { sendThenSet } from './requests'

/** From the portfolio's page. */
export const openPlan = async (app: Page) => {
  await press(app, 'Options')
  // The page under the sheet has a card of that name.
  await app
    .getByRole('dialog', { name: 'Options' })
    .getByRole('button', { name: /Savings Plan/ })
    .click()
}

/** From the dashboard, through the sheet that introduces a plan, to its form. */
export const beginPlan = async (app: Page, portfolioId: number) => {
  await openPortfolio(app, portfolioId)
  await openPlan(app)
  await expect(app.getByRole('heading', { name: /Savings plan/ })).toBeVisible()
  await press(app, 'Continue')
  await expect(app.getByText('Savings Plan set up')).toBeVisible()
  await expect(app.getByRole('dialog')).toHaveCount(0)
}

export const typeDirectDebit = async (app: Page, amount: string, day: string) => {
  await field(app, 'Monthly investment').fill(amount)
  await field(app, 'Monthly payment day').fill(day)
  await app.getByRole('checkbox').check()
}

export const fillDirectDebit = async (app: Page, amount: string, day: string) => {
  await typeDirectDebit(app, amount, day)
  await press(app, 'Continue')
}

/** Sends a plan, or a change of one. From that request on the list of plans fails. */
export const sendAndLosePlans = (platform: Platform, change: Rule, send: () => Promise<unknown>) =>
  sendThenSet(platform, change, send, {
    method: 'GET',
    path: '/recurring-payments/',
    status: 500,
    body: {},
    times: 99,
  })

/*
 * Checks that the money figures on screen follow an order and return to their old values once it's
 * cancelled. Both tests sign in, open a portfolio, place an order and take it back, reading the
 * same figures after each step. They start from a clock set by the test, so the real time of day
 * doesn't matter.
 */
import type { Page } from '@playwright/test'
import { signIn } from './client'
import { goBack, press } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'

const place = async (app: Page, amount: string) => {
  await app.getByLabel('Amount').fill(amount)
  await press(app, 'Review order')
  await press(app, 'Confirm')
  await expect(app.getByText('Order submitted successfully')).toBeVisible()
}

/** From the portfolio's page and back to it. */
const cancelOrders = async (app: Page) => {
  await app.getByRole('button', { name: 'Orders placed' }).click()
  await press(app, 'Cancel these orders')
  await press(app, 'Cancel orders')
  await press(app, 'OK')
}

// A morning in London: orders can be cancelled.
test.beforeEach(async ({ page, appUrl }) => {
  // Installed before the page loads, so that the app's first look at the time already gets this
  // one.
  await page.clock.install({ time: '2026-07-15T10:00:00+01:00' })
  await page.goto(appUrl)
})

test('an ETF’s value follows a sale and its cancellation', async ({ page: app }) => {
  await signIn(app)
  await openPortfolio(app, 24)
  await press(app, 'Options')
  await app.getByText('Sell portfolio').click()
  await place(app, '1000')
  // 2,500 less the 1,000 ordered.
  await expect(app.getByTestId('security-1')).toContainText('£1,500.00')
  await app.getByTestId('security-1').click()
  await expect(app.getByText('Value of holding')).toBeVisible()
  await goBack(app)

  await cancelOrders(app)
  await expect(app.getByTestId('security-1')).toContainText('£2,500.00')
  await app.getByTestId('security-1').click()
  await press(app, 'Buy / Sell')
  await app.getByRole('tab', { name: 'Sell' }).click()
  await press(app, 'Sell all')
  // Cancelling frees the full 2,500 for sale; the pattern takes it with or without comma and
  // pence.
  await expect(app.getByLabel('Amount')).toHaveValue(/^2,?500(\.00)?$/)
})

test('the paying account and the ISA allowance follow a purchase and its cancellation', async ({
  page: app,
}) => {
  await signIn(app)
  // For some weeks after 6 April the sample payments belong to the last tax year.
  const readAllowance = async () =>
    Number((await app.getByText(/^Remaining allowance £[\d,]+$/).innerText()).replace(/\D/g, ''))
  // Read from the screen as the base for what follows: the purchase must lower it by exactly
  // 2,000, and the cancellation must restore it.
  const allowance = await readAllowance()
  await openPortfolio(app, 15)
  await press(app, 'Invest')
  await press(app, 'Rainy day £300.00')
  await app.getByText('Choose cash account').waitFor()
  await app.getByText('£2,000.00').last().click()
  await app.getByText('Choose cash account').waitFor({ state: 'hidden' })
  await place(app, '2000')
  await goBack(app)
  await expect(app.getByTestId('portfolio-3')).toContainText('£0')
  await expect.poll(readAllowance).toBe(allowance - 2000)

  await openPortfolio(app, 15)
  await cancelOrders(app)
  await goBack(app)
  await expect(app.getByTestId('portfolio-3')).toContainText('£2,000')
  await expect.poll(readAllowance).toBe(allowance)
})

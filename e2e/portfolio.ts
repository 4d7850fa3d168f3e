import type { Page } from '@playwright/test'
import type { Platform } from './journey'

type PendingOrder = import('../src/api/records/money').PendingOrder

/** Figures of a period go by the calendar: phone and platform start anew on a day whose figures are known. */
export const startOnKnownDay = async (app: Page, { control }: Platform) => {
  const today = '2026-11-20'
  await control('reset', { today })
  await app.clock.install({ time: `${today}T10:00:00Z` })
  await app.reload()
}

/** From the dashboard to the page of one portfolio. */
export const openPortfolio = async (app: Page, portfolioId: number) => {
  await app.getByTestId(`portfolio-${portfolioId}`).click()
  await app.getByRole('button', { name: 'Options' }).waitFor()
}

/** From the portfolio's page to the review of a purchase. */
export const reviewPurchase = async (app: Page, amount: string) => {
  await app.getByRole('button', { name: 'Invest', exact: true }).click()
  await app.getByLabel('Amount').fill(amount)
  await app.getByRole('button', { name: 'Review order' }).click()
  await app.getByRole('button', { name: 'Confirm' }).waitFor()
}

/** What the platform will trade for Anna in that portfolio. */
export const getPlacedOrders = async ({ control }: Platform, portfolioId: number) => {
  const { orders } = await control<{ orders: Record<string, PendingOrder> }>('clients/anna@example.com')
  return Object.values(orders).filter(
    ({ portfolio_id, state }) => portfolio_id === portfolioId && state !== 'NEW',
  )
}

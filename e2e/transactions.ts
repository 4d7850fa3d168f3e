import type { Page } from '@playwright/test'
import { press } from './find'

/** What a client reads in the list of transactions. */

export const list = (app: Page) => app.getByTestId('transactions').filter({ visible: true }).last()

export const rows = (app: Page) => list(app).getByTestId(/^transaction-\d/)

/** From the dashboard. */
export const openTransactions = async (app: Page) => {
  await app.getByRole('tab', { name: 'Menu' }).click()
  await press(app, 'Transactions')
}

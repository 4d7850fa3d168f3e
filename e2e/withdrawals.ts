import type { Page } from '@playwright/test'
import { button } from './find'
import { amount } from './funding'

/** What a client does to take cash out. */

export const created = (app: Page) => app.getByText('Withdrawal request created')

export const openWithdrawal = async (app: Page) => {
  await button(app, 'Options').click()
  await button(app, 'Withdraw cash').click()
}

export const withdraw = async (app: Page, typed: string) => {
  await amount(app).click()
  await amount(app).fill(typed)
  await button(app, 'Withdraw').click()
}

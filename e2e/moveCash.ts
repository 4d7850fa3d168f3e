import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { press } from './find'
import { amount } from './funding'

/** What a client does to move cash between portfolios. */

export const moved = (app: Page) => app.getByText('Cash has been moved', { exact: true })

export const chooser = (app: Page) => app.getByRole('dialog', { name: /^Move cash/ })

export const choose = async (app: Page, title: string) => {
  await chooser(app).getByText(title).click()
  await expect(chooser(app)).toHaveCount(0)
}

export const confirm = async (app: Page, typed: string) => {
  await amount(app).fill(typed)
  await press(app, 'Confirm')
}

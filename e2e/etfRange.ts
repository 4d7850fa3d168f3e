import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import type { Platform } from './platform'

/** What a client does in the lists of ETFs. */

/** Of the screen on top. */
export const searchField = (app: Page) => app.getByRole('textbox', { name: 'Search' })

export const etfCards = (app: Page) => app.getByTestId(/^universe-security-card-/).filter({ visible: true })

export const openRange = async (app: Page) => {
  await app.getByTestId('etf-range').click()
  await expect(app.getByRole('heading', { name: 'Browse investments' })).toBeVisible()
}

/** In a list with a search field. */
export const openETF = async (app: Page, title: string) => {
  await searchField(app).fill(title)
  await expect(etfCards(app)).toHaveText([new RegExp(title)])
  await etfCards(app).click()
}

/** The queries of the searches that the platform has received. */
export const getSearches = async (platform: Platform) =>
  (await platform.requests({ path: '/securities/' }))
    .map(({ query }) => query)
    .filter((query) => Object.keys(query).length > 0)

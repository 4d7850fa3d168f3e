import type { Locator } from '@playwright/test'
import { expect } from '@playwright/test'

/** Taps that spot until the chart tells about it: one that is just being drawn anew takes no tap. */
export const tapChart = (spot: Locator, card: Locator) =>
  expect(async () => {
    await spot.click({ force: true })
    await expect(card).toBeVisible({ timeout: 1000 })
  }).toPass()

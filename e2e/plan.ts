import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { answerAll, beginManagedISA } from './createPortfolio'
import { press } from './find'

export const riskSlider = (app: Page) => app.getByRole('slider', { name: 'Risk' })

/** From Anna's dashboard to the plan of a new managed ISA: £500, and "Growth 5" is recommended. */
export const reachPlan = async (app: Page) => {
  await beginManagedISA(app)
  await answerAll(app)
  await press(app, 'Continue')
  // Waits until the overlay has gone.
  await riskSlider(app).click({ trial: true, timeout: 30_000 })
}

/** "Continue" on the plan, and on its key features. */
export const acceptPlan = async (app: Page) => {
  await press(app, 'Continue')
  await app.getByRole('dialog').getByRole('button', { name: 'Continue' }).click()
  // A closing sheet would take the next press.
  await expect(app.getByText(/^Key Features document/)).toHaveCount(0)
}

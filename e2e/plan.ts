import type { Page } from '@playwright/test'
import { press } from './funding'

export const riskSlider = (app: Page) => app.getByRole('slider', { name: 'Risk' })

/** From Anna's dashboard to the plan of a new managed ISA: £500, and "Growth 5" is recommended. */
export const reachPlan = async (app: Page) => {
  await press(app, 'Create portfolio', /^ISA/, /^Managed for you/, 'Continue')
  const typed = {
    'I would like to invest': '500',
    'How old': '40',
    'yearly income': '40000',
    'save each': '300',
  }
  for (const [name, value] of Object.entries(typed)) {
    await app.getByRole('textbox', { name }).fill(value)
    await press(app, 'Continue')
  }
  await app.getByRole('radio', { name: 'Over 5 years' }).click()
  await app.getByRole('checkbox', { name: 'Funds' }).click()
  await press(app, 'Continue')
  await app.getByRole('radio', { name: 'Sell some' }).click()
  await app.getByText('Please confirm that all answers are correct').waitFor()
  await press(app, 'Continue')
  // Once the overlay has gone.
  await riskSlider(app).click({ trial: true, timeout: 30_000 })
}

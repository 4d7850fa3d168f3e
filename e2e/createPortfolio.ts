import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { press } from './find'
import type { Platform } from './platform'
import { answerUpToLoss, choice, typeAnswer } from './questionnaire'
import { expectPage } from './registration'

/** What a client does to open a portfolio. */

/** The card of an account or of a service: its name goes on with the description. */
export const pickCard = (app: Page, title: string) => press(app, new RegExp(`^${title}`))

/** From the dashboard. */
export const beginPortfolio = async (app: Page, account: string, service?: string) => {
  await press(app, 'Create Portfolio or Transfer', 'Create portfolio')
  await expectPage(app, 'Select an account')
  await pickCard(app, account)
  if (service) await pickCard(app, service)
}

/** From Anna's dashboard to the first page of the questionnaire. */
export const beginManagedISA = async (app: Page) => {
  await beginPortfolio(app, 'ISA', 'Managed for you')
  await expectPage(app, 'Which portfolio is right for you?')
  await press(app, 'Continue')
}

/** Up to the list of the answers: £500, and "Growth 5" for a period that is long enough. */
export const answerAll = async (app: Page, period?: string) => {
  await typeAnswer(app, 'I would like to invest', '500')
  await answerUpToLoss(app, period)
  await choice(app, 'Sell some').click()
  await expectPage(app, 'Please confirm that all answers are correct')
}

export const signDeclaration = async (app: Page) => {
  await app.getByRole('checkbox', { checked: false }).click()
  await press(app, 'Continue')
}

/** Both steps of the sheet that introduces the pension. */
export const passPensionSheet = async (app: Page) => {
  await expect(app.getByText('Brimvale Personal Pension')).toBeVisible()
  await press(app, 'Continue')
  await expect(app.getByText('What you need to remember')).toBeVisible()
  await press(app, 'Continue')
}

export const getCreations = async (platform: Platform) =>
  (await platform.requests({ method: 'POST', path: '/portfolios/' })).map(({ body }) => body)

/** What was changed on any portfolio, oldest first. */
export const getPatches = async (platform: Platform) =>
  (await platform.requests({ method: 'PATCH' }))
    .filter(({ path }) => path.startsWith('/portfolios/'))
    .map(({ body }) => body)

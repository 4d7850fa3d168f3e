import type { Page } from '@playwright/test'
import { press } from './find'

/** What a client does on the pages of the risk questionnaire. */

export const field = (app: Page, question: string) => app.getByRole('textbox', { name: question })

export const choice = (app: Page, title: string) => app.getByRole('radio', { name: new RegExp(`^${title}`) })

export const typeAnswer = async (app: Page, question: string, value: string) => {
  await field(app, question).fill(value)
  await press(app, 'Continue')
}

/** From the age to the question about a loss, which decides the preset. */
export const answerUpToLoss = async (app: Page, period = 'Over 5 years') => {
  await typeAnswer(app, 'How old are you?', '38')
  await typeAnswer(app, 'What is your yearly income before tax?', '42000')
  await typeAnswer(app, 'How much can you save each month?', '250')
  await choice(app, period).click()
  await app.getByRole('checkbox', { name: 'Shares' }).click()
  await press(app, 'Continue')
  await choice(app, 'Sell some').waitFor()
}

import type { Page } from '@playwright/test'
import { signIn } from './client'
import { press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { answerUpToLoss, choice, field, typeAnswer } from './questionnaire'
import { expectPage } from './registration'
import { expectInSight } from './sight'

const answers = '/questionnaire/client_answers/'
const amount = 'I would like to invest'
const review = 'Please confirm that all answers are correct'
const plan = 'This is your selected portfolio'

const openQuestionnaire = async (app: Page) => {
  await signIn(app)
  await press(app, 'Create Portfolio or Transfer', 'Create portfolio', /^ISA/, /^Managed for you/)
  await expect(app.getByRole('heading', { name: 'Choose investment service' })).toBeHidden()
  await press(app, 'Continue')
  await expectPage(app, amount)
}

const goBack = async (app: Page, title: string) => {
  await app.keyboard.press('Escape')
  await expectPage(app, title)
}

const expectPlan = async (app: Page, preset: string) => {
  await expectPage(app, plan)
  await expect(app.getByRole('slider', { name: 'Risk' })).toHaveAttribute('aria-valuetext', preset)
}

/** The methods of the requests that have written the answer to the question about a loss. */
const getLossWrites = async ({ requests }: Platform) =>
  (await requests({}))
    .filter(({ path, body }) => path.startsWith(answers) && /"answer_ids":\[206/.test(JSON.stringify(body)))
    .map(({ method }) => method)

test('a second choice made before the first one has its reply changes that record', async ({
  app,
  platform,
}) => {
  await openQuestionnaire(app)
  await typeAnswer(app, amount, '500')
  await answerUpToLoss(app)
  await expect.poll(() => platform.requests({ method: 'POST', path: answers })).toHaveLength(5)
  await platform.control('rules', { method: 'POST', path: answers, delay: 5000 })
  await choice(app, 'Sell everything').click()
  await expectPage(app, review)
  await app.keyboard.press('Escape')
  await expect(choice(app, 'Sell everything')).toBeChecked()
  await choice(app, 'Buy more').click()
  await expectPage(app, review)
  await press(app, 'Continue')
  await expectPlan(app, 'Growth 9')
  expect(await getLossWrites(platform)).toEqual(['POST', 'PATCH'])
})

test('an answer whose reply was lost is not added twice, and nothing is recommended while the amount fails', async ({
  app,
  platform,
}) => {
  await openQuestionnaire(app)
  await platform.control('rules', {
    method: 'PATCH',
    path: '/portfolios/*/',
    status: 500,
    body: {},
    times: 2,
  })
  await typeAnswer(app, amount, '700')
  await answerUpToLoss(app)
  await expect.poll(() => platform.requests({ method: 'POST', path: answers })).toHaveLength(5)
  await platform.control('rules', { method: 'POST', path: answers, status: 0, carryOut: true })
  await choice(app, 'Do nothing').click()
  await expectPage(app, review)
  await expect.poll(() => getLossWrites(platform)).toEqual(['POST'])
  // Both are sent again with the next press.
  await expect(app.getByText('Something went wrong')).toHaveCount(0)

  await press(app, 'Continue')
  await expectInSight(app.getByText('Something went wrong'))
  await expect.poll(() => getLossWrites(platform)).toEqual(['POST', 'PATCH'])
  await expectInSight(app.getByRole('heading', { name: review }))
  expect((await platform.requests({})).filter(({ path }) => path.includes('/recommended/'))).toEqual([])

  await press(app, 'Continue')
  await expectPlan(app, 'Growth 7')
  await expect(app.getByRole('textbox', { name: /Initial/ })).toHaveValue('700')
  expect(await getLossWrites(platform)).toEqual(['POST', 'PATCH'])
})

test('the age is asked in years, a double tap answers one question, and a new answer takes the plan away', async ({
  app,
}) => {
  await openQuestionnaire(app)
  await typeAnswer(app, amount, '500')
  await typeAnswer(app, 'How old are you?', '3800')
  await expect(field(app, 'How old are you?')).toHaveValue('3800')
  await expectInSight(app.getByText('You must be no more than 99 years old'))
  await answerUpToLoss(app)

  await goBack(app, 'What have you invested in before?')
  await goBack(app, 'How long do you want to invest?')
  await choice(app, '1 to 5 years').dblclick()
  await expectPage(app, 'What have you invested in before?')
  await expect(app.getByRole('checkbox', { checked: true })).toHaveText(['Shares'])
  await press(app, 'Continue')
  await choice(app, 'Sell some').click()
  await expectInSight(app.getByText('£42,000'))
  await press(app, 'Continue')
  await expectInSight(app.getByRole('heading', { name: plan }))

  await goBack(app, review)
  await expect(app.getByText(plan)).toBeAttached()
  await app.keyboard.press('Escape')
  await choice(app, 'Buy more').click()
  await expect(app.getByText(plan)).not.toBeAttached()
})

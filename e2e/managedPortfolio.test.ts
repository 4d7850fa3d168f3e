import type { Page } from '@playwright/test'
import { signIn } from './client'
import { answerAll, beginManagedISA, getCreations, getPatches, pickCard } from './createPortfolio'
import { button, heading, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { acceptPlan, riskSlider } from './plan'
import { answerUpToLoss, choice, field, typeAnswer } from './questionnaire'
import { expectPage } from './registration'
import { expectInSight } from './sight'

const amount = 'I would like to invest'
const review = 'Please confirm that all answers are correct'
const created = 'Your portfolio has been created'
const answers = '/questionnaire/client_answers/'

const refuse = (platform: Platform, method: string, path: string) =>
  platform.control('rules', {
    method,
    path,
    status: 400,
    body: { errors: [{ code: 'refused', message: `Not today: ${method}` }] },
  })

const expectRefusal = (app: Page, method: string) =>
  expect(app.getByText(`Not today: ${method}`)).toBeVisible()

/** Starts on the first page; the later ones still hold their answers. */
const answerAgain = async (app: Page, pounds: string, loss: string) => {
  await typeAnswer(app, amount, pounds)
  for (const question of ['How old are you?', 'yearly income', 'save each month']) {
    await field(app, question).click()
    await press(app, 'Continue')
  }
  await choice(app, 'Over 5 years').click()
  await expect(app.getByRole('checkbox', { name: 'Shares' })).toBeChecked()
  await press(app, 'Continue')
  await choice(app, loss).click()
  await expectPage(app, review)
}

const expectPlan = async (app: Page, preset: string, pounds: string) => {
  await expectInSight(heading(app, 'This is your selected portfolio'))
  await expect(riskSlider(app)).toHaveAttribute('aria-valuetext', preset)
  await expect(field(app, 'Initial investment')).toHaveValue(new RegExp(`^£?${pounds}$`))
}

const getPlans = async (platform: Platform) =>
  (await getPatches(platform)).filter((body) => 'preset' in (body as object))

const getCompletions = async (platform: Platform) =>
  (await getPatches(platform)).filter((body) => 'completed' in (body as object))

test.describe('Anna', () => {
  test.beforeEach(async ({ app }) => {
    await signIn(app)
    await beginManagedISA(app)
  })

  test('opens a managed ISA', async ({ app, platform }) => {
    await typeAnswer(app, amount, '99')
    await expectInSight(app.getByText('Initial investment must be at least £100'))
    await answerAll(app)
    await press(app, 'Continue')
    await expectPlan(app, 'Growth 5', '500')
    await acceptPlan(app)
    await expectPage(app, created)
    const [deposit, plan, completion, ...others] = await getPatches(platform)
    expect(Object.keys(deposit as object)).toEqual(['initial_deposit'])
    expect(plan).toEqual({
      initial_deposit: '500.00',
      monthly_deposit: null,
      one_off_payment: null,
      preset: 5,
      target: null,
      term: 10,
    })
    expect([completion, ...others]).toEqual([{ completed: true }])

    await press(app, 'Continue')
    const { portfolios } = await platform.control<{ portfolios: Record<string, object> }>(
      'clients/anna@example.com',
    )
    const portfolio = Object.values(portfolios).at(-1)
    expect(portfolio).toMatchObject({ regulatory_type: 'ISA', manage_type: 'MANAGED', completed: true })
    await expectInSight(heading(app, 'Growth 5'))
    await expect(app.getByRole('tab', { name: 'Performance', exact: true })).toHaveAttribute(
      'aria-selected',
      'true',
    )
  })

  test('goes back from the plan, and signs for her new answers', async ({ app, platform }) => {
    await answerAll(app)
    await press(app, 'Continue')
    await expectPlan(app, 'Growth 5', '500')
    await press(app, 'Go back', 'Retake questionnaire')
    await answerAgain(app, '900', 'Buy more')
    await press(app, 'Continue')
    await expectPlan(app, 'Growth 9', '900')

    await riskSlider(app).press('ArrowRight')
    await expectPlan(app, 'Growth 10', '900')
    await acceptPlan(app)
    await expectPage(app, 'Attention')
    await expect(button(app, 'Confirm')).toBeDisabled()
    await app.getByRole('checkbox', { name: /^I understand the risk/ }).click()
    await press(app, 'Confirm')
    await expectPage(app, created)
    expect(await getPlans(platform)).toMatchObject([{ initial_deposit: '900.00', preset: 10 }])
  })

  test('gets the preset of her answers though a send and the recommendation fail', async ({
    app,
    platform,
  }) => {
    await typeAnswer(app, amount, '500')
    await answerUpToLoss(app)
    await expect.poll(() => platform.requests({ method: 'POST', path: answers })).toHaveLength(5)
    await refuse(platform, 'POST', answers)
    await choice(app, 'Do nothing').click()
    await expectPage(app, review)
    await expect.poll(() => platform.requests({ method: 'POST', path: answers })).toHaveLength(6)

    // The answer is sent again first.
    await refuse(platform, 'GET', '/portfolios/recommended/**')
    await press(app, 'Continue')
    await expect(app.getByText('Something went wrong')).toBeVisible()
    await expectInSight(heading(app, review))
    await press(app, 'Continue')
    await expectPlan(app, 'Growth 7', '500')
  })

  test('is turned away for a short period, and answers again', async ({ app, platform }) => {
    await answerAll(app, 'Less than a year')
    await press(app, 'Continue')
    await expectPage(app, 'We are sorry!')
    await app.keyboard.press('Escape')
    await press(app, 'Retake questionnaire')
    await answerAgain(app, '500', 'Sell some')
    await press(app, 'Continue')
    await expectPlan(app, 'Growth 5', '500')
    // One for each question: the new choices change those records, and create none.
    expect(await platform.requests({ method: 'POST', path: answers })).toHaveLength(6)
  })

  test('reads "created" only when the plan and the completion have both worked', async ({
    app,
    platform,
  }) => {
    await answerAll(app)
    await press(app, 'Continue')
    await expectPlan(app, 'Growth 5', '500')
    await refuse(platform, 'PATCH', '/portfolios/*/')
    await acceptPlan(app)
    await expectRefusal(app, 'PATCH')
    await expectPlan(app, 'Growth 5', '500')
    expect(await getCompletions(platform)).toEqual([])

    // The plan passes, and what follows it is refused.
    await platform.control('rules', { method: 'PATCH', path: '/portfolios/*/' })
    await refuse(platform, 'PATCH', '/portfolios/*/')
    await acceptPlan(app)
    await expectInSight(app.getByText("We couldn't finish opening your portfolio. Continue to try again."))
    await expect(app.getByText(created)).toHaveCount(0)
    await expect(button(app, 'Cancel')).toBeVisible()
    await press(app, 'Continue')
    await expectPage(app, created)
    expect(await getPlans(platform)).toHaveLength(2)
    expect(await getCompletions(platform)).toHaveLength(2)
  })

  test('gives up half way, and begins afresh with the same portfolio', async ({ app, platform }) => {
    await typeAnswer(app, amount, '500')
    await typeAnswer(app, 'How old are you?', '38')
    await typeAnswer(app, 'yearly income', '42000')
    await expect.poll(() => platform.requests({ method: 'POST', path: answers })).toHaveLength(2)
    await press(app, 'Cancel')

    await beginManagedISA(app)
    await expect(field(app, amount)).toHaveValue('')
    await typeAnswer(app, amount, '700')
    await expect(field(app, 'How old are you?')).toHaveValue('')
    expect(await getCreations(platform)).toHaveLength(1)
    expect(await platform.requests({ method: 'DELETE', path: answers })).toHaveLength(1)
  })
})

test('a business has no choice of account, and reads its error on a small phone too', async ({
  app,
  platform,
}) => {
  await app.setViewportSize({ width: 320, height: 568 })
  await app.reload()
  await signIn(app, 'olive')
  await press(app, 'Create portfolio')
  await pickCard(app, 'Managed for you')
  await press(app, 'Continue')
  await typeAnswer(app, 'How much would your company like to invest?', '99')
  await expectInSight(app.getByText('Initial investment must be at least £100'))
  expect(await getCreations(platform)).toMatchObject([{ regulatory_type: 'GIA', manage_type: 'MANAGED' }])
})

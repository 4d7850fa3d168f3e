import type { Page } from '@playwright/test'
import { signIn } from './client'
import { getPatches } from './createPortfolio'
import { openLink } from './device'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { riskSlider } from './plan'
import { openPortfolio } from './portfolio'
import { holdBack, setFlags } from './requests'
import { openPlan as openSavingsPlan } from './savingsPlans'
import { expectInSight } from './sight'

const page = (app: Page) => app.getByTestId('portfolio-screen')
const tab = (app: Page, name: string) => page(app).getByRole('tab', { name, exact: true })
const field = (app: Page, name: string) => app.getByRole('textbox', { name })
const years = (app: Page) => app.getByRole('slider', { name: 'Time period' })
const apply = (app: Page) => button(app, 'Apply changes')
const saved = (app: Page) => app.getByText('Portfolio saved')
const save = { method: 'PATCH', path: '/portfolios/16/' }

const changeGrowth5 = ({ control }: Platform, fields: object) =>
  control('clients/anna@example.com', { portfolios: { 16: fields } }, 'PATCH')

const openPlan = async (app: Page, label = 'Performance') => {
  await signIn(app)
  await openPortfolio(app, 16)
  await tab(app, label).click()
}

const expectYears = (app: Page, term: number) =>
  expect(years(app)).toHaveAttribute('aria-valuetext', `${term} years`)

/** Starts from ten years, the term of the portfolio "Growth 5". */
const chooseTwentyYears = async (app: Page) => {
  for (let term = 11; term <= 20; term++) {
    await years(app).press('ArrowRight')
    await expectYears(app, term)
  }
}

const applyChanges = async (app: Page) => {
  await press(app, 'Apply changes')
  await app.getByRole('dialog').getByRole('button', { name: 'Continue' }).click()
  await expect(app.getByText(/^Please review the Key features/)).toHaveCount(0)
}

const expectFundingButtons = async (app: Page) => {
  for (const name of ['Add funds', 'Options']) await expectInSight(button(app, name))
}

test('the overview tells what a managed portfolio holds; the retirement one has no plan to change', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 16)
  await expectInSight(page(app).getByRole('img', { name: '£5,200', exact: true }))
  await expectInSight(app.getByTestId('line-chart'))
  await expect(app.getByTestId('allocation')).toHaveText('50%Equities43%Bonds5%Alternatives2%Cash')
  await expect(page(app)).toContainText(/Equities 50%.*Bonds 43%.*Alternatives 5%.*Cash 2%£104\.00/)
  await expect(app.getByText('HMRC pending')).toHaveCount(0)
  const sinceStart = await app.getByTestId('security-1').innerText()
  await tab(app, '1W').click()
  await expect(app.getByTestId('security-1')).not.toHaveText(sinceStart, { useInnerText: true })

  await openLink(app, 'https://www.brimvale.example/dashboard/portfolio/19/')
  await press(app, /£0 HMRC pending/)
  await expectInSight(app.getByText('HMRC tax relief'))
  await app.keyboard.press('Escape')
  await expect(tab(app, 'Overview')).toHaveCount(0)
  await expectFundingButtons(app)
  const projected = await platform.requests({ path: '/projections/growth/' })
  expect(projected.filter(({ query }) => query.preset !== '5')).toEqual([])
})

test('a new time period is sent once, told as saved only after the answer, and stays', async ({
  app,
  platform,
}) => {
  await openPlan(app)
  await expect(button(app, 'Options')).toHaveCount(0)
  await expect(apply(app)).toHaveCount(0)
  await chooseTwentyYears(app)
  const release = await holdBack(app, '**/portfolios/16/')
  await applyChanges(app)
  await expect(apply(app)).toBeDisabled()
  await expect(saved(app)).toHaveCount(0)
  await release()
  await expectInSight(saved(app))
  await expect(apply(app)).toHaveCount(0)

  await field(app, 'One-off payment').fill('75')
  await tab(app, 'Overview').click()
  await expectFundingButtons(app)
  await tab(app, 'Performance').click()
  await expectYears(app, 20)
  await expect(field(app, 'One-off payment')).toHaveValue('')
  await expect(apply(app)).toHaveCount(0)
  expect(await getPatches(platform)).toEqual([{ term: 20 }])
})

test('an emptied monthly amount leads to the end of its direct debit, and too small a one to its field', async ({
  app,
  platform,
}) => {
  const monthly = field(app, 'Monthly investment')
  await openPlan(app)
  await monthly.fill('5')
  await tab(app, 'Past performance').click()
  await press(app, 'Apply changes')
  await expectInSight(app.getByText('Must be at least £50'))

  await monthly.fill('')
  await applyChanges(app)
  await expectInSight(app.getByText(/^Are you sure you want to stop/))
  await expect(saved(app)).toHaveCount(0)
  await app.keyboard.press('Escape')
  await applyChanges(app)
  await press(app, 'Stop payment')
  await expectInSight(app.getByText('Monthly payment has been stopped'))
  await expect(monthly).toHaveValue('')
  await expect(apply(app)).toHaveCount(0)
  expect(await getPatches(platform)).toEqual([])
  expect(await platform.requests({ method: 'DELETE' })).toMatchObject([
    { path: '/direct-debit/subscriptions/1/' },
  ])
})

test('with the old questionnaire "Projections" saves at once; a lost answer is looked up', async ({
  app,
  platform,
}) => {
  await setFlags(platform, { 'new-questionnaire': false })
  await openPlan(app, 'Projections')
  await expectInSight(app.getByText(/^The tool below provides illustrations/))
  await chooseTwentyYears(app)
  await platform.control('rules', { ...save, status: 0, carryOut: true })
  await apply(app).dblclick()
  await expectInSight(saved(app))
  await expect(apply(app)).toHaveCount(0)
  expect(await getPatches(platform)).toMatchObject([{ term: 20 }])
})

for (const [fate, rule] of [
  ['is refused', { status: 400, body: {} }],
  ['never arrives', { status: 0 }],
] as const) {
  test(`a change that ${fate} stays in the form, and its payment waits for one that is saved`, async ({
    app,
    platform,
  }) => {
    const getTopUps = async () =>
      (await platform.requests({ method: 'POST' })).filter(({ path }) => path === '/topups/goal/16/')
    await openPlan(app)
    await years(app).press('ArrowRight')
    await field(app, 'One-off payment').fill('250')
    await platform.control('rules', { ...save, ...rule })
    await applyChanges(app)
    await expect.poll(() => getPatches(platform)).toHaveLength(1)
    await expect(apply(app)).toBeEnabled()
    await expect(field(app, 'One-off payment')).toHaveValue(/250/)
    await expectYears(app, 11)
    await expect(saved(app)).toHaveCount(0)
    expect(await getTopUps()).toEqual([])

    await applyChanges(app)
    await expect(app.getByText('Sort code')).toBeVisible()
    await expect.poll(getTopUps).toMatchObject([{ body: { credit: 250 } }])
    await press(app, 'OK, I will transfer the funds')
    await expect(field(app, 'One-off payment')).toHaveValue('')
    await expect(apply(app)).toHaveCount(0)
  })
}

test('another risk passes both sheets, and the portfolio then takes no further change', async ({
  app,
  platform,
}) => {
  await openPlan(app)
  await tab(app, 'Past performance').click()
  await riskSlider(app).press('ArrowLeft')
  await press(app, 'Projections updated ↓')
  await expect(tab(app, 'Future projections')).toHaveAttribute('aria-selected', 'true')
  await expect(riskSlider(app)).not.toBeInViewport()
  await expect(button(app, 'Projections updated ↓')).toHaveCount(0)

  await applyChanges(app)
  await expectInSight(app.getByText('the change request will be processed within 2 business days'))
  expect(await getPatches(platform)).toEqual([])
  await app.getByRole('checkbox').click()
  await press(app, 'Confirm')
  await expectInSight(app.getByText('Portfolio change request has been submitted'))
  await years(app).press('ArrowRight')
  await expect(button(app, 'Processing allocation change request')).toBeDisabled()
  await expect(apply(app)).toHaveCount(0)
  expect(await getPatches(platform)).toMatchObject([{ preset: 4 }])
})

test('a reload moves the fields that the client has left alone, and only those', async ({
  app,
  platform,
}) => {
  await openPlan(app)
  await changeGrowth5(platform, { term: 15 })
  await page(app).getByTestId('refresh').click()
  await expectYears(app, 15)
  await expect(apply(app)).toHaveCount(0)

  await years(app).press('ArrowRight')
  await changeGrowth5(platform, { term: 25, preset: 3 })
  await page(app).getByTestId('refresh').click()
  await expect(riskSlider(app)).toHaveAttribute('aria-valuetext', 'Growth 3')
  await expectYears(app, 16)
})

test('the managed ISA asks for its review and nothing else, and never twice', async ({ app, platform }) => {
  await signIn(app)
  const path = '/portfolios/18/'
  const loaded = app.waitForResponse((answer) => answer.url().endsWith(path) && answer.ok())
  await app.getByTestId('portfolio-18').click()
  await expectInSight(app.getByText(/^Review your personal information and investment requirements/))
  await expect(page(app).getByRole('tab')).toHaveCount(0)
  await expect(app.getByText('Portfolio balance')).toHaveCount(0)
  await press(app, 'Review now', 'Confirm information', 'Answers are still correct')
  await app.getByText('Thank you for completing your Brimvale MOT').waitFor()
  // The portfolio can't be loaded again, so the page opens without the platform's word on the review. And that takes a
  // moment to follow.
  await platform.control('rules', { method: 'GET', path, status: 500, body: {} })
  await platform.control('rules', { method: 'GET', path, status: 200, body: await (await loaded).json() })
  await press(app, 'Continue')
  await expect(tab(app, 'Performance')).toHaveAttribute('aria-selected', 'true')
  await expectInSight(riskSlider(app))
})

test('a portfolio without money opens on its plan, and asks to be funded', async ({ app, platform }) => {
  await setFlags(platform, { 'onboarding-progress-bar': false })
  await signIn(app, 'milo')
  await app.getByTestId('portfolio-52').click()
  await expectInSight(app.getByText('Fund your portfolio now'))
  await expect(field(app, 'Initial investment')).toBeVisible()
  await expect(apply(app)).toHaveCount(0)
  await field(app, 'Initial investment').fill('150')
  await expectInSight(apply(app))
})

test('while the presets fail to load, only what needs them is shut', async ({ app, platform }) => {
  await platform.control('rules', { path: '/portfolio/set/', times: 999, status: 500, body: {} })
  await signIn(app)
  await expect(app.getByTestId('portfolio-16')).not.toContainText('Inactive')
  await openPortfolio(app, 16)
  await expectFundingButtons(app)
  await tab(app, 'Performance').click()
  await expectInSight(button(app, 'Try again'))
})

test('a savings plan needs a first payment, and its sheet leads there', async ({ app, platform }) => {
  await setFlags(platform, { 'recurring-payments-release': false })
  await signIn(app)
  await app.getByTestId('portfolio-17').click()
  await tab(app, 'Overview').click()
  await openSavingsPlan(app)
  const sheet = app.getByRole('dialog').filter({ hasText: 'Please fund your portfolio first' })
  await sheet.getByRole('button', { name: 'Add funds' }).click()
  await expectInSight(app.getByText('How do you want to fund'))
})

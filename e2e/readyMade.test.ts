import type { Locator, Page } from '@playwright/test'
import { signIn } from './client'
import { beginPortfolio, getCreations, pickCard, signDeclaration } from './createPortfolio'
import { etfCards, openRange, searchField } from './etfRange'
import { button, press, text } from './find'
import { decideAtBank, openBank } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { expectPage } from './registration'
import { getBodies, setFlags } from './requests'
import { expectInSight } from './sight'
import { typeAt } from './typing'

const amount = (app: Page) => app.getByRole('textbox', { name: 'Amount' })
const fundingChoice = (app: Page) => app.getByText('How do you want to fund')
const getColor = (words: Locator) => words.evaluate((element) => getComputedStyle(element).color)

const refusal = { status: 400, body: { errors: [{ code: 'refused', message: 'Not today' }] } }
const noPlan = { frequency: null, start_day_week: null, day_of_month: null }

/** All that was sent to any portfolio, oldest first. */
const getChanges = async (platform: Platform) =>
  (await platform.requests({}))
    .filter(({ method, path }) => method !== 'GET' && path.startsWith('/portfolios/'))
    .map(({ method, path, body }) => [`${method} ${path}`, body])

const sayYes = async (app: Page) => {
  for (const yes of await app.getByRole('radio', { name: 'Yes' }).all()) await yes.click()
}

/** From a preset's page to the choice between a plan and a lump sum. */
const passTerms = async (app: Page) => {
  await press(app, 'Invest now')
  await app.getByRole('checkbox', { name: 'I’ve read' }).click()
  await sayYes(app)
  await press(app, 'Confirm')
}

const giveLumpSum = async (app: Page, typed: string) => {
  await pickCard(app, 'Add a lump sum')
  await amount(app).fill(typed)
  await press(app, 'Continue')
}

const openWorldEquity = async (app: Page) => {
  await openRange(app)
  await searchField(app).fill('World Equity')
  await expect(etfCards(app)).toHaveText([/World Equity/])
  await etfCards(app).click()
}

test('a Morrowfold portfolio is opened only after the tick and three times yes', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await beginPortfolio(app, 'General account', 'Morrowfold portfolios')
  await expect(app.getByTestId(/^preset-card-/)).toHaveCount(5)
  await expect(button(app, 'Go back')).toHaveCount(0)
  await press(app, 'How we choose')
  await expect(app.getByRole('heading', { name: 'A whole portfolio at once' })).toBeInViewport()
  await press(app, 'Close')
  await pickCard(app, 'Morrowfold 60% Equity')
  await expect(button(app, 'Invest now')).toBeVisible()
  await press(app, 'How we choose', 'Close', 'Invest now')

  const label = text(app, 'I’ve read')
  const plain = await getColor(label)
  await press(app, 'Confirm')
  await expect(label).not.toHaveCSS('color', plain)
  await app.getByRole('checkbox', { name: 'I’ve read' }).click()
  await expect(label).toHaveCSS('color', plain)
  await press(app, 'Confirm')
  await expectInSight(text(app, 'Unfortunately we cannot offer you this portfolio'))
  await press(app, 'Cancel')

  await sayYes(app)
  await press(app, 'Confirm')
  await pickCard(app, 'Add a lump sum')
  // Hint and error have the same words: only the colour tells that the press is over, and won't take the next sum.
  const minimum = text(app, 'Must be at least £100')
  const hint = await getColor(minimum)
  await amount(app).fill('99')
  await press(app, 'Continue')
  await expect(minimum).not.toHaveCSS('color', hint)
  await expectInSight(minimum)
  await amount(app).fill('1500')
  await expect(amount(app)).toHaveValue(/1,500/)
  await button(app, 'Continue').dblclick()
  await expectInSight(fundingChoice(app))
  expect(await getChanges(platform)).toEqual([
    [
      'POST /portfolios/',
      {
        regulatory_type: 'GIA',
        preset_type: 'SELF_SELECTED',
        manage_type: 'SELF_SELECTED',
        is_default_preset_used: false,
        preset: 23,
        agreed_with_self_selected_terms: true,
      },
    ],
    [expect.stringMatching(/^POST .*quick-start/), { ...noPlan, amount: '1500' }],
    [expect.stringMatching(/^PATCH/), { completed: true }],
  ])
})

test('a Morrowfold portfolio that is not completed asks for no money, and the next attempt finds it', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openRange(app)
  await expect(app.getByTestId(/^preset-card-/)).toHaveText([/40% Equity/, /80% Equity/, /20% Equity/])
  const invest = async () => {
    await pickCard(app, 'Morrowfold 40% Equity')
    await passTerms(app)
    await giveLumpSum(app, '100')
    await pickCard(app, 'ISA')
  }
  await platform.control('rules', { method: 'PATCH', path: '/portfolios/*/', ...refusal })
  await invest()
  await expectInSight(text(app, 'Not today'))
  await expectPage(app, 'Browse investments')

  await invest()
  await expectInSight(fundingChoice(app))
  expect(await getCreations(platform)).toMatchObject([{ regulatory_type: 'ISA', preset: 22 }])
})

test('a savings plan goes with a Morrowfold ISA, whose declaration comes first', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await openRange(app)
  await press(app, 'Show all portfolios')
  await press(app, /^Morrowfold 100% Equity/)
  await passTerms(app)
  await pickCard(app, 'Add a lump sum')
  await amount(app).fill('100')
  await typeAt(amount(app), 1, '2', '5')
  await expect(amount(app)).toHaveValue('12,500')
  await press(app, 'Go back')
  await pickCard(app, 'Start with Savings plan')
  await app.getByRole('textbox', { name: 'Monthly payment day' }).fill('15')
  await press(app, 'Continue')
  await expect(amount(app)).toHaveValue('')
  await amount(app).fill('120')
  await press(app, 'Continue')
  await pickCard(app, 'ISA')
  await signDeclaration(app)
  await expect
    .poll(async () => (await getChanges(platform)).map(([, body]) => body))
    .toMatchObject([
      { regulatory_type: 'ISA', preset: 25 },
      { amount: '120', frequency: 'MONTHLY', day_of_month: '15', start_day_week: null },
      { completed: true },
    ])
})

test("a preset's page shows what it holds, and hands its search to the whole list", async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openRange(app)
  await platform.control('rules', { path: '/history/preset-performance/22/', ...refusal, times: 2 })
  await pickCard(app, 'Morrowfold 40% Equity')
  await expectInSight(text(app, 'Not today'))
  await press(app, '0.25% Fee')
  await expectInSight(app.getByText(/We charge 0.25% a year .* for the Morrowfold 40% Equity is [\d.]+%/))
  await app.keyboard.press('Escape')

  await searchField(app).fill('zz')
  await expect(text(app, 'No holdings found.')).toBeVisible()
  await searchField(app).fill('a')
  await press(app, /^Show all \d+$/)
  const list = app.getByTestId('preset-analytics-screen')
  await expect(list.getByRole('textbox', { name: 'Search' })).toHaveValue('a')
  await expectInSight(list.getByText(/^\d+ holdings$/))
  await press(app, 'Go back')

  await app.getByRole('tab', { name: 'ETFs' }).click()
  await expect(text(app, /^(Equities|Bonds|Alternatives|Cash) [\d.]+%$/)).toHaveText([
    'Equities 40%',
    'Bonds 58%',
    'Cash 2%',
  ])
  await etfCards(app).first().click()
  await expect(app.getByTestId('security-screen')).toBeVisible()
  await expect(button(app, 'Add to portfolio')).toHaveCount(0)
  await press(app, 'Go back', 'Invest now')
  await expectPage(app, 'Is this the right portfolio for you?')
  await press(app, 'Cancel')
  await expectPage(app, 'Browse investments')
})

test('the range leads to a managed portfolio, and back to itself', async ({ app }) => {
  await signIn(app)
  await openRange(app)
  await pickCard(app, 'Are you looking for Managed')
  await expectPage(app, 'Select an account')
  await press(app, 'Cancel')
  await expectPage(app, 'Browse investments')
})

test('while the services are closed, the range says so', async ({ app, platform }) => {
  await setFlags(platform, { 'new-questionnaire': false })
  await signIn(app)
  await openRange(app)
  await pickCard(app, 'Are you looking for Managed')
  await expectInSight(text(app, 'New Managed portfolios are temporarily unavailable'))
  await press(app, 'Close', /^Morrowfold 40% Equity/, 'Invest now')
  await expectInSight(text(app, 'New Morrowfold portfolios are temporarily unavailable'))
})

test('"Invest now" makes a portfolio of one ETF, out of the unfinished one', async ({ app, platform }) => {
  await signIn(app)
  await openWorldEquity(app)
  await press(app, 'Invest now')
  await giveLumpSum(app, '200')
  await pickCard(app, 'General account')
  await expectInSight(fundingChoice(app))
  await app.keyboard.press('Escape')
  await expectInSight(text(app, 'World Equity').first())
  await expectInSight(button(app, 'Options'))
  expect(await getChanges(platform)).toEqual([
    ['POST /portfolios/21/quick-start/', { ...noPlan, amount: '200' }],
    [expect.stringContaining('/portfolios/21/securities/'), [{ security_id: 1, target_weight: '100' }]],
    ['PATCH /portfolios/21/', { title: 'World Equity' }],
    ['PATCH /portfolios/21/', { completed: true }],
  ])
})

test('"Invest now" that is not completed asks for no money', async ({ app, platform }) => {
  await signIn(app)
  await openWorldEquity(app)
  await platform.control('rules', { method: 'PATCH', path: '/portfolios/21/', ...refusal, times: 2 })
  await press(app, 'Invest now')
  await giveLumpSum(app, '200')
  await pickCard(app, 'General account')
  await expectInSight(text(app, 'Not today'))
  await expectPage(app, 'Browse investments')
  await expect(searchField(app)).toHaveValue('')
})

test('who goes back from "Invest now" and adds the ETF to a portfolio only changes its draft', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openWorldEquity(app)
  await press(app, 'Invest now')
  await giveLumpSum(app, '200')
  await expectPage(app, 'Select an account')
  await press(app, 'Go back', 'Add to portfolio', /Income mix/)
  await expectInSight(text(app, '3 securities'))
  expect(await getChanges(platform)).toEqual([])
})

test('a lump sum that is paid is not asked for again', async ({ app, platform }) => {
  await signIn(app)
  await openWorldEquity(app)
  await press(app, 'Invest now')
  await giveLumpSum(app, '200')
  await pickCard(app, 'General account')
  await expectInSight(fundingChoice(app))
  await app.keyboard.press('Escape')
  const reminder = /^Finish adding a lump sum of £200/
  await app.getByText(reminder).click()
  await app.getByTestId('bank-account-1').click()
  await amount(app).fill('200')
  const back = await decideAtBank(await openBank(app, () => press(app, 'Continue')))
  // Who goes on before the money has come is not asked about AutoInvest.
  await expectInSight(back.getByText('£200 has been added to your account'))
  await press(back, 'Continue', 'Do not activate')
  await expectInSight(text(back, '£200.00').first())
  await expect(back.getByText(reminder)).toHaveCount(0)
  await expect
    .poll(() => getBodies(platform, 'PATCH', '/portfolios/21/quick-start/'))
    .toEqual([{ status: 'FINISHED' }])
})

import type { Page } from '@playwright/test'
import { comeBack, leave, signIn, typePasscode } from './client'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { untilQuiet } from './requests'
import { expectInSight } from './sight'

const transfers = '/portfolios/15/transfers-from-nominess/'
const opening = '/portfolios/32/onboarding/'
const countdown = (app: Page) => app.getByText(/before we take your first Savings plan payment/)
const tracker = (app: Page) => app.getByText('Getting started')
const step = (app: Page, name: string) => app.getByRole('img', { name, exact: true })

const aTransfer = (id: number, states: string[]) => ({
  id,
  provider_name: `Provider ${id}`,
  account_number: 'ab12',
  estimated_completion_date: null,
  steps: states.map((state, index) => ({
    state,
    short_name: index === 0 ? 'Request received' : 'Completion',
    description: '',
    error: 'The account number is unknown',
  })),
})

/** Agreed on the day before: Anna's own plan has been paid for months. */
const newPlan = {
  id: 1,
  portfolio_id: 12,
  amount: '25.00',
  frequency: 'WEEKLY',
  start_day_week: 1,
  day_of_month: null,
  valid_from: '2026-11-18',
}

/** A panel has been closed: waits until what the page then loads anew has failed, and the page knows that. */
const untilReloadFailed = async (app: Page, { requests }: Platform, path: string) => {
  const hasFailed = async () => {
    const sent = await requests({})
    const change = sent.findIndex((one) => one.path.includes('/close-panel/'))
    return change >= 0 && sent.slice(change).some((one) => one.path.endsWith(path) && one.status === 500)
  }
  await expect.poll(hasFailed).toBe(true)
  await untilQuiet(app)
}

const openOn = async (app: Page, { control }: Platform, today: string) => {
  await control('reset', { today })
  const body = { open_banking: [newPlan], direct_debit: [] }
  await control('rules', { path: '/recurring-payments/', status: 200, body, times: 99 })
  await app.clock.install({ time: `${today}T10:00:00Z` })
  await app.reload()
  await signIn(app)
  await openPortfolio(app, 12)
  await expectInSight(button(app, 'Savings Plan £25 a week'))
}

test('a cash account shows its money and what can be done with it', async ({ app, platform }) => {
  await platform.control('clients/ben@example.com', { portfolios: { 32: { state: 'CLOSED' } } }, 'PATCH')
  await signIn(app, 'ben')
  await app.getByTestId('portfolio-31').click()
  await expect(app.getByTestId('portfolio-screen')).toContainText(/Available for withdrawal\s*£500/)
  // He has no other portfolio.
  await expect(button(app, 'Move cash in')).toBeDisabled()
  await expect(button(app, 'Move cash out')).toBeDisabled()
  await press(app, 'About: Uninvested Cash Information')
  await expectInSight(app.getByRole('link', { name: 'a full breakdown' }))
  await app.keyboard.press('Escape')
  await press(app, 'Add cash')
  await expect(app.getByText('How do you want to add cash')).toBeVisible()
  expect(await platform.requests({ path: '/portfolios/31/onboarding/' })).toEqual([])
})

test('the days to a plan’s payment are counted until the client closes that', async ({ app, platform }) => {
  await openOn(app, platform, '2026-11-19')
  await expect(countdown(app)).toContainText("It's 4 days before")
  await countdown(app).click()
  await expect(app.getByText('How do you want to fund')).toBeVisible()
  await press(app, 'Go back', 'Hide this reminder')
  await expect(countdown(app)).toHaveCount(0)
  const sent = await platform.requests({ method: 'PATCH', path: '/portfolios/12/quick-start/' })
  expect(sent.map(({ body }) => body)).toEqual([{ status: 'FINISHED' }])
})

test('on the day of the payment nothing is counted', async ({ app, platform }) => {
  await openOn(app, platform, '2026-11-23')
  await expect(countdown(app)).toHaveCount(0)
})

test('a transfer under way is not ticked as complete', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 15)
  await expectInSight(step(app, 'Step 2 of 4: Sent to provider'))
  await step(app, 'Step 2 of 4: Sent to provider').click()
  await expectInSight(step(app, 'Completion: to do'))
  await expectInSight(step(app, 'Request received: done'))
  await expectInSight(step(app, 'Sent to provider: current step'))
  await expectInSight(app.getByText(/^Estimated: \d+ \w+ \d{4}$/))
})

test('a dismissed transfer goes though the reload fails; one without steps never shows', async ({
  app,
  platform,
}) => {
  const body = [aTransfer(1, ['DONE', 'DONE']), aTransfer(2, ['ERROR', 'TO_DO']), aTransfer(3, [])]
  await platform.control('rules', { path: transfers, status: 200, body, times: 9 })
  await signIn(app)
  await openPortfolio(app, 15)
  await expectInSight(app.getByText('The account number is unknown'))
  await expect(app.getByText(/^Provider \d/)).toHaveText(['Provider 1 AB12', 'Provider 2 AB12'])
  await platform.control('rules', undefined, 'DELETE')
  await platform.control('rules', { path: transfers, status: 500, body: {}, times: 99 })
  await press(app, 'Dismiss')
  await untilReloadFailed(app, platform, transfers)
  await expect(app.getByText(/^Provider \d/)).toHaveText(['Provider 2 AB12'])
  const sent = await platform.requests({ path: '/notifications/close-panel/transfers-from-nominess/' })
  expect(sent.map(({ body }) => body)).toEqual([{ isa_transfer_id: 1 }])
})

test('the finished tracker closes for good, though the reload fails', async ({ app, platform }) => {
  await signIn(app, 'ben')
  await openPortfolio(app, 32)
  await expectInSight(tracker(app))
  await expect(app.getByTestId('ticked-step')).toHaveCount(4)
  await platform.control('rules', { path: opening, status: 500, body: {}, times: 99 })
  await press(app, 'Close')
  await untilReloadFailed(app, platform, opening)
  await expect(tracker(app)).toHaveCount(0)
  await platform.control('rules', undefined, 'DELETE')
  await app.reload()
  await typePasscode(app)
  await openPortfolio(app, 32)
  await expect(tracker(app)).toHaveCount(0)
})

test('the tracker’s sheet closes with it, and stays on the page after a refusal', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await openPortfolio(app, 32)
  await platform.control('rules', { path: '/notifications/close-panel/*/', status: 500, body: {} })
  for (const trackers of [1, 0]) {
    await tracker(app).click()
    await expectInSight(app.getByRole('link', { name: 'What happens next?' }))
    await app.getByRole('dialog').getByRole('button', { name: 'Close' }).click()
    await expect(app.getByRole('dialog')).toHaveCount(0)
    await expect(tracker(app)).toHaveCount(trackers)
  }
  await expectInSight(button(app, 'Options'))
})

for (const [place, goAway] of [
  [
    'another app',
    async (app: Page, meanwhile: () => Promise<unknown>) => {
      await leave(app)
      await meanwhile()
      await comeBack(app)
    },
  ],
  [
    'another page',
    async (app: Page, meanwhile: () => Promise<unknown>) => {
      await press(app, 'Go back')
      await meanwhile()
      await openPortfolio(app, 32)
    },
  ],
] as const)
  test(`whoever was approved while they were in ${place} can pay in`, async ({ app, platform }) => {
    const setState = (state: string) =>
      platform.control('clients/ben@example.com', { client: { state } }, 'PATCH')
    await setState('COMPLETED')
    await signIn(app, 'ben')
    await openPortfolio(app, 32)
    await expectInSight(app.getByText(/currently verifying your account/))
    await goAway(app, () => setState('APPROVED'))
    await expect(app.getByTestId('ticked-step')).toHaveCount(4)
    await press(app, 'Options')
    await press(app, 'Add cash')
    await expectInSight(app.getByText('How do you want to fund'))
  })

for (const [state, title, next] of [
  ['MAKE_TOPUP', 'Make your 1st Top Up', 'How do you want to fund'],
  ['PLACE_AN_ORDER', 'Place an order', 'Review order'],
] as const)
  test(`the tracker leads on with "${title}"`, async ({ app, platform }) => {
    await platform.control('rules', {
      path: '/portfolios/32/onboarding/',
      status: 200,
      body: { state },
      times: 9,
    })
    await signIn(app, 'ben')
    await openPortfolio(app, 32)
    await tracker(app).click()
    await app.getByRole('dialog').getByRole('button', { name: title }).click()
    await expectInSight(app.getByText(next))
  })

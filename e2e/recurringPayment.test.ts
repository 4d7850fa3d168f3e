import type { Page } from '@playwright/test'
import { signIn } from './client'
import { openLink } from './device'
import { button, field, press } from './find'
import { decideAtBank, openBank } from './funding'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { getBodies, holdBack } from './requests'
import { beginPlan, openPlan, sendAndLosePlans } from './savingsPlans'
import { expectInSight } from './sight'

const path = '/open-banking/recurring/'

/** More than Anna's mandate covers. */
const beyondMandate = '300'

const choose = async (app: Page, label: RegExp, name: string) => {
  await press(app, label, name)
  await expect(app.getByRole('dialog')).toHaveCount(0)
}

const fillForm = async (app: Page, amount: string) => {
  await beginPlan(app, 14)
  await choose(app, /^Select frequency/, 'Weekly')
  await choose(app, /^Start day/, 'Monday')
  await field(app, 'Amount').fill(amount)
  await app.getByRole('checkbox').check()
}

const goToBank = (app: Page) => openBank(app, () => press(app, 'Continue'))

/** Decides without the bank's page, and gives the link that leads back. */
const decide = async ({ control }: Platform, approve: boolean) =>
  (await control<{ return_uri: string }>('bank', { approve })).return_uri

const setUp = (app: Page) => app.getByRole('heading', { name: 'Savings Plan is set up' })

/** On the page of the portfolio's plan. */
const stopPlan = (app: Page) => button(app, 'Stop Savings Plan')

test.beforeEach(({ app }) => signIn(app))

test('a plan that the mandate covers is set up at once, and once', async ({ app, platform }) => {
  await beginPlan(app, 14)
  await expect(app.getByText('Client Money General (87654321 04-11-22);')).toBeVisible()
  await choose(app, /^Select frequency/, 'Monthly')
  await field(app, 'Monthly payment day').fill('29')
  await field(app, 'Amount').fill('19')
  await press(app, 'Continue')
  await expect(app.getByText('Must be at least £50')).toBeVisible()

  // The day of the month has no say in a weekly plan.
  await choose(app, /^Select frequency/, 'Weekly')
  await press(app, 'Continue')
  await expect(app.getByText('Must be at least £20')).toBeVisible()
  await expect(app.getByText('This field is required')).toBeVisible()
  await choose(app, /^Start day/, 'Monday')
  await field(app, 'Amount').fill('50')
  await app.getByRole('checkbox').check()
  await button(app, 'Continue').dblclick()
  await expectInSight(setUp(app))
  expect(await getBodies(platform, 'POST', path)).toMatchObject([
    { portfolio_id: 14, amount: '50', frequency: 'WEEKLY', start_day_week: '1', is_confirm: true },
  ])
  await press(app, 'Continue')
  await expectInSight(button(app, 'Options'))
})

test('a plan that the app can’t load yet is announced, and shows its mandate as soon as it is there', async ({
  app,
  platform,
}) => {
  await fillForm(app, '50')
  await sendAndLosePlans(platform, { method: 'POST', path }, () => press(app, 'Continue'))
  await expectInSight(setUp(app))
  const details = button(app, 'Show mandate details')
  await expect(details).toHaveCount(0)
  await platform.control('rules', undefined, 'DELETE')
  await details.click()
  await expect(app.getByRole('dialog')).toContainText('Max amount per payment')
})

test('a plan that is in force is not told as failed after one lost answer', async ({ app, platform }) => {
  await fillForm(app, beyondMandate)
  await (await goToBank(app)).close()
  await platform.control('rules', { path: `${path}mandates/*/`, status: 500, body: {}, times: 999 })
  await app.clock.install()
  await openLink(app, await decide(platform, true))
  await expect(app.getByText('Please wait')).toBeVisible()
  await platform.control('rules', { method: 'GET', path: '/recurring-payments/', status: 500, body: {} })
  await app.clock.runFor(60_000)
  await expectInSight(stopPlan(app))
})

test('a plan shows its mandate, and is stopped with its quick start though the answer is lost', async ({
  app,
  platform,
}) => {
  await openPortfolio(app, 12)
  await openPlan(app)
  await press(app, 'Show mandate details')
  await expect(app.getByRole('dialog')).toContainText('Max amount per payment£250Valid')
  await app.keyboard.press('Escape')
  await expect(app.getByRole('dialog')).toHaveCount(0)

  await press(app, 'Stop Savings Plan')
  await expect(app.getByText('Are you sure you want to stop the Savings Plan?')).toBeVisible()
  await platform.control('rules', { method: 'DELETE', path: `${path}*/`, status: 0, carryOut: true })
  await press(app, 'Stop Savings Plan')
  await expect(app.getByText('Savings Plan stopped')).toBeVisible()
  await expectInSight(button(app, 'Options'))
  expect(await getBodies(platform, 'PATCH', '/portfolios/12/quick-start/')).toEqual([{ status: 'FINISHED' }])
})

test('the bank leads back to the app, which leads on and adds no second plan', async ({ app, platform }) => {
  await fillForm(app, beyondMandate)
  await (await goToBank(app)).close()
  await decideAtBank(await goToBank(app))
  await expectInSight(setUp(app))
  await press(app, 'Continue')
  await expectInSight(button(app, 'Options'))
  expect(await getBodies(platform, 'POST', path)).toHaveLength(2)
})

test('a mandate that the client rejects ends with a way out, also when its link comes twice', async ({
  app,
  platform,
}) => {
  await fillForm(app, beyondMandate)
  await (await goToBank(app)).close()
  const link = await decide(platform, false)
  const failure = app.getByText('The Savings Plan has not been set up')
  await openLink(app, link)
  await expectInSight(failure)
  await platform.control('requests', undefined, 'DELETE')
  await openLink(app, link)
  await expect.poll(() => platform.requests({ path: `${path}mandates/*/` })).toHaveLength(1)
  await expectInSight(failure)
  await press(app, 'Continue')
  await expectInSight(button(app, 'Options'))
})

test('a plan that is listed before the client has agreed at the bank is shown, not told as set up', async ({
  app,
  platform,
}) => {
  await fillForm(app, beyondMandate)
  await (await goToBank(app)).close()
  const plan = { id: 900, portfolio_id: 14, amount: '300.00', frequency: 'WEEKLY', start_day_week: 1 }
  const list = { method: 'GET', path: '/recurring-payments/', status: 200, body: { open_banking: [plan] } }
  await platform.control('rules', { ...list, times: 99 })
  await press(app, 'Continue')
  await expectInSight(stopPlan(app))
  await expectInSight(app.getByText(/£300.*Monday/))
  expect(await getBodies(platform, 'POST', path)).toHaveLength(1)
  await app.keyboard.press('Escape')
  await expectInSight(button(app, 'Options'))
})

test('a check that gives up looks for the plan', async ({ app, platform }) => {
  await fillForm(app, beyondMandate)
  await (await goToBank(app)).close()
  await platform.control('rules', { path: `${path}mandates/*/`, status: 500, body: {}, times: 999 })
  await app.clock.install()
  await openLink(app, await decide(platform, true))
  await expectInSight(app.getByText('Please wait'))
  await app.clock.runFor(60_000)
  await expectInSight(stopPlan(app))
})

test('a form that says something else by now leads to the plan that was made', async ({ app, platform }) => {
  await fillForm(app, '50')
  await sendAndLosePlans(platform, { method: 'POST', path, status: 0, carryOut: true }, () =>
    press(app, 'Continue'),
  )
  await expect(app.getByText('Something went wrong')).toBeVisible()

  await field(app, 'Amount').fill('60')
  await platform.control('rules', undefined, 'DELETE')
  await press(app, 'Continue')
  await expectInSight(stopPlan(app))
  await expectInSight(app.getByText(/£50.*Monday/))
  expect(await getBodies(platform, 'POST', path)).toHaveLength(1)
  await app.keyboard.press('Escape')
  await expectInSight(button(app, 'Options'))
})

test('while a plan is on its way the form goes on saying what was sent', async ({ app }) => {
  await fillForm(app, '50')
  const release = await holdBack(app, `**${path}`)
  await press(app, 'Continue')
  await expect(field(app, 'Amount')).not.toBeEditable()
  await expect(button(app, /^Select frequency/)).toBeDisabled()
  await release()
  await expectInSight(setUp(app))
})

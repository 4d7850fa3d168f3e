import type { Page } from '@playwright/test'
import type { PendingOrder } from '../src/api/records/money'
import { signIn } from './client'
import { openLink } from './device'
import { button, goBack, refresh, tab } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio, startOnKnownDay } from './portfolio'
import { longPress } from './press'
import { letGo } from './requests'
import { expectInSight } from './sight'

const card = (app: Page, id: number) => app.getByTestId(`portfolio-${id}`)
const page = (app: Page) => app.getByTestId('portfolio-screen')

const choose = async (app: Page, option: string) => {
  await button(app, 'Options').click()
  await button(app, option).click()
}

/** Cards and banners can push them off the screen. */
const scrollToCharts = (app: Page) => tab(app, 'Max').evaluate((periods) => periods.scrollIntoView())

test('a client reads how their portfolio does, in all and in each period', async ({ app, platform }) => {
  await startOnKnownDay(app, platform)
  await signIn(app)
  await openPortfolio(app, 12)
  const shown = page(app)
  for (const text of ['Global growth', 'Self-managed, General', '£250.00 Cash'])
    await expect(shown).toContainText(text)
  await scrollToCharts(app)
  await expectInSight(shown.getByText('+£84.57 (+6.04%)'))
  await expectInSight(shown.getByTestId('line-chart'))
  await expectInSight(shown.getByText('20 Nov 24'))
  await expect(app.getByTestId('security-1')).toContainText('£508.1041.16% / 40%+£68.89 (+15.69%)')
  await expect(app.getByTestId('security-2')).toContainText('-£7.64 (-1.57%)')

  await tab(app, '1M').click()
  await expectInSight(shown.getByText('+£16.81 (+1.15%)'))
  await expectInSight(shown.getByText('20 Oct 26'))
  await expect(app.getByTestId('security-1')).toContainText('+£17.35 (+3.54%)')
  await tab(app, 'Dividends').click()
  await tab(app, '6M').click()
  await expectInSight(shown.getByText('+£7.49'))
  await tab(app, 'Max').click()
  await expectInSight(shown.getByText('+£23.98'))
  await expectInSight(shown.getByText('Dividends received'))
  await expectInSight(shown.getByTestId('bar-chart'))

  await button(app, 'More').click()
  await button(app, /Portfolio TER/).click()
  await expect(app.getByText('TER stands for Total Expense Ratio')).toBeVisible()
})

test.describe('prices move', () => {
  const setBalance = ({ control }: Platform, current_balance: string, ids = [12]) =>
    control(
      'clients/anna@example.com',
      { portfolios: Object.fromEntries(ids.map((id) => [id, { current_balance }])) },
      'PATCH',
    )
  const countLoads = async ({ requests }: Platform, id: number) =>
    (await requests({ path: `/portfolios/${id}/events/` })).length

  test('the page of a portfolio of any kind keeps its chart while it loads the new one', async ({
    app,
    platform,
  }) => {
    const ids = [12, 16, 20]
    await signIn(app)
    for (const id of ids) {
      await openPortfolio(app, id)
      await expect(page(app).getByTestId('line-chart')).toBeVisible()
      await goBack(app)
    }
    await setBalance(platform, '1500.00', ids)
    await refresh(app)
    await platform.control('rules', { path: '/portfolios/*/events/', delay: 600_000, times: 99 })
    for (const id of ids) {
      await expect(card(app, id)).toContainText('£1,500.00')
      await openPortfolio(app, id)
      await expect.poll(() => countLoads(platform, id)).toBe(2)
      await expect(page(app).getByTestId('line-chart')).toBeVisible()
      await goBack(app)
    }
  })

  test('the page and the dashboard don’t send each other to load again and again', async ({
    app,
    platform,
  }) => {
    await signIn(app)
    await setBalance(platform, '1500.00')
    await openPortfolio(app, 12)
    await expect(page(app)).toContainText('£1,500.00')
    await setBalance(platform, '1600.00')
    await goBack(app)
    await expect(card(app, 12)).toContainText('£1,600.00')
    await openPortfolio(app, 12)
    await setBalance(platform, '1700.00')
    await refresh(app)
    await expect(page(app)).toContainText('£1,700.00')
    await expect.poll(() => countLoads(platform, 12)).toBe(2)
  })
})

test('a list of ETFs that failed to load is asked for again by the page that names them', async ({
  app,
  platform,
}) => {
  await platform.control('rules', { method: 'GET', path: '/securities/', status: 500, body: {} })
  await signIn(app)
  await openPortfolio(app, 12)
  await expect(app.getByTestId('security-1')).toContainText('World Equity')
})

test('a new name shows everywhere, and is the one to be changed next', async ({ app, platform }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  const name = app.getByRole('textbox', { name: 'Portfolio name' })
  await choose(app, 'Rename portfolio')
  await expect(name).toHaveValue('Global growth')
  await name.fill('A name that has 31 letters in it')
  await button(app, 'Change').click()
  await expect(app.getByText('Name must be less than 30 characters')).toBeVisible()
  // The sheet is closed before the answer is there.
  const update = { method: 'PATCH', path: '/portfolios/12/' }
  await platform.control('rules', { ...update, delay: 1000 })
  await name.fill('World')
  await button(app, 'Change').click()
  await expect(name).toBeHidden()
  await expect(page(app).getByRole('heading', { name: 'World', exact: true })).toBeVisible()

  await choose(app, 'Rename portfolio')
  await expect(name).toHaveValue('World')
  await name.fill('Not this one')
  await button(app, 'Cancel').click()
  await expect(name).toBeHidden()
  await choose(app, 'Rename portfolio')
  await expect(name).toHaveValue('World')
  await button(app, 'Change').click()
  await expect.poll(() => platform.requests(update)).toHaveLength(2)
  for (const { body } of await platform.requests(update)) expect(body).toEqual({ title: 'World' })
})

test('a portfolio that can’t be deleted stays; one that can is gone', async ({ app, platform }) => {
  const portfolios = { 24: { is_deletable: true } }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  const refuse = () =>
    platform.control('rules', { method: 'DELETE', path: '/portfolios/24/', status: 400, body: {} })
  const confirm = () => app.getByRole('alertdialog').getByRole('button', { name: 'Delete' }).click()
  await signIn(app)

  await refuse()
  await longPress(card(app, 24))
  await app.getByText('Delete', { exact: true }).click()
  await confirm()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(card(app, 24)).toBeVisible()

  await refuse()
  await openPortfolio(app, 24)
  await choose(app, 'Delete portfolio')
  await confirm()
  const deletions = { method: 'DELETE', path: '/portfolios/24/' }
  await expect.poll(() => platform.requests(deletions)).toHaveLength(2)
  await expect(button(app, 'Invest')).toBeVisible()

  await platform.control('rules', { ...deletions, delay: 600_000 })
  await choose(app, 'Delete portfolio')
  await confirm()
  await expect(button(app, 'Options')).toHaveAttribute('aria-busy', 'true')
  await expect(button(app, 'Options')).toBeDisabled()
  await goBack(app)
  await openPortfolio(app, 24)
  await choose(app, 'Delete portfolio')
  await confirm()
  await letGo(platform, deletions)
  await expect(card(app, 5)).toBeVisible()
  await expect(card(app, 24)).toBeHidden()
  expect(await platform.requests(deletions)).toHaveLength(3)
})

test('after a change of the holdings an order begins with new weights', async ({ app, platform }) => {
  await signIn(app)
  await card(app, 13).click()
  const sheet = app.getByText('Holdings in your portfolio have changed')
  const closeSheet = async () => {
    await expect(sheet).toBeVisible()
    await app.keyboard.press('Escape')
    await expect(sheet).toBeHidden()
  }
  await closeSheet()
  for (const option of ['Sell portfolio', 'Rebalance portfolio holdings']) {
    await choose(app, option)
    await closeSheet()
  }
  await button(app, 'Invest').click()
  await expect(sheet).toBeVisible()
  expect(await platform.requests({ method: 'POST', path: '/pending_orders/' })).toEqual([])

  await button(app, 'Adjust portfolio weights').click()
  for (const id of [3, 5]) await app.getByTestId(`weight-${id}`).fill('50')
  await button(app, 'Review and continue').click()
  // What is saved counts, also when the portfolio can't be loaded again.
  await platform.control('rules', {
    method: 'GET',
    path: '/portfolios/13/**',
    times: 99,
    status: 500,
    body: {},
  })
  await button(app, 'Save and continue').click()
  await button(app, 'Continue').click()
  await button(app, 'Invest').click()
  await expect(app.getByLabel('Amount')).toBeVisible()
})

test('a rebalance leads to its review, or to what stands in its way', async ({ app, platform }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  const create = { method: 'POST', path: '/pending_orders/' }
  const refuse = (code: string) =>
    platform.control('rules', { ...create, status: 400, body: { non_field_errors: [{ code, message: '' }] } })
  const refusals = [
    ['withdrawal_exists', 'while a withdrawal is being processed'],
    ['unsettled_trades_exist', 'until previous trades have settled'],
  ] as const
  for (const [code, reason] of refusals) {
    await refuse(code)
    await choose(app, 'Rebalance portfolio holdings')
    await expect(app.getByText(`You can't rebalance your portfolio ${reason}`)).toBeVisible()
    await app.getByTestId('back-button').filter({ visible: true }).click()
    await expect(button(app, 'Options')).toBeVisible()
  }
  await choose(app, 'Rebalance portfolio holdings')
  await expect(app.getByText('Rebalancing orders')).toBeVisible()
  const sent = await platform.requests(create)
  expect(sent.at(-1)?.body).toEqual({ portfolio_id: 12, type: 'REBALANCE' })
})

test('twenty ETFs are shown at first; those in placed orders are marked', async ({ app, platform }) => {
  // Of the order for the whole portfolio two lines are left.
  const client = 'clients/anna@example.com'
  const { orders } = await platform.control<{ orders: { 1: PendingOrder } }>(client)
  const securities = orders[1].securities.filter(({ id }) => id === 2 || id === 5)
  await platform.control(client, { orders: { 1: { ...orders[1], securities } } }, 'PATCH')
  await signIn(app)
  await openPortfolio(app, 14)
  const cards = app.getByTestId(/^security-\d+$/)
  await expect(cards).toHaveCount(20)
  const mark = app.getByTestId('order-mark')
  await expect(cards.filter({ has: mark })).toHaveText([/Emerging Markets/, /UK Government Bond/])
  await cards
    .filter({ has: mark })
    .first()
    .evaluate((card) => card.scrollIntoView({ block: 'center' }))
  await expectInSight(mark.first())
  await button(app, 'Show all 21 ETFs').click()
  await expect(button(app, 'Show all 21 ETFs')).toBeHidden()
  // The last one is sold, and no longer wished.
  await expect(cards).toHaveCount(20)
  await button(app, 'Orders placed').click()
  await expect(app.getByRole('heading', { name: 'Orders placed' })).toBeVisible()
})

test('a link to a closed or unknown portfolio ends on the dashboard', async ({ app }) => {
  await signIn(app)
  for (const id of [22, 999]) {
    await openLink(app, `https://www.brimvale.example/dashboard/portfolio/${id}/`)
    await expect(page(app)).toBeHidden()
    await expect(card(app, 12)).toBeVisible()
  }
  await openLink(app, 'https://www.brimvale.example/dashboard/portfolio/12/?chart=dividends')
  await scrollToCharts(app)
  await expectInSight(page(app).getByText('Dividends received'))
  await expectInSight(page(app).getByTestId('bar-chart'))
})

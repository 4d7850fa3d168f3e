import type { Page } from '@playwright/test'
import { leave, signIn, typePasscode } from './client'
import { openETF, openRange } from './etfRange'
import { button, field, goBack, press, tab, text } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { sendThenSet } from './requests'
import { expectInSight } from './sight'
import { created, openWithdrawal, withdraw } from './withdrawals'

const failure = (app: Page) => app.getByRole('heading', { name: 'Something went wrong' })
const getExceptions = (app: Page) =>
  app.evaluate(() => window.__log.filter(({ name }) => name === 'exception'))

const proxyPage = { status: 200, text: '<html><body>Welcome to our network</body></html>' }
const submitted = 'Order submitted successfully'

/** Has the outline of the real answer, but nothing can be drawn from it. */
const oddEtf = { method: 'GET', path: '/securities/1/', status: 200, body: { id: 1, title: { odd: true } } }

/** On a portfolio's page, with a clock that the test moves on. */
const openWithClock = async (app: Page, appUrl: string) => {
  await app.clock.install()
  await app.goto(appUrl)
  await signIn(app)
  await openPortfolio(app, 12)
}

const restart = async (app: Page) => {
  await leave(app)
  await app.reload()
  await typePasscode(app)
}

test('a proxy’s page places no order, and signs nobody out at a start', async ({ app, platform }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await reviewPurchase(app, '100')
  await platform.control('rules', { ...proxyPage, path: '/pending_orders/*/submit/' })
  await button(app, 'Confirm').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(app.getByText(submitted)).toBeHidden()
  await button(app, 'Confirm').click()
  await expect(app.getByText(submitted)).toBeVisible()
  expect(await getPlacedOrders(platform, 12)).toHaveLength(1)

  await platform.control('rules', { ...proxyPage, path: '/**', times: 999 })
  await restart(app)
  await expect.poll(async () => (await platform.requests({ path: '/client/' })).length).toBeGreaterThan(1)
  await expect(app.getByTestId('portfolio-12')).toBeVisible()
})

test('records in place of lists take neither the page nor the news of an order', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await platform.control('rules', { path: '/history/performance/12/', status: 200, body: {}, times: 99 })
  await openPortfolio(app, 12)
  await expect(button(app, 'Try again')).toBeVisible()
  await reviewPurchase(app, '100')
  // Whether another order is in the way is asked at the press; what comes after it is odd.
  const odd = { method: 'GET', path: '/pending_orders/', times: 9, status: 200, body: {} }
  const submit = { method: 'POST', path: '/pending_orders/*/submit/' }
  await sendThenSet(platform, submit, () => press(app, 'Confirm'), odd)
  await expect(app.getByText(submitted)).toBeVisible()
  await expect(button(app, 'Orders placed')).toBeVisible()
})

test('an ETF opens of which the platform knows little', async ({ app, platform }) => {
  const unknown = { description: null, documents: null, properties: null }
  await platform.control('platform', { securities: { 1: unknown } }, 'PATCH')
  await signIn(app)
  await openRange(app)
  await openETF(app, 'World Equity')
  await expect(button(app, 'ISIN IE00SEED0001')).toBeVisible()
  await button(app, 'Go back').click()
  await app.getByTestId('dashboard').click()
  await openPortfolio(app, 12)
  await app.getByTestId('security-1').click()
  await expect(button(app, 'Buy / Sell')).toBeVisible()
})

test('a screen that breaks has a way back and loads anew, and the lock lives on', async ({
  page: app,
  appUrl,
  platform,
}) => {
  await openWithClock(app, appUrl)
  await platform.control('rules', { ...oddEtf, times: 99 })
  await app.getByTestId('security-1').click()
  await expect(failure(app)).toBeVisible()
  expect(await getExceptions(app)).not.toEqual([])

  await app.clock.fastForward(600_000)
  await app.mouse.click(5, 400)
  await expect(app.getByTestId('digit-key-1')).toBeVisible()
  await typePasscode(app)
  await expect(failure(app)).toBeVisible()
  await button(app, 'Go back').click()
  await platform.control('rules', undefined, 'DELETE')
  await app.getByTestId('security-1').click()
  await expect(button(app, 'Buy / Sell')).toBeVisible()
})

test('what broke the dashboard doesn’t break the next start', async ({ app, platform }) => {
  await signIn(app)
  const { portfolios } = await platform.control<{ portfolios: Record<string, object> }>(
    'clients/anna@example.com',
  )
  const body = [{ ...portfolios[12], title: { odd: true } }]
  await platform.control('rules', { method: 'GET', path: '/portfolios/', times: 99, status: 200, body })
  await restart(app)
  await expect(failure(app)).toBeVisible()
  await app.getByTestId('menu').click()
  await expect(app.getByRole('heading', { name: 'More' })).toBeVisible()

  await app.getByTestId('dashboard').click()
  const getLoads = async () => (await platform.requests({ path: '/portfolios/' })).length
  const before = await getLoads()
  await button(app, 'Try again').click()
  await expect.poll(getLoads).toBeGreaterThan(before)
  await expect(failure(app)).toBeVisible()

  await platform.control('rules', undefined, 'DELETE')
  await restart(app)
  await expect(app.getByTestId('portfolio-13')).toBeVisible()
})

test('a chart that is opened after 16 minutes on the page is loaded', async ({
  page: app,
  appUrl,
  platform,
}) => {
  await openWithClock(app, appUrl)
  await expectInSight(app.getByText('Investment return').last())
  await app.clock.fastForward(16 * 60_000)
  await app.mouse.click(5, 400)
  await typePasscode(app)
  await app.getByRole('tab', { name: 'Dividends' }).click()
  await expectInSight(app.getByText('Dividends received'))
  expect(await platform.requests({ path: '/history/income/12/' })).toHaveLength(2)
})

test('a refusal whose text is no text, and a list of empty records, take nothing down', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await reviewPurchase(app, '100')
  const body = { errors: [{ message: { odd: true } }] }
  await platform.control('rules', { path: '/pending_orders/*/submit/', status: 400, body })
  await button(app, 'Confirm').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await platform.control('rules', { method: 'GET', path: '/portfolios/', status: 200, body: [{}], times: 99 })
  await button(app, 'Confirm').click()
  await expect(app.getByText(submitted)).toBeVisible()
  // A reload that goes on failing is told last.
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(button(app, 'Orders placed')).toBeVisible()
})

type Reviver = Parameters<typeof JSON.parse>[1]

/** Changes what all answers hold. */
const changeAnswers = (app: Page, reviver: Reviver) =>
  app.route('**/api/**', async (route) => {
    // Without the ETag, as the answer would be empty when nothing has changed.
    const { 'if-none-match': _tag, ...headers } = route.request().headers()
    const response = await route.fetch({ headers })
    const sent = await response.text()
    const body = sent && JSON.stringify(JSON.parse(sent, reviver))
    await route.fulfill({ response, body })
  })

const without =
  (...names: string[]): Reviver =>
  (name, value) =>
    names.includes(name) ? undefined : value

const withNumbers: Reviver = (_, value) =>
  typeof value === 'string' && /^-?\d+\.\d+$/.test(value) ? Number(value) : value

/** From the portfolio's page to what it holds of one of its ETFs. */
const openHolding = async (app: Page) => {
  await app.getByTestId('security-1').click()
  await expect(text(app, 'Shares')).toBeVisible()
}

const pages: [
  answers: string,
  Reviver,
  portfolioId: number,
  look: (app: Page, platform: Platform) => unknown,
][] = [
  ['lack the longest period', without('max', 'total'), 12, (app) => tab(app, 'Max').click()],
  ['lack returns and contributions', without('stats', 'contributions'), 12, openHolding],
  ['lack them for a managed portfolio', without('stats', 'contributions'), 16, openHolding],
  [
    'have numbers for a plan and a withdrawal',
    withNumbers,
    16,
    async (app, platform) => {
      await openWithdrawal(app)
      await withdraw(app, '1000.10')
      await expect(created(app)).toBeVisible()
      const [sent] = await platform.requests({ path: '/withdrawals/goal/16/' })
      expect(sent?.body).toEqual({ debit: 1000.1 })
      await tab(app, 'Performance').click()
      await expect(field(app, 'Monthly investment')).toHaveValue('100')
    },
  ],
  [
    'have numbers for a portfolio that can only leave as a whole',
    withNumbers,
    25,
    async (app, platform) => {
      await openWithdrawal(app)
      await press(app, 'Withdraw')
      await expect(created(app)).toBeVisible()
      const [sent] = await platform.requests({ path: '/withdrawals/goal/25/' })
      expect(sent?.body).toEqual({ debit: 150.1 })
    },
  ],
  [
    'have numbers for shares and what they are worth',
    withNumbers,
    12,
    async (app, platform) => {
      await openHolding(app)
      await goBack(app)
      await press(app, 'Options', 'Sell portfolio', 'Sell all', 'Review order')
      await expect(button(app, 'Confirm')).toBeVisible()
      const [order] = await platform.requests({ method: 'POST', path: '/pending_orders/' })
      expect(order?.body).toMatchObject({ amount: '1234.5678' })
    },
  ],
]

for (const [answers, reviver, portfolioId, look] of pages)
  test(`no page breaks when answers ${answers}`, async ({ app, platform }) => {
    await changeAnswers(app, reviver)
    await signIn(app)
    await openPortfolio(app, portfolioId)
    await look(app, platform)
    await expect(failure(app)).toHaveCount(0)
    // The platform ends before the page, which may still be asking.
    await app.unrouteAll({ behavior: 'ignoreErrors' })
  })

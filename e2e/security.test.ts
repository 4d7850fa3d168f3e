import type { Page } from '@playwright/test'
import { tapChart } from './charts'
import { signIn } from './client'
import { goBack } from './find'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, startOnKnownDay } from './portfolio'
import { holdBack } from './requests'
import { expectInSight } from './sight'

const page = (app: Page) => app.getByTestId('security-slice-screen').filter({ visible: true })
const buySell = (app: Page) => page(app).getByRole('button', { name: 'Buy / Sell' })
const reviewOrder = (app: Page) => app.getByRole('button', { name: 'Review order' })
const confirm = (app: Page) => app.getByRole('button', { name: 'Confirm' })
const amount = (app: Page) => app.getByLabel('Amount')

const created = { method: 'POST', path: '/pending_orders/' }

const openSecurity = async (app: Page, securityId: number) => {
  await app.getByTestId(`security-${securityId}`).click()
  await expect(page(app).getByText('Value of holding')).toBeVisible()
}

test('an ETF’s page tells how it does, and how the client does with it', async ({ app, platform }) => {
  await startOnKnownDay(app, platform)
  await signIn(app)
  await openPortfolio(app, 12)
  await openSecurity(app, 1)
  const shown = page(app)
  const expectToRead = (text: string | RegExp) => expectInSight(shown.getByText(text, { exact: true }))
  for (const text of ['World Equity', 'This ETF in Global growth', '£508.10', '+£68.89 (+15.69%)'])
    await expect(shown).toContainText(text)
  await expectToRead('£81.42')
  await expectToRead('+£33.88 (+62.71%)')
  await expectInSight(shown.getByTestId('line-chart').first())
  await shown.getByRole('tab', { name: '1M' }).click()
  await expectInSight(shown.getByText('last month').first())
  await shown.getByRole('tab', { name: 'Max' }).click()
  await shown.getByRole('tab', { name: 'Price return' }).click()
  await expectToRead('+£28.74 (+54.56%)')

  await shown.getByRole('switch', { name: 'Buy and Sell events' }).click()
  const trade = shown.getByTestId('event-dot').filter({ visible: true }).first()
  await tapChart(trade, shown.getByText('22 Nov 2024', { exact: true }))
  await expect(shown).toContainText('BoughtPrice£64.79Shares3.9948Value£258.82')
  const { x, y } = (await trade.boundingBox())!
  await app.mouse.move(x, y + 20)
  await app.mouse.down()
  await app.mouse.move(x - 60, y + 20, { steps: 6 })
  await expect(shown).not.toContainText('Bought')
  await expectToRead(/^\d\d \w{3} 202[34]$/)
  await app.mouse.up()
  await expectToRead('+£28.74 (+54.56%)')

  await shown.getByRole('tab', { name: 'Dividends' }).click()
  await expectToRead('+£11.22')
  await expectToRead('Income received')
  await expectInSight(shown.getByTestId('bar-chart'))

  // Another ETF's page has figures of its own to load, and one that pays no income has no second return.
  await goBack(app)
  await openSecurity(app, 2)
  await expect(shown).toContainText('£480.22')
  await expect(shown.getByRole('tab', { name: 'Dividends' })).toBeHidden()
  await expect.poll(() => platform.requests({ path: '/securities/2/history/' })).toHaveLength(1)
  expect(await platform.requests({ path: '/securities/1/total-returns/' })).toHaveLength(1)
  expect(await platform.requests({ path: '/securities/2/total-returns/' })).toEqual([])
})

test('"Buy / Sell" stays under the finger when the trades come late, or not at all', async ({
  app,
  platform,
}) => {
  const trades = '/portfolios/12/securities/1/events/'
  const events = page(app).getByRole('switch', { name: 'Buy and Sell events' })
  // From the periods on, since a browser draws the price above them a little higher than its placeholder. At once, lest
  // that comes in between.
  const getPlace = () =>
    page(app).evaluate((screen) => {
      const [period, button] = ['Max', 'Buy / Sell'].map((name) =>
        [...screen.querySelectorAll('[role="tab"], [role="button"], button')]
          .find(({ textContent }) => textContent === name)!
          .getBoundingClientRect(),
      )
      return button!.top - period!.top
    })
  await signIn(app)
  await openPortfolio(app, 12)
  await platform.control('rules', { path: trades, status: 500, body: {}, times: 2 })
  const release = await holdBack(app, `**${trades}`)
  await openSecurity(app, 1)
  await expect(events).toBeDisabled()
  const place = await getPlace()
  await release()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  expect(await getPlace()).toBe(place)
  // The page asks again by itself.
  await expect(events).toBeEnabled()
  expect(await getPlace()).toBe(place)
})

test('what stands below a portfolio’s chart stays there when the trades come late', async ({ app }) => {
  const events = app.getByRole('switch', { name: 'Buy and Sell events' })
  const getPlace = async () => (await app.getByText('Key information').boundingBox())?.y
  await signIn(app)
  const release = await holdBack(app, '**/portfolios/12/events/')
  await openPortfolio(app, 12)
  await expect(events).toBeDisabled()
  const place = await getPlace()
  await release()
  await expect(events).toBeEnabled()
  expect(await getPlace()).toBe(place)
})

test('one ETF is bought and another one sold from their pages, and then carried out', async ({
  app,
  platform,
}) => {
  const portfolios = { 12: { is_autoinvest_enabled: false } }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  await signIn(app)
  await openPortfolio(app, 12)
  await openSecurity(app, 1)
  await buySell(app).click()
  await amount(app).fill('50')
  await reviewOrder(app).click()
  await confirm(app).click()
  await expect(app.getByText('Order submitted successfully')).toBeVisible()

  await openSecurity(app, 1)
  await page(app).getByRole('button', { name: 'Orders placed' }).click()
  await expect(app.getByRole('heading', { name: 'Orders placed' })).toBeVisible()
  await goBack(app)
  await buySell(app).click()
  await expect(
    app.getByText("You can't trade this security while existing order is processing"),
  ).toBeVisible()
  await goBack(app)
  await goBack(app)

  await openSecurity(app, 2)
  await buySell(app).click()
  await app.getByRole('tab', { name: 'Sell' }).click()
  await app.getByRole('button', { name: 'Sell all' }).click()
  await expect(amount(app)).toHaveValue(/^480\.2/)
  await amount(app).fill('20')
  await reviewOrder(app).click()
  await confirm(app).click()
  await expect.poll(() => getPlacedOrders(platform, 12)).toHaveLength(2)
  expect((await platform.requests(created)).map(({ body }) => body)).toEqual([
    { type: 'BUY', portfolio_id: 12, security_id: 1, cash_from: 12, amount: '50' },
    { type: 'SELL', portfolio_id: 12, security_id: 2, amount: '20' },
  ])
  // 200 of 250 pounds, and most of what waits in the two orders.
  await expect(app.getByTestId('portfolio-screen')).toContainText('£266.50 Cash')

  const outside = await app.context().newPage()
  await outside.goto(platform.url)
  await outside.getByRole('button', { name: 'Carry out what waits' }).click()
  await expect(outside.getByText('Press “Refresh” in the app')).toBeVisible()
  await outside.close()
  await app.getByRole('button', { name: 'Refresh' }).filter({ visible: true }).click()
  await expect(app.getByTestId('portfolio-screen')).toContainText('£220.00 Cash')
  await expect(app.getByRole('button', { name: 'Orders placed' })).toBeHidden()
  // Its page was loaded a moment ago, with the old value.
  await openSecurity(app, 1)
  await expect(page(app)).toContainText('£558.10')
})

test('before an order for a slow ETF the client is told that it is slow', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 15)
  await openSecurity(app, 7)
  const warning = app.getByText('Trades in this ETF may take longer to settle')
  await buySell(app).click()
  await expect(warning).toBeVisible()
  await app.getByRole('button', { name: 'Cancel' }).click()
  await expect(warning).toBeHidden()
  await expect(buySell(app)).toBeVisible()

  await buySell(app).click()
  await app.getByRole('button', { name: 'Continue' }).click()
  await expect(amount(app)).toBeVisible()
  await expect(warning).toBeHidden()
})

test('a document that the platform has lost opens nothing', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await openSecurity(app, 2)
  const log = () => app.evaluate(() => JSON.stringify((window as unknown as { __log: unknown }).__log))
  await page(app).getByRole('button', { name: 'Key information document' }).click()
  await expect.poll(log).toContain('key-information-NLEM')
  await page(app).getByRole('button', { name: 'Annual report' }).click()
  await expect.poll(log).toContain('Unable to open security document (Annual report, 2)')
  expect(await log()).not.toContain('#N/A')
})

import type { Page } from '@playwright/test'
import { signIn } from './client'
import { goBack } from './find'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio } from './portfolio'
import { untilHeard } from './requests'

/** The portfolio with Anna's placed orders. */
const portfolioId = 14

const cancellation = { method: 'POST', path: '/pending_orders/portfolio/*/cancel/' }

const gone = 'These orders have been carried out or cancelled'

const cancelThese = (app: Page) => app.getByRole('button', { name: 'Cancel these orders' })
const cancelOrders = (app: Page) => app.getByRole('button', { name: 'Cancel orders' })

/** The placed orders, at a time in London's summer. On a slow machine the way there takes a minute. */
const openOrders = async (app: Page, url: string, time: string) => {
  const then = Date.parse(`2026-07-15T${time}+01:00`)
  await app.clock.install({ time: then - 60_000 })
  await app.goto(url)
  await signIn(app)
  await openPortfolio(app, portfolioId)
  await app.clock.setSystemTime(then)
  await app.getByRole('button', { name: 'Orders placed' }).click()
}

// London's hours count, wherever the phone is.
test.use({ timezoneId: 'America/New_York' })

test('at 13:59 in London the orders can be cancelled', async ({ page: app, appUrl, platform }) => {
  await openOrders(app, appUrl, '13:59:00')
  await cancelThese(app).click()
  await cancelOrders(app).dblclick()
  await expect(app.getByText('Orders have been cancelled')).toBeVisible()
  expect(await platform.requests(cancellation)).toHaveLength(1)
  expect(await getPlacedOrders(platform, portfolioId)).toEqual([])

  await app.getByRole('button', { name: 'OK' }).click()
  await expect(app.getByRole('button', { name: 'Options' })).toBeVisible()
  await expect(app.getByRole('button', { name: 'Orders placed' })).toBeHidden()
})

test('at 14:00 they can not, unless it is a holiday', async ({ page: app, appUrl, platform }) => {
  await openOrders(app, appUrl, '14:00:00')
  await expect(app.getByText('Orders cannot be cancelled between')).toBeVisible()
  await expect(cancelThese(app)).toBeDisabled()
  await goBack(app)

  await platform.control('platform', { is_holiday: true }, 'PATCH')
  await app.getByRole('button', { name: 'Orders placed' }).click()
  await expect(cancelThese(app)).toBeEnabled()
  await platform.control('rules', { ...cancellation, status: 500, body: {} })
  // The next page asks for itself whether it is one.
  await untilHeard(app, '**/check/is_holiday/', () => cancelThese(app).click())
  await cancelOrders(app).click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await cancelOrders(app).click()
  await expect(app.getByText('Orders have been cancelled')).toBeVisible()
})

test('only the trading run is blamed on the trading run', async ({ page: app, appUrl, platform }) => {
  await openOrders(app, appUrl, '10:00:00')
  await platform.control('rules', { ...cancellation, status: 500, body: {} })
  await cancelThese(app).click()
  await cancelOrders(app).click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(cancelOrders(app)).toBeEnabled()

  const time = 'Trading has begun early today'
  await platform.control('rules', { ...cancellation, status: 400, body: { time } })
  await cancelOrders(app).click()
  await expect(app.getByText(time)).toBeVisible()
  await app.getByRole('button', { name: 'Close' }).click()
  await expect(cancelThese(app)).toBeVisible()
  expect(await getPlacedOrders(platform, portfolioId)).toHaveLength(1)
})

test('who has left before the answer is told that the orders are gone', async ({
  page: app,
  appUrl,
  platform,
}) => {
  await openOrders(app, appUrl, '10:00:00')
  await platform.control('rules', { ...cancellation, delay: 600_000 })
  await cancelThese(app).click()
  await cancelOrders(app).click()
  await expect.poll(() => platform.requests(cancellation)).toHaveLength(1)
  await goBack(app)
  await expect(cancelOrders(app)).toBeHidden()
  await platform.control('release', {})
  await expect(app.getByText('Orders have been cancelled')).toBeVisible()
  await expect(app.getByText(gone)).toBeVisible()
})

test('who is asked about orders of which one is carried out meanwhile looks at the others first', async ({
  page: app,
  appUrl,
  platform,
}) => {
  const [order] = await getPlacedOrders(platform, portfolioId)
  const setSecond = (second: object | null) =>
    platform.control('clients/anna@example.com', { orders: { 901: second } }, 'PATCH')
  await setSecond({ ...order, id: 901 })
  await openOrders(app, appUrl, '10:00:00')
  await cancelThese(app).click()
  await cancelOrders(app).waitFor()
  await setSecond(null)
  await cancelOrders(app).click()
  await expect(app.getByText('Orders have been carried out or cancelled already')).toBeVisible()
  expect(await platform.requests(cancellation)).toEqual([])

  await cancelThese(app).click()
  await cancelOrders(app).click()
  await expect(app.getByText('Orders have been cancelled')).toBeVisible()
})

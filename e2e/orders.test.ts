import type { Page } from '@playwright/test'
import { putDown, signIn } from './client'
import { goBack, tab } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { holdBack, sendThenSet } from './requests'
import { expectInSight } from './sight'

const portfolioId = 12

const invest = (app: Page) => app.getByRole('button', { name: 'Invest', exact: true })
const reviewOrder = (app: Page) => app.getByRole('button', { name: 'Review order' })
const confirm = (app: Page) => app.getByRole('button', { name: 'Confirm' })

const restricted = "You can't buy/sell securities while existing orders are processing"
const submitted = 'Order submitted successfully'

const created = { method: 'POST', path: '/pending_orders/' }
const submits = { method: 'POST', path: '/pending_orders/*/submit/' }
/** A browser repeats a request by itself when the connection breaks. */
const lostSubmits = { ...submits, times: 9, status: 0 }
const list = { method: 'GET', path: '/pending_orders/' }

/** From the request of "Confirm" on nobody learns which orders there are, for as many times. */
const confirmAndLoseList = (app: Page, platform: Platform, submit: object, times = 99) =>
  sendThenSet(platform, { ...submit, ...submits }, () => confirm(app).click(), {
    ...list,
    times,
    status: 500,
    body: {},
  })

const openGlobalGrowth = async (app: Page) => {
  await signIn(app)
  await openPortfolio(app, portfolioId)
}

/** Begun before a press that may only come later, so it has no time limit of its own. */
const untilToldAsPlaced = (app: Page) => app.getByText(submitted).waitFor()

/** Back on the portfolio's page, where the next order has to wait for this one. */
const expectPlacedOnce = async (app: Page, platform: Platform) => {
  await expect(app.getByText(submitted)).toBeVisible()
  await expect(app.getByRole('button', { name: 'Orders placed' })).toBeVisible()
  expect(await getPlacedOrders(platform, portfolioId)).toHaveLength(1)
  await invest(app).click()
  await expect(app.getByText(restricted)).toBeVisible()
}

test('a purchase is checked, reviewed and placed once', async ({ app, platform }) => {
  await openGlobalGrowth(app)
  await invest(app).click()
  await app.getByLabel('Amount').fill('250.01')
  await reviewOrder(app).click()
  await expect(app.getByText('Not enough in your portfolio')).toBeVisible()
  expect(await platform.requests(created)).toEqual([])

  await app.getByLabel('Amount').fill('250.')
  await expect(app.getByText('Not enough in your portfolio')).toBeHidden()
  await reviewOrder(app).click()
  await expect(app.getByText('Buy 3 securities')).toBeVisible()
  const [order] = await platform.requests(created)
  expect(order?.body).toEqual({
    type: 'BUY',
    portfolio_id: portfolioId,
    cash_from: portfolioId,
    amount: '250',
  })

  await confirm(app).dblclick()
  await expectPlacedOnce(app, platform)
  expect(await platform.requests(submits)).toHaveLength(1)
  await app.getByText('Orders placed screen').click()
  await expect(app.getByText('Buy 3 securities')).toBeVisible()
})

for (const side of ['Buy', 'Sell'] as const)
  test(`a ${side} order can't be changed while it is drawn up: the review shows what the form does`, async ({
    app,
    platform,
  }) => {
    await openGlobalGrowth(app)
    await invest(app).click()
    await tab(app, side).click()
    const amount = app.getByLabel('Amount')
    const [others, change] =
      side === 'Buy'
        ? [tab(app, 'Sell'), app.getByRole('button', { name: 'Global growth £250.00' })]
        : [tab(app, 'Buy'), app.getByRole('button', { name: 'Sell all' })]
    await amount.fill('120')

    const expectShut = async () => {
      for (const control of [amount, change, others]) {
        await control.click({ force: true })
        await app.keyboard.type('5')
        await expect(control).toBeDisabled()
      }
    }
    // The page may ask for the orders by itself as well, so every answer waits.
    await platform.control('rules', { ...list, times: 99, delay: 600_000 })
    await reviewOrder(app).click()
    await expect(reviewOrder(app)).toHaveAttribute('aria-busy', 'true')
    await expectShut()
    expect(await platform.requests(created)).toEqual([])
    await platform.control('rules', undefined, 'DELETE')
    await platform.control('rules', { ...created, delay: 600_000 })
    await platform.control('release', {})
    await expect.poll(() => platform.requests(created)).toHaveLength(1)
    await expectShut()
    await platform.control('release', {})
    await confirm(app).waitFor()
    const [order] = await platform.requests(created)
    expect(order?.body).toMatchObject({ type: side.toUpperCase(), amount: '120' })

    await goBack(app)
    await expect(amount).toHaveValue('120')
    await expect(tab(app, side)).toHaveAttribute('aria-selected', 'true')
    await expect(app.getByText('Choose cash account')).toHaveCount(0)
    await change.click()
    await amount.fill('200')
  })

test('an order that could not be drawn up can be changed', async ({ app, platform }) => {
  await openGlobalGrowth(app)
  await invest(app).click()
  const amount = app.getByLabel('Amount')
  await amount.fill('100')
  for (const [trouble, told] of [
    [{ status: 0, times: 9 }, 'Something went wrong'],
    [{ status: 400, body: { non_field_errors: [{ code: 'withdrawal_exists' }] } }, 'while a withdrawal'],
  ] as const) {
    await platform.control('rules', { ...created, ...trouble })
    await reviewOrder(app).click()
    await expect(app.getByText(told)).toBeVisible()
    await platform.control('rules', undefined, 'DELETE')
    if (told === 'while a withdrawal') await app.getByRole('button', { name: 'Close' }).click()
    await amount.fill('0.5')
    await amount.blur()
    await reviewOrder(app).click()
    await expect(app.getByText('Must be at least £1')).toBeVisible()
    await expect(amount).toBeFocused()
    await amount.fill('100')
  }

  await platform.control('rules', { ...created, delay: 600_000 })
  const asked = (await platform.requests(created)).length
  await reviewOrder(app).click()
  await expect.poll(async () => (await platform.requests(created)).length).toBeGreaterThan(asked)
  await app.getByRole('button', { name: '+ Add cash' }).click()
  await app.getByText('How do you want to fund').waitFor()
  await platform.control('release', {})
  await goBack(app)
  await amount.fill('200')
})

test.describe('a placed order is told as placed', () => {
  test('when the list of orders fails to load', async ({ app, platform }) => {
    await openGlobalGrowth(app)
    await reviewPurchase(app, '250')
    await confirmAndLoseList(app, platform, {}, 1)
    await expectPlacedOnce(app, platform)
  })

  test('when the connection breaks before the answer', async ({ app, platform }) => {
    await openGlobalGrowth(app)
    await reviewPurchase(app, '250')
    await platform.control('rules', { ...lostSubmits, carryOut: true })
    await confirm(app).click()
    await expectPlacedOnce(app, platform)
  })
})

test.describe('while nobody can tell what became of an order, no other is placed', () => {
  for (const carryOut of [true, false])
    test(carryOut ? 'it was placed' : 'it was lost', async ({ app, platform }) => {
      await openGlobalGrowth(app)
      await reviewPurchase(app, '250')
      await confirmAndLoseList(app, platform, { ...lostSubmits, carryOut })
      await expect(app.getByText('Something went wrong')).toBeVisible()
      await expect(confirm(app)).toBeEnabled()

      await goBack(app)
      const release = await holdBack(app, '**/pending_orders/')
      await reviewOrder(app).click()
      await expect(reviewOrder(app)).toHaveAttribute('aria-busy', 'true')
      await release()
      await expect(reviewOrder(app)).toBeEnabled()
      expect(await platform.requests(created)).toHaveLength(1)

      // The app may find out by itself, before the next press does.
      const toldAsPlaced = carryOut && untilToldAsPlaced(app)
      await platform.control('rules', undefined, 'DELETE')
      await reviewOrder(app).click()
      if (carryOut) {
        await expect(app.getByText(restricted)).toBeVisible()
        await toldAsPlaced
      } else {
        await confirm(app).click()
        await expectPlacedOnce(app, platform)
      }
      expect(await getPlacedOrders(platform, portfolioId)).toHaveLength(1)
    })
})

for (const [way, restriction] of [
  [['Invest'], restricted],
  [['Options', 'Edit portfolio'], "You can't make further changes to your portfolio"],
] as const)
  test(`"${way.at(-1)}" finds out first what became of an order, and tells`, async ({ app, platform }) => {
    await openGlobalGrowth(app)
    await reviewPurchase(app, '250')
    await confirmAndLoseList(app, platform, { ...lostSubmits, carryOut: true })
    await expect(app.getByText('Something went wrong')).toBeVisible()
    await expect(confirm(app)).toBeEnabled()
    await goBack(app)
    await expect(reviewOrder(app)).toBeVisible()
    await goBack(app)

    // The app may find out by itself, before the press does.
    const toldAsPlaced = untilToldAsPlaced(app)
    await platform.control('rules', undefined, 'DELETE')
    for (const name of way) await app.getByRole('button', { name, exact: true }).click()
    await expect(app.getByText(restriction)).toBeVisible()
    await toldAsPlaced
    await expect(app.getByText('Edit portfolio')).toBeHidden()
    await app.getByRole('button', { name: 'Close' }).click()
    await expect(app.getByText('£237.50 Cash')).toBeVisible()
  })

for (const [way, next] of [
  [['Invest'], 'Review order'],
  [['Options', 'Edit portfolio'], 'Set portfolio weights'],
  [['Options', 'Rebalance portfolio holdings'], 'Rebalancing orders'],
  [['Options', 'Sell portfolio'], 'Review order'],
] as const)
  test(`"${way.at(-1)}" shows that it waits for the orders, however that ends`, async ({ app, platform }) => {
    await openGlobalGrowth(app)
    const pressed = app.getByRole('button', { name: way[0], exact: true })
    const press = async () => {
      for (const name of way) await app.getByRole('button', { name, exact: true }).click()
    }
    await platform.control('rules', { ...list, times: 9, status: 500, body: {} })
    const release = await holdBack(app, '**/pending_orders/')
    await press()
    await expect(pressed).toHaveAttribute('aria-busy', 'true')
    await expect(pressed).toBeDisabled()
    await release()
    await expect(app.getByText('Something went wrong')).toBeVisible()
    await expect(pressed).toHaveAttribute('aria-busy', 'false')

    await platform.control('rules', undefined, 'DELETE')
    await press()
    await expect(app.getByText(next, { exact: true })).toBeVisible()
  })

test('a sheet that the client closes while it waits for the orders leads nowhere', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 13)
  const sheet = app.getByText('Holdings in your portfolio have changed')
  await platform.control('rules', { ...list, times: 9, delay: 600_000 })
  const adjust = app.getByRole('button', { name: 'Adjust portfolio weights' })
  await adjust.click()
  // A sheet that closes earlier drops the press.
  await expect(adjust).toHaveAttribute('aria-busy', 'true')
  await app.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
  const answer = app.waitForResponse(/\/pending_orders\/$/)
  await platform.control('rules', undefined, 'DELETE')
  await platform.control('release', {})
  await (await answer).finished()
  await invest(app).click()
  await expect(sheet).toBeVisible()
})

test('the review names each ETF in full where there is little room beside its weights', async ({ app }) => {
  await app.setViewportSize({ width: 320, height: 568 })
  await openGlobalGrowth(app)
  await reviewPurchase(app, '250')
  const isCut = ({ scrollWidth, clientWidth }: Element) => scrollWidth > clientWidth
  for (const name of ['World Equity', 'Emerging Markets', 'UK Companies'])
    expect(await app.getByText(name, { exact: true }).filter({ visible: true }).evaluate(isCut)).toBe(false)
})

test('a withdrawal that has begun since the review is explained at "Confirm"', async ({ app, platform }) => {
  await openGlobalGrowth(app)
  await reviewPurchase(app, '250')
  const refusal = { non_field_errors: [{ code: 'withdrawal_exists' }] }
  await platform.control('rules', { ...submits, status: 400, body: refusal })
  await confirm(app).click()
  await expect(app.getByText('while a withdrawal is being processed')).toBeVisible()
  await app.getByRole('button', { name: 'Close' }).click()
  await confirm(app).click()
  await expectPlacedOnce(app, platform)
})

test('who has left the review stays where they are, and is told all the same', async ({ app, platform }) => {
  await openGlobalGrowth(app)
  await expect(app.getByRole('button', { name: /AutoInvest ON$/ })).toBeVisible()
  await app.getByRole('button', { name: 'Options' }).click()
  await app.getByText('Sell portfolio').click()
  await app.getByLabel('Amount').fill('100')
  await reviewOrder(app).click()
  await platform.control('rules', { ...submits, delay: 600_000 })
  await confirm(app).click()
  await expect.poll(() => platform.requests(submits)).toHaveLength(1)
  await goBack(app)
  await expect(reviewOrder(app)).toBeVisible()
  await platform.control('release', {})
  await expect(app.getByText(submitted)).toBeVisible()
  await expect(app.getByLabel('Amount')).toHaveValue('100')
  await reviewOrder(app).click()
  await expect(app.getByText(restricted)).toBeVisible()

  await app.getByRole('button', { name: 'Close' }).click()
  await goBack(app)
  await expect(app.getByRole('button', { name: /AutoInvest OFF$/ })).toBeVisible()
})

test('an order left on the screen for two minutes asks for the passcode first', async ({
  page: app,
  appUrl,
  platform,
}) => {
  await app.clock.install()
  await app.goto(appUrl)
  await openGlobalGrowth(app)
  await reviewPurchase(app, '250')
  await putDown(app, 121_000)
  await confirm(app).click()
  await expect(app.getByText('Hello, Anna!')).toBeVisible()
  expect(await platform.requests(submits)).toEqual([])
})

test('selling everything sends the exact holdings and explains the end of AutoInvest', async ({
  app,
  platform,
}) => {
  const portfolios = { [portfolioId]: { is_autoinvest_enabled: true } }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  await openGlobalGrowth(app)
  await app.getByRole('button', { name: 'Options' }).click()
  await app.getByText('Sell portfolio').click()
  await app.getByRole('button', { name: 'Sell all' }).click()
  await reviewOrder(app).click()
  await expect(app.getByText('Sell 3 securities')).toBeVisible()
  const [order] = await platform.requests(created)
  expect(order?.body).toEqual({ type: 'SELL', portfolio_id: portfolioId, amount: '1234.5678' })

  await confirm(app).click()
  await expect(app.getByText('Reactivating AutoInvest')).toBeVisible()
  await app.keyboard.press('Escape')
  await app.getByRole('button', { name: 'Continue' }).click()
  await expect(app.getByText('AutoInvest deactivated')).toBeVisible()
  await expect(app.getByRole('button', { name: 'Orders placed' })).toBeVisible()
})

test('a rebalance is reviewed, placed and shown as one', async ({ app, platform }) => {
  await openGlobalGrowth(app)
  await app.getByRole('button', { name: 'Options' }).click()
  await app.getByText('Rebalance portfolio holdings').dblclick()
  await expect(app.getByText('Rebalancing orders')).toBeVisible()
  await confirm(app).click()
  await app.getByRole('button', { name: 'Orders placed' }).click()
  await expect(app.getByText('Rebalance in progress')).toBeVisible()
  await expect(app.getByRole('button', { name: 'Cancel this rebalance' })).toBeVisible()
  expect((await platform.requests(created)).map(({ body }) => body)).toEqual([
    { type: 'REBALANCE', portfolio_id: portfolioId },
  ])
})

test('another portfolio can pay, and what is wrong with the amount follows', async ({ app, platform }) => {
  await signIn(app)
  await openPortfolio(app, 15)
  await invest(app).click()
  await app.getByLabel('Amount').fill('300.01')
  await reviewOrder(app).click()
  await expect(app.getByText('Not enough in your portfolio')).toBeVisible()
  await app.getByRole('button', { name: 'Rainy day £300.00' }).click()
  await app.getByText('Choose cash account').waitFor()
  await app.getByText('£2,000.00').last().click()
  await expect(app.getByText('subject to the annual ISA subscription limit')).toBeVisible()
  await expect(app.getByText('Not enough in your portfolio')).toBeHidden()
  await reviewOrder(app).click()
  await confirm(app).waitFor()
  const [order] = await platform.requests(created)
  expect(order?.body).toMatchObject({ amount: '300.01', cash_from: 3 })
})

test('"Sell all" says at once when there is nothing to sell', async ({ app, platform }) => {
  const portfolios = { [portfolioId]: { available_securities_value: '0.00' } }
  await platform.control('clients/anna@example.com', { portfolios }, 'PATCH')
  await openGlobalGrowth(app)
  await invest(app).click()
  await app.getByRole('tab', { name: 'Sell' }).click()
  await app.getByRole('button', { name: 'Sell all' }).click()
  await expect(app.getByText('Not enough in your portfolio')).toBeVisible()
  await app.getByRole('tab', { name: 'Buy' }).click()
  await expect(app.getByText('Not enough in your portfolio')).toBeHidden()
})

test('a withdrawal stands in the way, and support can be asked about it', async ({ app, platform }) => {
  await openGlobalGrowth(app)
  const refusal = { non_field_errors: [{ code: 'withdrawal_exists' }] }
  await platform.control('rules', { ...created, status: 400, body: refusal })
  await invest(app).click()
  await app.getByLabel('Amount').fill('100')
  await reviewOrder(app).click()
  await app.getByText('contact us').click()

  await app.setViewportSize({ width: 320, height: 568 })
  await app.getByRole('button', { name: 'Send message' }).click()
  await expectInSight(app.getByText('Message can’t be empty'))
  await app.getByLabel('Message', { exact: true }).fill('When will it be done?')
  await app.getByRole('button', { name: 'Send message' }).dblclick()
  await expect(app.getByText('Message successfully sent')).toBeVisible()
  await expect(app.getByText('while a withdrawal is being processed')).toBeVisible()
  const messages = await platform.requests({ path: '/client/message/' })
  expect(messages.map(({ body }) => body)).toEqual([
    { email: 'anna@example.com', name: 'Anna Example', message: 'When will it be done?' },
  ])
})

import { signIn } from './client'
import { getEvents } from './device'
import { button, field, goBack, press } from './find'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { pressHastily, tapOn } from './press'
import { getBodies } from './requests'
import { expectInSight } from './sight'

// A press counts for what the client has seen: the second of two in haste is no answer to what has come since.

test('two presses on the arrow leave one screen, and a typed order stays', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await reviewPurchase(app, '50')
  await pressHastily(app.getByLabel('Go back').filter({ visible: true }))
  await press(app, 'Review order')
  await button(app, 'Confirm').waitFor()
  await goBack(app)
  await expect(field(app, 'Amount')).toHaveValue('50')
})

test('presses without a pause take one step of a sheet', async ({ app }) => {
  await signIn(app, 'ben')
  await press(app, 'Open a Self Invested Personal Pension')
  await pressHastily(button(app, 'Continue'), 4)
  await expectInSight(app.getByText('What you need to remember'))
  expect(await getEvents(app, 'sipp_promo2_continued')).toEqual([])
  await pressHastily(button(app, 'Continue'), 4)
  await expect(app.getByRole('checkbox', { name: /^I confirm/ })).toBeVisible()
  for (const step of [2, 1])
    await expect.poll(() => getEvents(app, `sipp_promo${step}_continued`)).toHaveLength(1)
})

test('taps along a wide button agree to no document that they have only just brought', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 16)
  await app.getByRole('tab', { name: 'Performance' }).click()
  await app.getByRole('slider', { name: 'Time period' }).press('ArrowRight')
  await pressHastily(button(app, 'Apply changes'), 4, 30)
  await expectInSight(app.getByText(/^Please review the Key features/))
  expect(await getBodies(platform, 'PATCH', /portfolios/)).toEqual([])
  await press(app, 'Continue')
  await expect.poll(() => getBodies(platform, 'PATCH', /portfolios/)).toHaveLength(1)
})

test('impatient taps along a busy button place no order', async ({ app, platform }) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await press(app, 'Invest')
  await field(app, 'Amount').fill('50')
  await platform.control('rules', { method: 'POST', path: '/pending_orders/', delay: 700 })
  // Who taps on without a pause on a page that has only just come is ignored until they look up.
  await button(app, 'Review order').click({ trial: true })
  // "Confirm" comes to lie a little higher.
  const { x, y } = (await button(app, 'Review order').boundingBox())!
  let tapsLeft = Number.POSITIVE_INFINITY
  const tapping = tapOn(app, { x: x + 40, y: y + 10 }, () => tapsLeft-- > 0, 35)
  await expect(button(app, 'Confirm')).toBeVisible()
  tapsLeft = 8
  await tapping
  await expectInSight(button(app, 'Confirm'))
  expect(await getPlacedOrders(platform, 12)).toEqual([])
  await press(app, 'Confirm')
  await expect.poll(() => getPlacedOrders(platform, 12)).toHaveLength(1)
})

test('taps along a filter leave open what the first has opened', async ({ app }) => {
  await signIn(app)
  await app.getByTestId('menu').click()
  await press(app, 'Reports')
  await pressHastily(button(app, 'Any report type'), 5, 35)
  await app.getByRole('radio', { name: 'Statement' }).click()
  await expect(button(app, 'Reset Statement')).toBeVisible()
})

test('two presses on the cross of a filter only reset it', async ({ app }) => {
  await signIn(app)
  await app.getByTestId('menu').click()
  await press(app, 'Reports', 'Any report type')
  await app.getByRole('radio', { name: 'Statement' }).click()
  await pressHastily(button(app, 'Reset Statement'), 4)
  await expect(button(app, 'Any report type')).toBeVisible()
  await expect(app.getByRole('dialog')).toHaveCount(0)
})

test('two presses dismiss one notice: the next one has taken its place unread', async ({ app, platform }) => {
  await signIn(app, 'ben')
  const dismiss = (title: string) => button(app, `Dismiss ${title}`)
  await pressHastily(dismiss('Protect your account'), 4)
  await expect(dismiss('Protect your account')).toHaveCount(0)
  await expectInSight(dismiss('Your ISA transfer is ready to send'))
  expect(await getBodies(platform, 'POST', /close-panel/)).toHaveLength(1)
})

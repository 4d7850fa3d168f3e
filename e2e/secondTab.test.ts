import type { BrowserContext, Page } from '@playwright/test'
import { choosePasscode, logIn, logOut, signIn, typePasscode } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { getSpentTokens } from './requests'
import { expectInSight } from './sight'

const openSecond = async (context: BrowserContext, appUrl: string) => {
  const tab = await context.newPage()
  await tab.goto(appUrl)
  await typePasscode(tab)
  return tab
}

/** To a browser under test every tab is in sight, like windows side by side: only a press tells where its client is. */
const turnTo = async (tab: Page) => {
  // Behind another tab it would be drawn once a second.
  await tab.bringToFront()
  // The text goes with the press, which would look to Playwright as if something lay over it.
  await tab.getByText('Brimvale is open in another window').click({ force: true })
}

test('the tab that its client turns to starts anew, with the one who has signed in elsewhere', async ({
  app,
  appUrl,
  context,
}) => {
  await signIn(app)
  const second = await openSecond(context, appUrl)
  await expect(second.getByTestId('portfolio-12')).toBeVisible()
  await turnTo(app)
  await typePasscode(app)
  await expect(app.getByTestId('portfolio-12')).toBeVisible()

  await turnTo(second)
  await logOut(second)
  await logIn(second, 'ben')
  await choosePasscode(second)
  await expect(second.getByTestId('portfolio-32')).toBeVisible()
  await turnTo(app)
  await typePasscode(app)
  await expect(app.getByTestId('portfolio-32')).toBeVisible()
})

test('an order that another tab interrupts is placed once, and its renewed token counts', async ({
  app,
  appUrl,
  context,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await reviewPurchase(app, '250')
  await platform.control('expire', {})
  await platform.control('rules', { method: 'POST', path: '/oauth/token/', delay: 1000 })
  await press(app, 'Confirm')
  await expect.poll(async () => (await getSpentTokens(platform)).length).toBe(1)

  const second = await openSecond(context, appUrl)
  await openPortfolio(second, 12)
  await expectInSight(button(second, 'Orders placed'))
  expect(await getPlacedOrders(platform, 12)).toHaveLength(1)
  await platform.control('expire', {})
  await second.reload()
  await typePasscode(second)
  await expectInSight(second.getByTestId('dashboard'))
  const spent = await getSpentTokens(platform)
  expect(new Set(spent).size).toBe(spent.length)
})

test('a sign-in that another tab interrupts counts there', async ({ app, appUrl, context, platform }) => {
  await platform.control('rules', { method: 'POST', path: '/oauth/token/', delay: 1000 })
  await logIn(app, 'anna')
  await expect.poll(() => platform.requests({ path: '/oauth/token/' })).toHaveLength(1)
  const second = await context.newPage()
  await second.goto(appUrl)
  await choosePasscode(second)
  await expectInSight(second.getByTestId('dashboard'))
})

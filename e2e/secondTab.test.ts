import type { BrowserContext, Page } from '@playwright/test'
import { choosePasscode, comeBack, leave, logIn, logOut, signIn, typePasscode } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { getSpentTokens, hold } from './requests'
import { expectInSight } from './sight'

/** Settles once the tab that has the app has said that it leaves. Runs in the page. */
const untilAnswered = () =>
  new Promise<void>((resolve) => {
    new BroadcastChannel('tabs').onmessage = ({ data }) => data === 'leaving' && resolve()
  })

const openSecond = async (context: BrowserContext, appUrl: string) => {
  const tab = await context.newPage()
  await tab.goto(appUrl)
  await typePasscode(tab)
  return tab
}

/** A tab that its client has not yet seen. */
const openBehind = async (context: BrowserContext, appUrl: string) => {
  const tab = await context.newPage()
  await tab.clock.install()
  await tab.addInitScript(() =>
    Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true }),
  )
  await tab.goto(appUrl)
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

test('a tab that its client has left again takes the app from nobody', async ({
  app,
  appUrl,
  context,
  platform,
}) => {
  const front = await openBehind(context, appUrl)
  const left = await openBehind(context, appUrl)
  await app.bringToFront()
  // So that both have to wait.
  await platform.control('rules', { method: 'POST', path: '/oauth/token/', delay: 3000 })
  await logIn(app, 'anna')
  await expect.poll(() => platform.requests({ path: '/oauth/token/' })).toHaveLength(1)
  await comeBack(front)
  await comeBack(left)
  await leave(left)

  await front.bringToFront()
  await expect(front.getByText('Create passcode to access the app')).toBeVisible()
  await left.clock.fastForward(20_000)
  await choosePasscode(front)
  await expectInSight(front.getByTestId('dashboard'))
  await comeBack(left)
  await typePasscode(left)
  await expectInSight(left.getByTestId('dashboard'))
})

test('of two windows that start at the same moment, with the client in neither, one has the app', async ({
  app,
  appUrl,
  context,
}) => {
  // Each has begun to wait before it hears of the other.
  await context.addInitScript(() => {
    document.hasFocus = () => false
    const { postMessage } = BroadcastChannel.prototype
    BroadcastChannel.prototype.postMessage = function (message) {
      setTimeout(() => postMessage.call(this, message), 1000)
    }
  })
  const windows = [await openBehind(context, appUrl), await openBehind(context, appUrl)]
  await expect(button(app, 'Customer login')).toBeVisible()
  await Promise.all(windows.map(comeBack))
  const haveApp = () => Promise.all(windows.map((window) => button(window, 'Customer login').isVisible()))
  await expect.poll(haveApp).toContain(true)
})

test('a change has 10 seconds to end before the next tab has the app, and a dead connection 15', async ({
  app,
  appUrl,
  context,
}) => {
  await hold(app, '**/oauth/token/')
  await logIn(app, 'anna')
  const next = await openBehind(context, appUrl)
  // Without a connection the page can't start anew, either, and keeps the lock. Here somebody else does.
  await next.evaluate(() => {
    navigator.locks.request('app', () => new Promise(() => {})).catch(() => {})
  })
  await next.clock.pauseAt(Date.now() + 60_000)
  await comeBack(next)
  await expect(app.locator('body')).toHaveCSS('opacity', '0')
  const isWaiting = () => next.evaluate(async () => (await navigator.locks.query()).pending?.length)
  const waitSeconds = async (count: number) => {
    for (let second = 0; second < count; second++) {
      const answer = next.evaluate(untilAnswered)
      await next.clock.runFor(1000)
      await answer
    }
  }
  // The client looks at a third tab for a while.
  await leave(next)
  await waitSeconds(4)
  await comeBack(next)
  await waitSeconds(4)
  expect(await isWaiting()).toBeTruthy()
  let seconds = 8
  for (; await isWaiting(); seconds++) await next.clock.runFor(1000)
  expect(seconds).toBeLessThan(20)
})

for (const [place, isInPage] of [
  ['its page', true],
  ['the address bar above it', false],
] as const)
  test(`who comes back to a tab before it has ended goes on there, also from ${place}`, async ({
    app,
    appUrl,
    context,
  }) => {
    const release = await hold(app, '**/oauth/token/')
    await logIn(app, 'anna')
    const glanced = await context.newPage()
    await glanced.goto(appUrl)
    await expect(app.locator('body')).toHaveCSS('opacity', '0')
    if (!isInPage) {
      await app.addInitScript(() => {
        document.hasFocus = () => false
      })
      await leave(app)
      await comeBack(app)
    }
    // For a short glance, Firefox says no more than that the page has lost the focus.
    await app.evaluate(() => {
      document.hasFocus = () => false
      dispatchEvent(new Event('blur'))
    })
    release()
    await expect(app.locator('body')).toHaveCSS('opacity', '1')
    await expectInSight(app.getByText('Create passcode to access the app'))
  })

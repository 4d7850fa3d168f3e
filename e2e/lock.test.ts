import type { Page } from '@playwright/test'
import {
  choosePasscode,
  comeBack,
  leave,
  logIn,
  logOut,
  passcode,
  putDown,
  signIn,
  typePasscode,
} from './client'
import { untilStored } from './device'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { pressByScreenReader } from './press'
import { getSpentTokens, untilQuiet } from './requests'

const hello = (app: Page) => app.getByText('Hello, Anna!')

/** Signed in, with a clock that the test moves on. */
const openWithClock = async (page: Page, url: string) => {
  await page.clock.install()
  await page.goto(url)
  await signIn(page)
}

test('ten wrong codes sign the client out, however often the app is closed in between', async ({
  app,
  platform,
}) => {
  await signIn(app)
  // Whoever gets it right after all has all tries again.
  await app.reload()
  await typePasscode(app, '1111')
  await expect(app.getByText('Incorrect passcode')).toBeVisible()
  await expect(app.getByLabel('0 of 4 digits entered')).toBeVisible()
  await typePasscode(app)
  await expect(app.getByTestId('dashboard')).toBeVisible()

  for (let attempt = 1; attempt <= 9; attempt += 1) {
    await app.reload()
    await expect(hello(app)).toBeVisible()
    await typePasscode(app, '1111')
    // Closed while the result still shows.
    await expect(app.getByText('Incorrect passcode')).toBeVisible()
  }
  await app.reload()
  await typePasscode(app, '1111')
  await expect(app.getByText('Too many failed attempts')).toBeVisible()
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
  await expect.poll(() => platform.requests({ method: 'POST', path: '/oauth/revoke-token/' })).toHaveLength(1)
  await app.reload()
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
})

test('whoever closes the app right after signing in, or right after the new passcode, has to do neither again', async ({
  page,
  appUrl,
}) => {
  // A secure storage that takes its time.
  await page.addInitScript(() => {
    const { subtle } = crypto
    const encrypt = subtle.encrypt.bind(subtle)
    subtle.encrypt = async (...values) => {
      await new Promise((resolve) => setTimeout(resolve, 2000))
      return encrypt(...values)
    }
  })
  await page.goto(appUrl)
  await logIn(page, 'anna')
  await expect(page.getByText('Create passcode')).toBeVisible()
  await page.reload()
  await choosePasscode(page)
  await expect(page.getByTestId('dashboard')).toBeVisible()
  await page.reload()
  await typePasscode(page)
  await expect(page.getByTestId('dashboard')).toBeVisible()
})

test('a stored account shows the passcode at once, without the network, and nothing below it', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await untilStored(app, 'Anna', 'Global growth', '"network/isDataLoaded":"true"')
  await platform.control('rules', { path: '**', times: 999, delay: 60_000 })
  await app.reload()
  await expect(hello(app)).toBeVisible()
  await expect(app.getByTestId('dashboard')).toBeHidden()
  const reached = new Set<string | null>()
  for (let press = 0; press < 30; press += 1) {
    await app.keyboard.press('Tab')
    reached.add(await app.evaluate(() => document.activeElement?.getAttribute('data-testid') ?? null))
  }
  expect([...reached]).not.toContain('dashboard')
  await app.keyboard.press('Escape')
  await app.goBack()
  await expect(hello(app)).toBeVisible()
  await typePasscode(app)
  await expect(app.getByTestId('dashboard')).toBeVisible()
})

test('a page that the browser brings back as it was left starts anew: its client may have gone since', async ({
  app,
  platform,
}) => {
  const tell = (type: string) =>
    app.evaluate((name) => {
      setTimeout(() => dispatchEvent(new PageTransitionEvent(name, { persisted: true })))
    }, type)
  await signIn(app)
  await tell('pagehide')
  await leave(app)
  // Safari tells it first that it is in sight. Its token may be spent by now, and whoever sends that is signed out.
  await platform.control('expire', {})
  await comeBack(app)
  await untilQuiet(app)
  expect(await getSpentTokens(platform)).toEqual([])
  await tell('pageshow')
  await expect(app.getByText('Hello, Anna!')).toBeVisible()
  await typePasscode(app)
  await expect(app.getByTestId('dashboard')).toBeVisible()
})

test('the client can sign out instead of unlocking', async ({ app }) => {
  await signIn(app)
  await app.reload()
  await app.getByRole('button', { name: 'Log out' }).click()
  await app.getByRole('button', { name: 'Cancel' }).click()
  await expect(hello(app)).toBeVisible()
  await logOut(app)
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
})

test('a finger unlocks, after a leaving that locked the app on the return; one that is refused does not', async ({
  page,
  appUrl,
}) => {
  await page.addInitScript(() => Object.assign(window, { __device: { biometricKinds: ['FINGERPRINT'] } }))
  await page.clock.install()
  await page.goto(appUrl)
  await logIn(page, 'anna')
  await expect(page.getByText('Create passcode')).toBeVisible()
  await typePasscode(page)
  await typePasscode(page)
  await page.getByRole('button', { name: 'Enable' }).click()
  await expect(page.getByTestId('dashboard')).toBeVisible()
  const countPrompts = () => page.evaluate(() => window.__log.filter(({ name }) => name === 'prompt').length)
  const before = await countPrompts()
  await putDown(page, 121_000)
  await leave(page)
  await page.clock.runFor(5000)
  expect(await countPrompts()).toBe(before)
  await comeBack(page)
  // Only the lock asks for a finger, and shows for no more than a moment then.
  await expect.poll(countPrompts).toBe(before + 1)
  await expect(page.getByTestId('dashboard')).toBeVisible()
  expect(await countPrompts()).toBe(before + 1)

  await page.evaluate(() => Object.assign(window.__device, { biometricError: 'lockout' }))
  await putDown(page, 121_000)
  await leave(page)
  await comeBack(page)
  await expect(page.getByText('Too many attempts!')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await page.clock.runFor(5000)
  await expect(hello(page)).toBeVisible()
  await expect(page.getByTestId('dashboard')).toBeHidden()
})

test('two minutes away lock the app; less do not', async ({ page, appUrl }) => {
  await openWithClock(page, appUrl)
  await leave(page)
  await expect(page.getByTestId('dashboard')).toBeHidden()
  await page.clock.fastForward(100_000)
  await comeBack(page)
  await expect(page.getByTestId('dashboard')).toBeVisible()

  // The time without a touch counts, not the moment of leaving.
  await putDown(page, 121_000)
  await leave(page)
  await comeBack(page)
  await expect(hello(page)).toBeVisible()
  await typePasscode(page)
  await expect(page.getByTestId('dashboard')).toBeVisible()
})

test('the first touch after two minutes locks, and does nothing else', async ({ page, appUrl }) => {
  await openWithClock(page, appUrl)
  await putDown(page, 121_000)
  await page.getByTestId('menu').click()
  await expect(hello(page)).toBeVisible()
  await expect(page.getByLabel('0 of 4 digits entered')).toBeVisible()
  await typePasscode(page)
  await expect(page.getByTestId('dashboard')).toBeVisible()
  await expect(page.getByText('App version')).toBeHidden()
})

test("a screen reader's press after ten idle minutes locks, and places no order", async ({
  page,
  appUrl,
  platform,
}) => {
  await openWithClock(page, appUrl)
  await openPortfolio(page, 12)
  await reviewPurchase(page, '100')
  const confirm = page.getByRole('button', { name: 'Confirm' })
  await putDown(page, 600_000)
  await pressByScreenReader(confirm)
  await expect(hello(page)).toBeVisible()
  await typePasscode(page)
  await expect(confirm).toBeVisible()
  expect(await platform.requests({ method: 'POST', path: '/pending_orders/*/submit/' })).toEqual([])
  await pressByScreenReader(confirm)
  await expect.poll(() => getPlacedOrders(platform, 12)).toHaveLength(1)
})

test('a screen reader can enter the passcode after a touch has locked the app', async ({ page, appUrl }) => {
  await openWithClock(page, appUrl)
  await putDown(page, 121_000)
  await page.getByTestId('menu').click()
  for (const digit of passcode) await pressByScreenReader(page.getByTestId(`digit-key-${digit}`))
  await expect(page.getByTestId('dashboard')).toBeVisible()
})

test('the right code of somebody who has left since opens nothing', async ({ page, appUrl }) => {
  await openWithClock(page, appUrl)
  await putDown(page, 121_000)
  await page.getByTestId('menu').click()
  await page.clock.pauseAt(Date.now() + 600_000)
  await typePasscode(page)
  // As a phone does it: no timer runs while the app is away.
  await page.clock.setSystemTime(Date.now() + 900_000)
  await page.clock.runFor(2000)
  await expect(hello(page)).toBeVisible()
  await expect(page.getByLabel('0 of 4 digits entered')).toBeVisible()
  await typePasscode(page)
  await page.clock.runFor(2000)
  await expect(page.getByTestId('dashboard')).toBeVisible()
})

for (const [does, act] of [
  ['types', (page: Page) => page.keyboard.press('a')],
  ['presses by a screen reader', (page: Page) => pressByScreenReader(page.getByTestId('dashboard'))],
] as const)
  test(`who ${does} for three minutes is not locked out`, async ({ page, appUrl }) => {
    await openWithClock(page, appUrl)
    await page.getByTestId('menu').focus()
    for (let second = 0; second < 180; second += 30) {
      await page.clock.fastForward(30_000)
      await act(page)
    }
    await page.getByTestId('menu').click()
    await expect(page.getByText('App version')).toBeVisible()
  })

test('new terms are agreed to once', async ({ app, platform }) => {
  await platform.control('clients/anna@example.com', { client: { agreed_with_terms: 3 } }, 'PATCH')
  await logIn(app, 'anna')
  await expect(app.getByText('Create passcode')).toBeVisible()
  await typePasscode(app)
  await typePasscode(app)
  await expect(app.getByText('Please review the following changes')).toBeVisible()
  await app.getByRole('checkbox').click()
  await app.getByRole('button', { name: 'Continue' }).dblclick()
  await expect(app.getByTestId('dashboard')).toBeVisible()
  const changes = await platform.requests({ method: 'PATCH', path: '/client/' })
  expect(changes.map(({ body }) => body)).toEqual([{ agreed_with_terms: 4, agreed_with_risk_disclosure: 2 }])
  await app.reload()
  await typePasscode(app)
  await expect(app.getByTestId('dashboard')).toBeVisible()
})

test('a retired version of the platform leaves only the update', async ({ app, platform }) => {
  await signIn(app)
  await platform.control('rules', { path: '**', times: 999, status: 410, body: { error: 'deprecated' } })
  await app.reload()
  await expect(app.getByText('Time to update your app')).toBeVisible()
  await expect(app.getByText('Hello, Anna!')).toBeHidden()
  await expect(app.getByRole('button')).toHaveText(['Update'])
})

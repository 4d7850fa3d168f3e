import type { Page } from '@playwright/test'
import { comeBack, leave, signIn, typePasscode } from './client'
import { openLink, receivePush, tapPush } from './device'
import { expect, test } from './journey'
import { untilHeard } from './requests'
import { openTab } from './tabs'

const expectTab = async (app: Page, tab: string) => {
  await expect(app.getByTestId(tab)).toBeVisible()
  await expect(app.getByTestId(tab)).toHaveAttribute('aria-selected', 'true')
}

const hello = (app: Page) => app.getByText('Hello, Anna!')

test('a link that starts the app shows its target after the passcode', async ({ app, appUrl }) => {
  await signIn(app)
  await app.goto(`${appUrl}/dashboard/etfs/`)
  await expect(hello(app)).toBeVisible()
  await expect(app.getByTestId('etf-range')).toBeHidden()
  await typePasscode(app)
  await expectTab(app, 'etf-range')
})

test('a link that brings the app back after two minutes does too', async ({ page, appUrl }) => {
  await page.clock.install()
  await page.goto(appUrl)
  await signIn(page)
  await leave(page)
  await page.clock.fastForward(121_000)
  await openLink(page, 'brimvale://dashboard/etfs/')
  await comeBack(page)
  await expect(hello(page)).toBeVisible()
  await typePasscode(page)
  await expectTab(page, 'etf-range')
})

test('the tap on a push leads to its link, also when it starts the app', async ({ app }) => {
  await signIn(app)
  const url = 'https://www.brimvale.example/dashboard/etfs/'
  await receivePush(app, { url })
  await expectTab(app, 'dashboard')
  await tapPush(app, { url })
  await expectTab(app, 'etf-range')

  await app.addInitScript((launchPush) => Object.assign(window, { __device: { launchPush } }), { url })
  await app.reload()
  await typePasscode(app)
  await expectTab(app, 'etf-range')
})

test('a link to a portfolio opens it above the dashboard', async ({ app }) => {
  await signIn(app)
  await openLink(app, 'https://www.brimvale.example/dashboard/portfolio/12/?chart=dividends')
  await expect(app.getByTestId('portfolio-screen')).toContainText('Global growth')
  await app.evaluate(() => window.__device.pressBack())
  await expectTab(app, 'dashboard')
})

test('signed out, a link leads nowhere', async ({ app }) => {
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
  await openLink(app, 'brimvale://dashboard/etfs/')
  await signIn(app)
  await expectTab(app, 'dashboard')
})

test('an automated test signs in with a link', async ({ app }) => {
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
  await openLink(app, 'brimvale:///e2e_authorize?login=anna%40example.com&password=Password123&pin=2468')
  await expectTab(app, 'dashboard')
  await app.reload()
  await typePasscode(app, '2468')
  await expectTab(app, 'dashboard')
  await openLink(app, 'brimvale:///e2e_reset')
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
})

test('a newer version in the store is offered until the client declines it', async ({ app, platform }) => {
  const release = (version: string) => ({
    path: '/store/lookup',
    times: 2,
    status: 200,
    body: { results: [{ version, currentVersionReleaseDate: '2099-01-01T09:00:00Z' }] },
  })
  await signIn(app)
  await platform.control('rules', release('2.0.0'))
  await app.getByTestId('menu').click()
  await leave(app)
  await comeBack(app)
  await expect(app.getByText('App update available')).toBeVisible()
  const store = await openTab(app, () => app.getByRole('button', { name: 'Update now' }).click())
  expect(store.url()).toContain('/store/apps/details?id=')
  await app.getByRole('button', { name: 'Maybe later' }).click()
  await expect(app.getByText('App update available')).toBeHidden()

  await leave(app)
  await untilHeard(app, '**/store/lookup*', () => comeBack(app))
  await expect(app.getByText('App update available')).toBeHidden()
  await platform.control('rules', release('2.1.0'))
  await leave(app)
  await comeBack(app)
  await expect(app.getByText('App update available')).toBeVisible()
})

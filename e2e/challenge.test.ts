import type { Page, Route } from '@playwright/test'
import { comeBack, leave, logIn, typePasscode } from './client'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { holdBack, letGo } from './requests'
import { expectInSight } from './sight'

const status = '/oauth/2fa/status/'
const codeCheck = '/oauth/2fa/sms/auth/'

const pushTitle = (app: Page) =>
  app.getByText("We've just sent a notification to the app on your mobile phone")
const codeField = (app: Page) => app.getByRole('textbox', { name: 'Confirmation code' })
const address = (app: Page) => app.getByRole('textbox', { name: 'Your email' })

const setTara = (platform: Platform, state: object) =>
  platform.control('clients/tara@example.com', state, 'PATCH')
const count = async (platform: Platform, path: string) => (await platform.requests({ path })).length

const waitForPush = async (app: Page) => {
  await logIn(app, 'tara')
  await expectInSight(pushTitle(app))
}

const expectSignedIn = (app: Page) => expect(app.getByText('Create passcode to access the app')).toBeVisible()

const expectGivenUp = async (app: Page, platform: Platform) => {
  await expectInSight(app.getByTestId('login-button'))
  await expect.poll(() => count(platform, '/oauth/revoke-token/')).toBe(1)
}

test('a push that is allowed elsewhere lets the client in', async ({ app, platform }) => {
  await waitForPush(app)
  expect(await count(platform, '/client/')).toBe(0)
  await leave(app)
  await setTara(platform, { push: 'ALLOWED' })
  await comeBack(app)
  await expectSignedIn(app)
})

test('a push that is refused denies access, and signs out', async ({ app, platform }) => {
  await waitForPush(app)
  await setTara(platform, { push: 'DENIED' })
  await expectInSight(app.getByText('Access denied'))
  await expectInSight(app.getByRole('link', { name: 'Help Centre.' }))
  await button(app, 'Close').last().click()
  await expectGivenUp(app, platform)
  await expect(address(app)).toHaveValue('')
  await app.keyboard.press('Escape')
  await expectInSight(app.getByTestId('welcome-login-button'))
})

test('a login that is cancelled while its permission is on the way stays cancelled', async ({
  app,
  platform,
}) => {
  await waitForPush(app)
  const held = await new Promise<Route>((hold) => app.route(`**${status}`, hold))
  await button(app, 'Cancel').click()
  await expectGivenUp(app, platform)
  await held.fulfill({ json: { state: 'ALLOWED', scope: 'fully_authorised' } })
  await logIn(app, 'tara', 'wrong')
  await expect(app.getByText("User with this pair of email and password wasn't found")).toBeVisible()
})

test('"Resend" denies access only when the platform refuses it', async ({ app, platform }) => {
  const path = '/oauth/2fa/resend/'
  await waitForPush(app)
  await platform.control('rules', { path, delay: 600_000 })
  await button(app, 'Resend').click()
  await expect(app.getByText('Notification is being sent')).toBeVisible()
  await letGo(platform, { path })

  await platform.control('rules', { path, status: 500, body: {} })
  await button(app, 'Resend').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expectInSight(pushTitle(app))
  const polls = await count(platform, status)
  await expect.poll(() => count(platform, status)).toBeGreaterThan(polls)

  await platform.control('rules', { path, status: 429, body: { error: 'too_many_requests' } })
  await button(app, 'Resend').click()
  await expect(app.getByText('Too many attempts')).toBeVisible()
  await expectInSight(pushTitle(app))

  await platform.control('rules', { path, status: 400, body: { error: 'expired' } })
  await button(app, 'Resend').click()
  await expectInSight(app.getByText('Access denied'))
  await app.keyboard.press('Escape')
  await expectInSight(pushTitle(app))
})

test('a session that the platform ends meanwhile leads back to the login', async ({ app, platform }) => {
  await waitForPush(app)
  await platform.control('expire', { refresh: true })
  await expectInSight(app.getByTestId('login-button'))
  await waitForPush(app)
})

test('a token that cannot be renewed for a while denies nothing; a 401 with a valid one does', async ({
  app,
  platform,
}) => {
  const path = '/oauth/token/'
  await waitForPush(app)
  await platform.control('rules', { path, status: 500, body: {}, times: 99 })
  await platform.control('expire', {})
  await button(app, 'Resend').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  const renewals = await count(platform, path)
  await expect.poll(() => count(platform, path)).toBeGreaterThan(renewals + 1)
  await expectInSight(pushTitle(app))

  await platform.control('rules', undefined, 'DELETE')
  await platform.control('rules', { path: status, status: 401, body: {}, times: 99 })
  await expectInSight(app.getByText('Access denied'))
})

test('a code that cannot be sent leaves the way to the recovery phrase open', async ({ app, platform }) => {
  await waitForPush(app)
  await platform.control('rules', { path: '/oauth/2fa/sms/send/', status: 503, body: {} })
  await button(app, 'Didn’t receive the notification?').click()
  await button(app, 'Send confirmation code').click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expectInSight(app.getByText('The code may not have been sent to +447700900456'))
  await button(app, 'Didn’t receive a code?').click()
  await expectInSight(app.getByText('Enter your recovery phrase'))
})

test('a code by SMS in place of the push: a wrong one, a resend too soon, the right one', async ({
  page,
  appUrl,
  platform,
}) => {
  await page.clock.install()
  await page.goto(appUrl)
  const answerDetails = await holdBack(page, '**/oauth/2fa/details/')
  await waitForPush(page)
  await button(page, 'Didn’t receive the notification?').click()
  await expectInSight(page.getByText("We'll send a confirmation code by SMS message to your phone"))
  await answerDetails()
  await expectInSight(page.getByText('+447700900456'))
  await button(page, 'Send confirmation code').click()
  await codeField(page).pressSequentially('000000')
  const polls = await count(platform, status)
  await expectInSight(page.getByText('Incorrect code'))
  await expect(codeField(page)).toHaveValue('000000')

  await page.clock.fastForward(30_000)
  await platform.control('rules', {
    path: '/oauth/2fa/sms/send/',
    status: 429,
    headers: { 'Retry-After': '600' },
    body: { error: 'resend_timeout' },
  })
  await button(page, 'Resend').click()
  // The seconds go on while the test looks.
  await expect(page.getByRole('button', { name: /^Resend in (600|5\d\d) seconds$/ })).toBeDisabled()
  await expect(codeField(page)).toHaveValue('')
  expect([await count(platform, codeCheck), await count(platform, status)]).toEqual([1, polls])

  await codeField(page).pressSequentially('123456')
  await expectSignedIn(page)
})

test('a code whose answer is lost is not called incorrect', async ({ app, platform }) => {
  await setTara(platform, { second_auth_factors: ['PUSH', 'SMS'] })
  await waitForPush(app)
  await press(app, 'Didn’t receive the notification?', 'Send confirmation code', 'Didn’t receive a code?')
  await expectInSight(app.getByText('If you have lost your phone'))
  // Two presses in one tick lead only one screen back.
  await button(app, 'Close').evaluate((close: HTMLElement) => {
    close.click()
    close.click()
  })

  await platform.control('rules', { path: codeCheck, status: 0, carryOut: true })
  await codeField(app).fill('123456')
  await expectSignedIn(app)
  expect(await count(platform, codeCheck)).toBe(1)
})

test('the recovery phrase signs in, however it is capitalised', async ({ app, platform }) => {
  const field = app.getByRole('textbox', { name: 'Recovery phrase' })
  await setTara(platform, { second_auth_factors: ['RECOVERY_CODE'] })
  await logIn(app, 'tara')
  await field.fill('loud river')
  await field.press('Enter')
  await expectInSight(app.getByText('Incorrect recovery phrase'))
  await expect(field).toHaveValue('')
  await expect(field).toBeFocused()
  await field.fill('Quiet River Stone Maple Under Cloud')
  await expect(app.getByText('Incorrect recovery phrase')).toBeHidden()
  // A failing platform is no reason to type it again.
  await platform.control('rules', { path: '/oauth/2fa/recovery_codes/auth/login/', status: 500, body: {} })
  await field.press('Enter')
  await expectInSight(app.getByText('Something went wrong'))
  await field.press('Enter')
  await expectSignedIn(app)
})

test('factors that cannot be loaded leave the login form as it is', async ({ app, platform }) => {
  await platform.control('rules', { path: '/oauth/2fa/auth_factors/', status: 500, body: {} })
  await logIn(app, 'tara')
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expectGivenUp(app, platform)
  await expect(address(app)).toHaveValue('tara@example.com')
  await app.getByTestId('login-button').click()
  await expectInSight(pushTitle(app))
})

test('a client with one factor only is given a recovery phrase after the login', async ({
  app,
  platform,
}) => {
  await setTara(platform, { second_auth_factors: ['SMS'] })
  await logIn(app, 'tara')
  await codeField(app).fill('123456')
  await expectSignedIn(app)
  await typePasscode(app)
  await typePasscode(app)
  await expectInSight(app.getByText('amber birch cedar delta ember frost'))
  await app.getByRole('checkbox').click()
  await button(app, 'Finish').click()
  await expectInSight(app.getByTestId('dashboard'))
  expect(await count(platform, '/oauth/2fa/recovery_codes/')).toBe(1)
})

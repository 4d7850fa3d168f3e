/*
 * Exercises two-factor authentication from end to end: switching it on by mailed link or by
 * password, recovery phrases, phone numbers, and what a logout demands while no recovery method
 * exists. Most tests sign a client in, change the platform's state or its answers, and then check
 * the screen and, through `sent`, how often something was really asked for. Tests that let time
 * pass take the bare `page` and not `app`, since the clock has to be installed before the page
 * loads. An absence of 121 seconds is enough to bring the passcode back.
 */
import type { Page } from '@playwright/test'
import { choosePasscode, comeBack, leave, logIn, logOut, putDown, signIn, typePasscode } from './client'
import { openLink } from './device'
import { button, press, tab, text } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { hold, holdBack, letGo } from './requests'
import { expectInSight } from './sight'
import { openTab } from './tabs'
import { activated, enterCode, enterPhone, field, openLoginSettings, twoFactorRow } from './twoFactor'

/**
 * Presses the device's own way back, as opposed to the "Go back" button on the screen.
 */
const pressBack = (app: Page) => app.evaluate(() => window.__device.pressBack())
/**
 * Gives the bodies in a list, so its length counts the requests. The path may hold a `*`, as the
 * confirmations of a phrase need.
 */
const sent = async (platform: Platform, path: string) =>
  (await platform.requests({ method: 'POST', path })).map(({ body }) => body)

/**
 * In the order in which the platform hands them out. The second has the same words moved on by
 * one, and a request that fails uses up neither.
 */
const phrases = ['amber birch cedar delta ember frost', 'birch cedar delta ember frost amber'] as const

/**
 * The state is changed before signing in, so the app meets it from its first load. `state` is
 * spread last and can override the scope.
 */
const signInAs = async (app: Page, platform: Platform, name: string, state: object = {}) => {
  await platform.control(
    `clients/${name}@example.com`,
    { login_scope: 'fully_authorised', ...state },
    'PATCH',
  )
  await signIn(app, name)
}
/**
 * With this flag off the set-up starts from the password; the tests without it use the mailed
 * link.
 */
const byPassword = { flags: { '2fa-v3': false } }

const enterPassword = async (app: Page, password = 'Password123') => {
  await field(app, 'password-field').fill(password)
  await press(app, 'Confirm')
}
/**
 * Looked up inside the dialog, because the screen underneath can have a "Log out" of its own.
 */
const confirmLogout = (app: Page) =>
  app.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click()
const writtenDown = (app: Page) => app.getByRole('checkbox', { name: "I've written down" })

test('the mailed link and a text message switch it on, also when the record is not reloaded', async ({
  app,
  appUrl,
  platform,
}) => {
  await signIn(app, 'ben')
  await openLoginSettings(app)
  await press(app, twoFactorRow)
  await expect(app.getByText("We've sent an email to ben@example.com with")).toBeVisible()
  await expect.poll(() => sent(platform, '/oauth/2fa/setup/email/')).toHaveLength(1)

  // From here on the client's record can't be loaded again, so the "On" at the end has to come
  // from what the app learnt during the set-up. The rule comes after signing in, which needs the
  // record.
  await platform.control('rules', { method: 'GET', path: '/client/', status: 500, body: {}, times: 99 })
  await app.goto(`${appUrl}/two-factor-auth-setup/?token=setup-2`)
  await typePasscode(app)
  await expectInSight(text(app, 'Choose a recovery method'))
  // The token has left the address, so a reload can't use it a second time.
  expect(app.url()).toBe(`${appUrl}/`)
  await press(app, /^Text message/)
  // The platform asks for the password in the middle of the phone step. After giving it the client
  // enters the number once more.
  await platform.control('rules', {
    path: '/oauth/2fa/setup/phone_confirmation/',
    status: 400,
    body: { error: 'need_password_confirmation' },
  })
  await enterPhone(app, '7700900102')
  await enterPassword(app)
  await enterPhone(app, '7700900102')
  await enterCode(app)
  await expectInSight(text(app, activated))
  await press(app, 'Continue')
  await expect(button(app, twoFactorRow)).toHaveText(/On$/)

  await app.reload()
  await typePasscode(app)
  await expectInSight(app.getByTestId('dashboard'))
  // Still one after the reload: neither the token nor the e-mail was sent again.
  expect(await sent(platform, '/oauth/2fa/setup/')).toHaveLength(1)
  expect(await sent(platform, '/oauth/2fa/setup/email/')).toHaveLength(1)
})

test('only an e-mail that has left is called resent, and a link left half way has switched it on', async ({
  app,
  platform,
}) => {
  const path = '/oauth/2fa/setup/email/'
  await signIn(app, 'ben')
  await openLoginSettings(app)
  // Two rules for one path are used up in turn: the first press gets the 500, the resend after it
  // the 429.
  await platform.control('rules', { path, status: 500, body: {} })
  await platform.control('rules', { path, status: 429, body: { error: 'too_many_requests' } })
  await press(app, twoFactorRow)
  await expect(text(app, 'Something went wrong')).toBeVisible()
  const resend = app.getByRole('link', { name: 'resend the email' })
  await resend.click()
  await expect(text(app, 'Too many attempts. Blocked for 1 hour')).toBeVisible()
  await expect(text(app, 'We have resent the email')).toBeHidden()
  await expectInSight(text(app, 'The email to ben@example.com may not have been sent.'))
  // The delay keeps the request open while the second click of the pair lands, so a double click
  // may send one e-mail only.
  await platform.control('rules', { path, delay: 500 })
  await resend.dblclick()
  await expect(text(app, 'We have resent the email')).toBeVisible()
  await expect(app.getByText("We've sent an email to ben@example.com with")).toBeVisible()
  // The two that failed and the one that left; the double click added no fourth.
  expect(await sent(platform, path)).toHaveLength(3)

  await openLink(app, 'brimvale://two-factor-auth-setup/?token=setup-2')
  await expect(text(app, 'Choose a recovery method')).toBeVisible()
  // Leaving without a recovery method doesn't undo anything: the link alone has switched it on.
  await press(app, 'Go back')
  await expect(button(app, twoFactorRow)).toHaveText(/On$/)
  await press(app, 'Go back')
  await expect(text(app, 'Ben Example')).toBeVisible()
  await press(app, 'Go back')
  await expectInSight(text(app, 'Your ISA transfer is ready to send'))
  await expect(text(app, 'Protect your account')).toBeHidden()
})

test('a client who had to set it up goes on to a phrase, also when the answer to the link is lost', async ({
  app,
  platform,
}) => {
  await logIn(app, 'erin')
  await choosePasscode(app)
  await expect(text(app, 'Two-factor authentication setup required')).toBeVisible()
  // The platform accepts the token but its answer is lost. The client still has to arrive at the
  // recovery methods.
  await platform.control('rules', { path: '/oauth/2fa/setup/', status: 0, carryOut: true })
  await openLink(app, 'brimvale://two-factor-auth-setup/?token=setup-7')
  await platform.control('rules', { path: '/oauth/2fa/recovery_codes/', status: 500, body: {} })
  await press(app, /Recovery phrase/)
  // The error stands in the place of the phrase, and "Regenerate" is the way to try again.
  await expect(app.getByTestId('recovery-phrase')).toHaveText('Something went wrong')
  await press(app, 'Regenerate')
  await expect(text(app, phrases[0])).toBeVisible()
  await writtenDown(app).click()
  await press(app, 'Finish')
  await expectInSight(text(app, activated))
  const paths = (await platform.requests({ method: 'POST' })).map(({ path }) => path)
  // The phrase is confirmed once, and under the set-up's own path.
  expect(paths.filter((path) => path.endsWith('/confirm/'))).toEqual([
    expect.stringContaining('/oauth/2fa/setup/recovery_codes/'),
  ])
})

test('a required set-up that is left half done shuts nobody out, and lets nobody else in', async ({
  page,
  appUrl,
  platform,
}) => {
  // 121 seconds is one more than two minutes, long enough for the app to lock.
  const stayAway = async () => {
    await leave(page)
    await page.clock.fastForward(121_000)
    await comeBack(page)
  }
  const followLink = () => openLink(page, 'brimvale://two-factor-auth-setup/?token=setup-7')
  await page.clock.install()
  await page.goto(appUrl)
  await logIn(page, 'erin')
  await expect(text(page, 'Create passcode to access the app')).toBeVisible()
  // No passcode exists yet, so after the absence there is nothing to unlock with, and the client
  // starts again at the welcome screen.
  await followLink()
  await stayAway()
  await expect(page.getByTestId('welcome-login-button')).toBeVisible()

  await logIn(page, 'erin')
  await choosePasscode(page)
  await expect(text(page, 'Two-factor authentication setup required')).toBeVisible()
  await stayAway()
  // The link arrives while the app is locked. It has to wait: no set-up request may go out before
  // the passcode is typed.
  await followLink()
  await expect(text(page, 'Hello, investor!')).toBeVisible()
  expect(await sent(platform, '/oauth/2fa/setup/')).toEqual([])
  await typePasscode(page)
  await expectInSight(text(page, 'Choose a recovery method'))
  // Locked again half way. After the passcode the client is back at the same step and not shut
  // out.
  await stayAway()
  await expect(text(page, 'Hello, Erin!')).toBeVisible()
  await typePasscode(page)
  await expectInSight(text(page, 'Choose a recovery method'))
})

// This phone's PUSH alone is no way back in, so the logout stops at the recovery methods. With SMS
// beside it the logout goes through to the login.
for (const [second_auth_factors, shown] of [
  [['PUSH'], 'Choose a recovery method'],
  [['PUSH', 'SMS'], 'Customer login'],
] as const)
  test(`with ${second_auth_factors.join(' and ')} set up elsewhere a logout leads to "${shown}"`, async ({
    app,
    platform,
  }) => {
    await signIn(app, 'ben')
    await press(app, 'Profile')
    const state = { client: { tfa: 'ENABLED' }, second_auth_factors }
    // Changed behind the app's back, after it has signed in and opened the profile, so the logout
    // can't rely on what was loaded before.
    await platform.control('clients/ben@example.com', state, 'PATCH')
    await logOut(app)
    await expectInSight(text(app, shown))
  })

test('the mailed link leads to a recovery method also from a journey with nothing below it', async ({
  app,
}) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await press(app, 'Options', 'Edit portfolio')
  await expectInSight(text(app, 'Set portfolio weights'))
  // The link comes in the middle of editing a portfolio, and has to lead out of that journey.
  await openLink(app, 'brimvale://two-factor-auth-setup/?token=setup-1')
  await expectInSight(text(app, 'Choose a recovery method'))
})

test.describe('with this phone as the only second factor', () => {
  // Cancelling the choice of a recovery method leaves it switched on with nothing but this phone,
  // which is where the tests below start.
  test.beforeEach(async ({ app }) => {
    await signIn(app, 'ben')
    await openLink(app, 'brimvale://two-factor-auth-setup/?token=setup-2')
    await expect(text(app, 'Choose a recovery method')).toBeVisible()
    await press(app, 'Cancel')
    await expect(button(app, twoFactorRow)).toHaveText(/On$/)
  })

  test('a logout waits for a recovery method, which lets the client in again', async ({ app }) => {
    await press(app, 'Go back')
    await logOut(app)
    await expectInSight(text(app, 'Choose a recovery method'))
    await press(app, /^Text message/)
    await enterPhone(app, '7700900102')
    await enterCode(app)
    // With a phone added nothing stands in the way any more, so now the usual question appears.
    await expectInSight(text(app, 'Do you want to log out?'))
    await press(app, 'Cancel')
    await tab(app, 'Dashboard').click()
    await press(app, 'Profile')
    await logOut(app)
    await logIn(app, 'ben')
    // The login now wants a second factor. The client asks for a code by text instead of waiting
    // for the notification.
    await press(app, 'Didn’t receive the notification?', 'Send confirmation code')
    await enterCode(app)
    await choosePasscode(app)
  })

  test('a forgotten passcode is replaced by whoever knows the password', async ({ app }) => {
    // After the reload the app is locked, so this logout starts from the passcode screen and has
    // to ask for the password.
    await app.reload()
    await logOut(app)
    await enterPassword(app, 'wrong')
    await expect(text(app, 'Incorrect password')).toBeVisible()
    await enterPassword(app)
    // Closed before there is a new one: the old one still stands.
    await expect(text(app, 'Create passcode to access the app')).toBeVisible()
    // The password was right, but no new passcode was chosen. Starting over must ask for the
    // password again.
    await app.reload()
    await logOut(app)
    await enterPassword(app)
    // A new passcode alone isn't enough to log out: the recovery method is still asked for after
    // it.
    await choosePasscode(app)
    await press(app, /Recovery phrase/)
    await expect(text(app, phrases[0])).toBeVisible()
    await writtenDown(app).click()
    await press(app, 'Finish')
    await expectInSight(text(app, 'Do you want to log out?'))
  })

  test('who insists logs out all the same, also when nothing can be sent', async ({ app, platform }) => {
    await app.reload()
    await expect(text(app, 'Hello, Ben!')).toBeVisible()
    // Every request fails from here on, but only after the greeting shows that the locked screen
    // has loaded.
    await platform.control('rules', { path: '**', status: 0, times: 999 })
    await logOut(app)
    await enterPassword(app)
    await expect(text(app, 'Something went wrong')).toBeVisible()
    // The password can't be checked without the platform. Cancelling leads to the warning, where
    // the button stays disabled until the box is ticked, and a second cancel leads back to the
    // locked screen.
    await press(app, 'Cancel')
    await expect(button(app, 'Log me out')).toBeDisabled()
    await press(app, 'Cancel')
    await expect(text(app, 'Hello, Ben!')).toBeVisible()
    await logOut(app)
    await press(app, 'Cancel')
    await app.getByRole('checkbox', { name: "I confirm I've read this information" }).click()
    await press(app, 'Log me out')
    await confirmLogout(app)
    await expect(app.getByTestId('welcome-login-button')).toBeVisible()
  })
})

test('the phrase that counts is the one on the screen', async ({ app, platform }) => {
  const path = '/oauth/2fa/recovery_codes/'
  await signInAs(app, platform, 'tara')
  await openLoginSettings(app)
  await press(app, 'Generate recovery phrase')
  await expect(text(app, phrases[0])).toBeVisible()
  // Small enough to push the box out of view. "Finish" without the tick then has to scroll to it,
  // or the client wouldn't see what is wanted.
  await app.setViewportSize({ width: 320, height: 568 })
  await expect(writtenDown(app)).not.toBeInViewport()
  await press(app, 'Finish')
  await expectInSight(writtenDown(app))
  await writtenDown(app).click()

  // When no new phrase comes, the old one still counts, so it stays on the screen together with
  // its tick.
  await platform.control('rules', { path, status: 500, body: {} })
  await press(app, 'Regenerate')
  await expect(text(app, 'Something went wrong')).toBeVisible()
  await expect(text(app, phrases[0])).toBeVisible()
  await expect(writtenDown(app)).toBeChecked()

  // The answer is held back until the presses are over.
  const release = await hold(app, `**${path}`)
  await press(app, 'Regenerate')
  // The old phrase goes as soon as a new one is asked for, since it may stop working before the
  // answer arrives.
  await expect(text(app, phrases[0])).toBeHidden()
  // None of these may do anything while no phrase is shown. The checks below cover all three: no
  // confirmation, no further request, nothing copied.
  await press(app, 'Finish', 'Regenerate', 'Copy phrase')
  release()
  await expect(text(app, phrases[1])).toBeVisible()
  // The tick belonged to the old phrase. Nobody has written down this one yet.
  await expect(writtenDown(app)).not.toBeChecked()
  await expect(text(app, 'Recovery phrase copied')).toBeHidden()

  await writtenDown(app).click()
  // Ten minutes, far longer than the test runs: the confirmation stays open until `letGo` ends it.
  await platform.control('rules', { path: `${path}*/confirm/`, delay: 600_000 })
  await press(app, 'Finish')
  await expect(button(app, 'Finish')).toBeDisabled()
  // Fires the click directly, without Playwright's wait for a button that can be pressed.
  await button(app, 'Regenerate').dispatchEvent('click')
  await letGo(platform, { path: `${path}*/confirm/` })
  await expectInSight(button(app, 'Generate recovery phrase'))
  // The first phrase, the failed attempt and the one that was held back; the presses in between
  // added none.
  expect(await sent(platform, path)).toHaveLength(3)
  expect(await sent(platform, `${path}*/confirm/`)).toHaveLength(1)
})

test('the password and a phone switch it on; with the answer lost it is switched off once', async ({
  app,
  platform,
}) => {
  await app.setViewportSize({ width: 320, height: 568 })
  await app.reload()
  // Waits from before signing in, or the record could pass by unseen. It is kept as it was before
  // anything is switched on.
  const record = app.waitForResponse('**/client/')
  await signInAs(app, platform, 'ben', byPassword)
  const before = await (await record).json()
  await openLoginSettings(app)
  await press(app, twoFactorRow, 'Activate 2-factor authentication')
  await enterPassword(app)
  await expect(text(app, 'Confirm your phone number')).toBeVisible()
  // Going back makes the client give the password a second time, which is why two 'enable'
  // requests are expected at the end.
  await press(app, 'Go back')
  await enterPassword(app)
  await enterPhone(app, '7700900102')
  await expect(text(app, 'Enter confirmation code')).toBeVisible()
  await press(app, 'Cancel', 'Confirm phone')
  // The platform keeps answering with the old record, so a reload says "off" although the code has
  // just switched it on. The app mustn't believe it.
  await platform.control('rules', { method: 'GET', path: '/client/', status: 200, body: before, times: 99 })
  const answerCode = await holdBack(app, '**/oauth/2fa/sms/auth/')
  await enterCode(app)
  await expect(field(app, 'code-field')).toBeHidden()
  // Both presses fall while the code is being checked. They must not lose the success that the
  // answer brings.
  await pressBack(app)
  await press(app, 'Cancel')
  await answerCode()
  await expectInSight(text(app, activated))
  await platform.control('rules', undefined, 'DELETE')
  // The way back is shut after success, so "Continue" is still there for the next press.
  await pressBack(app)
  await press(app, 'Continue')
  await expect(button(app, twoFactorRow)).toHaveText(/On$/)

  await press(app, twoFactorRow)
  await expectInSight(button(app, 'Do you want to disable 2-factor authentication?'))
  await press(app, 'Do you want to disable 2-factor authentication?', 'Disable')
  // It is switched off but the answer is lost. The app has to find that out and not send a second
  // 'disable'.
  await platform.control('rules', { path: '/oauth/2fa/setup/', status: 0, carryOut: true })
  await enterPassword(app)
  await expectInSight(text(app, '2-factor authentication disabled'))
  await press(app, 'Continue')
  await expect(button(app, twoFactorRow)).toHaveText(/Off$/)
  expect(await sent(platform, '/oauth/2fa/setup/')).toMatchObject(
    ['enable', 'enable', 'disable'].map((action) => ({ action })),
  )
})

test('a new phone number is confirmed after two minutes in another app', async ({
  page,
  appUrl,
  platform,
}) => {
  await page.clock.install()
  await page.goto(appUrl)
  await signInAs(page, platform, 'tara')
  await openLoginSettings(page)
  await press(page, /^\+447700900456/, 'Change phone number')
  await enterPassword(page, 'wrong')
  await expect(text(page, 'Incorrect password')).toBeVisible()
  // A wrong password is cleared away. After the platform's own failure it stays, so "Confirm"
  // alone is enough further down.
  await expect(field(page, 'password-field')).toHaveValue('')
  // A failing platform is no reason to type it again.
  await platform.control('rules', { path: '/oauth/reauth/', status: 500, body: {} })
  await enterPassword(page)
  await expect(text(page, 'Something went wrong')).toBeVisible()
  await press(page, 'Confirm')
  await enterPhone(page, '7700900999')
  await expect(text(page, 'This phone is already used for other account')).toBeVisible()
  await enterPhone(page, '7700900457')
  // Opening the help and closing it again must leave the code step, with its number, as it was.
  await press(page, 'Didn’t receive a code?', 'Close')
  await expect(page.getByText('to +44 7700 900457')).toBeVisible()

  await leave(page)
  await page.clock.fastForward(121_000)
  await comeBack(page)
  await typePasscode(page)
  // The time for asking again has run out during the absence. The code step itself has survived
  // it.
  await expect(button(page, 'Resend')).toBeEnabled()
  // A load that never ends must not keep the client waiting.
  await page.route('**/contacts/', () => {})
  // The handler never answers, so the contacts stay loading for the rest of the test.
  await enterCode(page)
  await expect(page.getByTestId('code-accepted')).toBeVisible()
  await expectInSight(text(page, '+447700900457'))
  await expectInSight(text(page, 'Confirmed'))
})

test.describe('logging out without a confirmed phone', () => {
  test.beforeEach(async ({ app, platform }) => {
    // Without the flag and without a verified phone there is no second factor to log in with, so
    // the logout first asks for the phone.
    await signInAs(app, platform, 'tara', { ...byPassword, owner: { phone_verified: false } })
    await press(app, 'Profile')
    await logOut(app)
    await expectInSight(text(app, 'Please confirm your phone number'))
    await press(app, 'Confirm phone number')
    await expect(text(app, 'Confirm your identity')).toBeVisible()
  })

  test('needs the box ticked', async ({ app, platform }) => {
    await press(app, 'Cancel')
    await expect(button(app, 'Log me out')).toBeDisabled()
    await app.getByRole('checkbox', { name: "I confirm I've read this information" }).click()
    await press(app, 'Log me out')
    await confirmLogout(app)
    await expect(app.getByTestId('welcome-login-button')).toBeVisible()
    // Polled, because the request may arrive after the welcome screen is already shown.
    await expect.poll(() => sent(platform, '/oauth/revoke-token/')).toHaveLength(1)
  })

  test('leads never back to a code that is used up', async ({ app }) => {
    await enterPassword(app)
    await enterPhone(app, '7700900456')
    await enterCode(app)
    await expectInSight(text(app, 'Do you want to log out?'))
    // The way back from the question leads to the profile, past the code that was just used.
    await pressBack(app)
    await expectInSight(app.getByText('App version'))
  })
})

test('the profile names the client and logs out; the settings offer to remove the account', async ({
  app,
}) => {
  await signIn(app, 'olive')
  await press(app, 'Profile')
  for (const words of ['Olive Example', 'Olive Trading Ltd', 'Client reference: C-1005'])
    await expectInSight(text(app, words))
  await press(app, 'Settings', 'Login Settings', 'Remove my account')
  const form = await openTab(app, () => press(app, 'Send request'))
  // `%40` is the encoded @ of the client's address, which the form receives already filled in.
  expect(form.url()).toContain('tf_anonymous_requester_email=olive%40example.com')
  await press(app, 'Cancel', 'Go back')
  await button(app, 'Important documents').scrollIntoViewIfNeeded()
  await expectInSight(button(app, 'Important documents'))
  await press(app, 'Go back', 'Log out')
  await app.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click()
  await expect(app.getByTestId('welcome-login-button')).toBeVisible()
})

test('a fingerprint that was skipped opens nothing until it is switched on in the settings', async ({
  page,
  appUrl,
}) => {
  // Has to run before the app's own scripts, so that they find a device with a fingerprint reader
  // when they start.
  await page.addInitScript(() => Object.assign(window, { __device: { biometricKinds: ['FINGERPRINT'] } }))
  await page.clock.install()
  await page.goto(appUrl)
  await logIn(page, 'ben')
  // Typed twice: once to choose the passcode and once to repeat it.
  await typePasscode(page)
  await typePasscode(page)
  await page.getByRole('button', { name: /skip/i }).click()
  await expect(page.getByTestId('dashboard')).toBeVisible()
  await putDown(page, 121_000)
  await page.getByTestId('menu').click()
  // Gives a fingerprint prompt five seconds of the page's clock to open the app. The greeting of
  // the locked screen must still be there afterwards.
  await page.clock.runFor(5000)
  await expect(page.getByText('Hello, Ben!')).toBeVisible()
  await typePasscode(page)
  await openLoginSettings(page)
  // `checked: false` makes the lookup itself prove that skipping left the switch off.
  await page.getByRole('switch', { name: 'Fingerprint', checked: false }).click()
  await expect(text(page, 'Fingerprint enabled')).toBeVisible()
  await expect(page.getByRole('switch')).toBeChecked()
})

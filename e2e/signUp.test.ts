/*
 * Follows newcomers from the welcome page to the dashboard, with detours over the question about
 * pushes, the web site for businesses and a forgotten password. The form is filled by the shared
 * sign-up helpers, and the recorded requests then show whether the platform was told what the
 * client chose last. Several tests make an answer fail, get lost or come late, and check that the
 * app neither repeats the request nor acts on an outdated answer.
 */
import type { Page } from '@playwright/test'
import { choosePasscode, logIn, logOut, passTour } from './client'
import { button } from './find'
import { expect, test } from './journey'
import { getBodies } from './requests'
import { expectInSight } from './sight'
import { emailField, fillIn, openSignUp, passwordField } from './signUp'
import { openTab } from './tabs'

/** A phone that has not asked about pushes yet, and whose owner will allow them. */
const openOnNewPhone = async (page: Page, appUrl: string) => {
  // An init script runs before the page's own scripts, so it has to be added before `goto`. It
  // runs again on later loads and puts the status back.
  await page.addInitScript(() =>
    Object.assign(window, { __device: { pushStatus: 'undetermined', pushAnswer: 'granted' } }),
  )
  await page.goto(appUrl)
}

test('an address in use, then a new account whose answer is lost', async ({ app, platform }) => {
  await openSignUp(app)
  await fillIn(app, 'anna')
  await button(app, 'Save and Continue').click()
  await expectInSight(app.getByRole('heading', { name: 'Create an account' }))
  // The toast, and the line under the field.
  await expect(app.getByText('This email is already in use')).toHaveCount(2)
  // The search is narrowed to the field, because the same text is in the toast as well.
  const underField = app.getByTestId('email-field').getByText('This email is already in use')
  await expectInSight(underField)
  await emailField(app).press('Backspace')
  await expect(underField).toBeHidden()

  // `carryOut` has the account created although no answer arrives, so the app must find its way in
  // without one.
  await platform.control('rules', { method: 'POST', path: '/client/', status: 0, carryOut: true })
  await fillIn(app, 'zoe')
  await button(app, 'Save and Continue').click()
  await choosePasscode(app)
  await expectInSight(app.getByText('Want to make the most of Brimvale?'))
  await expect(button(app, 'Continue')).toBeDisabled()
  await button(app, 'Skip').click()
  await passTour(app)
  await expectInSight(app.getByTestId('dashboard'))
  // The length of the list counts too: the lost answer must not lead to a second creation for zoe.
  expect(await platform.requests({ method: 'POST', path: '/client/' })).toMatchObject([
    { body: { email: 'anna@example.com' } },
    { body: { email: 'zoe@example.com', type: 'INDIVIDUAL', agreed_with_promo_notifications: false } },
  ])
  expect(await getBodies(platform, 'PATCH', '/notifications/PROMO/')).toEqual([{ enabled: false }])
})

test('who goes back to choose another password is not let in with the first, and keeps the last', async ({
  app,
  platform,
}) => {
  const creation = { method: 'POST', path: '/client/' }
  // Held until `release` below. The same object serves as the rule and as the filter for recorded
  // requests.
  await platform.control('rules', { ...creation, delay: 600_000 })
  await openSignUp(app)
  await fillIn(app, 'zoe')
  await button(app, 'Save and Continue').click()
  await expect.poll(() => platform.requests(creation)).toHaveLength(1)

  await app.keyboard.press('Escape')
  await button(app, 'Continue').click()
  // The waiting starts before the release and is awaited after it; otherwise the answer could slip
  // by unnoticed.
  const answer = app.waitForResponse('**/client/')
  await platform.control('release', {})
  await (await answer).finished()
  await passwordField(app).fill('Another12345')
  // A click toggles, so this relies on both boxes being empty again after the way back.
  await app.getByRole('checkbox', { name: "I agree to Brimvale's" }).click()
  await app.getByRole('checkbox', { name: 'Receive Brimvale updates' }).click()
  await button(app, 'Save and Continue').click()
  await choosePasscode(app)
  await passTour(app)
  await button(app, 'Profile').click()
  await logOut(app)
  // Only a login with the second password proves that the account has kept it.
  await logIn(app, 'zoe', 'Another12345')
  await choosePasscode(app)
  await expectInSight(app.getByTestId('dashboard'))
  expect(await getBodies(platform, 'PATCH', '/notifications/PROMO/')).toEqual([{ enabled: true }])
})

test('a weak password is not sent; a newcomer agrees to offers and to pushes', async ({
  page,
  appUrl,
  platform,
}) => {
  await openOnNewPhone(page, appUrl)
  await openSignUp(page)
  await fillIn(page, 'zoe')
  // No capital letter. The agreement is already ticked, so the password alone holds the form back.
  await passwordField(page).fill('newcomer123')
  await button(page, 'Save and Continue').click()
  await expectInSight(page.getByText('Password must contain at least 1 capital latin letter'))
  await passwordField(page).fill('Newcomer123')
  await button(page, 'Save and Continue').click()
  await choosePasscode(page)
  // A single creation, so the first password never went out.
  expect(await platform.requests({ method: 'POST', path: '/client/' })).toHaveLength(1)

  await platform.control('rules', { method: 'PATCH', path: '/notifications/PROMO/', status: 500, body: {} })
  await page.getByRole('checkbox', { name: 'Yes, please send me notifications' }).click()
  await button(page, 'Continue').click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  // This button belongs to what follows. Its absence shows that the failure has kept the client at
  // the question, where a second press gets through.
  await expect(page.getByTestId('continue-button')).toHaveCount(0)
  await button(page, 'Continue').click()
  await page.getByTestId('continue-button').click()
  await passTour(page)
  await expectInSight(page.getByTestId('dashboard'))
  expect(await page.evaluate(() => window.__device.pushStatus)).toBe('granted')
})

test('a sign-in on a new phone asks about pushes, and "Skip" leaves the phone unasked', async ({
  page,
  appUrl,
  platform,
}) => {
  // Only the question about a recovery phrase needs these.
  await platform.control('rules', { path: '/oauth/2fa/auth_factors/', status: 500, body: {}, times: 99 })
  await openOnNewPhone(page, appUrl)
  await logIn(page, 'anna')
  await choosePasscode(page)
  await expectInSight(page.getByText('Do you want Brimvale to send you push notifications'))
  await button(page, 'Skip').click()
  await expectInSight(page.getByTestId('dashboard'))
  // Still undetermined, so the phone's own question was not used up and can be asked another time.
  expect(await page.evaluate(() => window.__device.pushStatus)).toBe('undetermined')
})

test('the sheet about the platform leads to the sign-up, and a business to the web site', async ({ app }) => {
  await button(app, 'What is Brimvale?').click()
  // Looked up inside the dialog, since the welcome page has a button of the same name.
  await app.getByRole('dialog').getByRole('button', { name: 'Get started' }).click()
  await expectInSight(app.getByText('Need help deciding?'))
  const tab = await openTab(app, () => button(app, 'Continue on web').click())
  expect(tab.url()).toContain('/pre-flight/?type=BUSINESS')
})

test('a forgotten password: the address comes along, and the login form stays as it was', async ({
  app,
  platform,
}) => {
  // A locator is resolved anew at each use: this one means the field of the login form, then that
  // of the reset form, then the login form's again.
  const address = app.getByRole('textbox', { name: 'Your email' })
  await app.getByTestId('welcome-login-button').click()
  await address.fill('anna@')
  await button(app, 'Forgot password?').click()
  await button(app, 'Send reset email').click()
  await expectInSight(app.getByText('Invalid email address format'))
  await expect(address).toHaveValue('anna@')
  await address.fill('anna@example.com')
  await button(app, 'Send reset email').click()
  await expect(app.getByText('Instructions sent to your email')).toBeVisible()
  await expectInSight(app.getByTestId('login-button'))
  // The reset form was given the full address, yet the login form still has the unfinished one.
  await expect(address).toHaveValue('anna@')
  // One request only: the invalid address was stopped in the app.
  expect(await platform.requests({ path: '/client/password/reset/' })).toMatchObject([
    { body: { email: 'anna@example.com' } },
  ])
})

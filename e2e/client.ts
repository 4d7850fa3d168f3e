import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { untilQuiet } from './requests'

/** What a client does in every journey. */

export const passcode = '1357'

export const typePasscode = async (app: Page, code = passcode) => {
  for (const digit of code) await app.getByTestId(`digit-key-${digit}`).click()
}

export const choosePasscode = async (app: Page) => {
  await expect(app.getByText('Create passcode to access the app')).toBeVisible()
  await typePasscode(app)
  await typePasscode(app)
}

/** From the welcome screen, or on the login screen. */
export const logIn = async (app: Page, name: string, password = 'Password123') => {
  const welcome = app.getByTestId('welcome-login-button')
  const email = app.getByLabel('Your email')
  await expect(welcome.or(email).filter({ visible: true })).toBeVisible()
  if (await welcome.isVisible()) await welcome.click()
  await email.fill(`${name}@example.com`)
  await app.getByLabel('Password', { exact: true }).fill(password)
  await app.getByTestId('login-button').click()
}

/** Nina alone has seen no tip yet. The page names its platform. */
const markTipsAsSeen = async (app: Page) => {
  const platform = await app.locator('meta[name="platform"]').getAttribute('content')
  const data = { hints: { dashboard: true, edit_weights: true } }
  await expect(await app.request.patch(`${platform}/__control/clients/nina@example.com`, { data })).toBeOK()
}

/** To the dashboard, with a new passcode. No tour comes in the way, unless it is asked for. */
export const signIn = async (app: Page, name = 'anna', { withTour = false } = {}) => {
  if (name === 'nina' && !withTour) await markTipsAsSeen(app)
  await logIn(app, name)
  await choosePasscode(app)
  await expect(app.getByTestId('dashboard')).toBeVisible()
}

/** From the profile's menu, or the lock. */
export const logOut = async (app: Page) => {
  await app.getByRole('button', { name: 'Log out' }).click()
  await app.getByRole('alertdialog').getByRole('button', { name: 'Log out' }).click()
}

/** The button of each tip, in their order. */
export const tourButtons = (app: Page) =>
  ['add-GIA-portfolio', 'add-GIA-cash', 'open-ISA-declaration', 'open-SIPP-declaration'].map((row) =>
    app.getByTestId(`hint-${row}`).getByRole('button', { name: 'Continue' }),
  )

/** Reads the tips of the tour, which covers the dashboard of whoever has just signed up. */
export const passTour = async (app: Page) => {
  for (const button of tourButtons(app)) await button.click()
}

/**
 * The client puts the phone down for so long, with the app open. Any news would then show the lock that is due, and the
 * press that is to find it would hit nothing.
 */
export const putDown = async (app: Page, time: number) => {
  await untilQuiet(app)
  await app.clock.fastForward(time)
}

/** The client leaves for another app. */
export const leave = (app: Page) => setVisibility(app, 'hidden')

export const comeBack = (app: Page) => setVisibility(app, 'visible')

const setVisibility = (app: Page, state: DocumentVisibilityState) =>
  app.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, state)

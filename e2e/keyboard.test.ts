import type { Locator, Page } from '@playwright/test'
import { passcode, signIn, tourButtons } from './client'
import { button, field, press } from './find'
import { amount, openBank } from './funding'
import { expect, test } from './journey'
import { getPlacedOrders } from './portfolio'
import { emailField, passwordField } from './signUp'
import { openTab } from './tabs'

/** What is wrong with the place that has the focus. Runs in the page. */
const judgeFocus = () => {
  const place = document.activeElement as HTMLElement
  // Beyond the page's last stop lies the browser's own frame.
  if (place === document.body) return ''
  const name = place.ariaLabel ?? place.textContent ?? place.outerHTML
  const dialog = [...document.querySelectorAll('[role=dialog]')].at(-1)
  if (dialog && !dialog.contains(place)) return `beside the sheet: ${name}`
  if (place.closest('[aria-hidden=true]')) return `on a screen below: ${name}`
  const { left, right, top, bottom } = place.getBoundingClientRect()
  if (right <= 0 || left >= innerWidth || bottom <= 0 || top >= innerHeight) return `out of sight: ${name}`
  // A field draws its own frame.
  if (!place.matches('input') && getComputedStyle(place).outlineStyle === 'none') return `no ring: ${name}`
  return ''
}

const tab = async (app: Page, key = 'Tab') => {
  await app.keyboard.press(key)
  await expect.poll(() => app.evaluate(judgeFocus)).toBe('')
}

const tabTo = async (target: Locator) => {
  await expect(target).toBeVisible()
  const isReached = async () => {
    const hasFocus = await target.evaluate((element) => element === document.activeElement)
    if (!hasFocus) await tab(target.page())
    return hasFocus
  }
  await expect
    .poll(isReached, { message: `Tab reaches ${target}`, intervals: [0], timeout: 60_000 })
    .toBe(true)
}

const hit = async (target: Locator, key: 'Enter' | 'Space' = 'Enter') => {
  await tabTo(target)
  await target.press(key)
}

const typeInto = async (target: Locator, text: string) => {
  await tabTo(target)
  await target.pressSequentially(text)
}

const choosePasscode = async (app: Page) => {
  const title = app.getByText('Create passcode to access the app')
  await expect(title).toBeVisible()
  for (const key of ['9', 'Backspace', ...passcode]) await app.keyboard.press(key)
  await expect(title).toBeHidden()
  await app.keyboard.type(passcode)
}

const sheet = (app: Page) => app.getByRole('dialog')

/** A browser can't bring a stop into sight while its sheet still rises. */
const expectSheet = async (app: Page) => {
  await expect(sheet(app)).toBeFocused()
  const grip = app.getByTestId('sheet-grip')
  await expect(grip).toBeInViewport({ ratio: 1 })
  await (await grip.elementHandle())?.waitForElementState('stable')
}

test('a client signs up, pays in and buys by keyboard alone', async ({ app, platform }) => {
  test.setTimeout(10 * 60_000)

  await test.step('a sheet takes the focus, keeps it and gives it back', async () => {
    const opener = button(app, 'What is Brimvale?')
    await hit(opener)
    await expectSheet(app)
    for (const key of ['Tab', 'Shift+Tab']) for (let stops = 0; stops < 8; stops += 1) await tab(app, key)
    await app.keyboard.press('Escape')
    await expect(opener).toBeFocused()
  })

  await test.step('signing up', async () => {
    await hit(button(app, 'Get started'), 'Space')
    await expect(app.getByText('Need help deciding?')).toBeVisible()
    await hit(button(app, 'Get started'))
    await typeInto(emailField(app), 'zoe@example.com')
    await hit(button(app, 'Continue'))
    await typeInto(passwordField(app), 'Newcomer123')
    const policy = await openTab(app, () => hit(app.getByRole('link', { name: 'privacy policy' })))
    await policy.close()
    await hit(app.getByRole('checkbox', { name: "I agree to Brimvale's" }), 'Space')
    await hit(button(app, 'Save and Continue'))
    await choosePasscode(app)
    await hit(button(app, 'Skip'))
    for (const next of tourButtons(app)) {
      // The tip's text takes the focus.
      await expect(next).toBeVisible()
      await expect(app.getByTestId(/^hint-/).locator(':focus')).toBeVisible()
      await hit(next)
    }
    await expect(app.locator(':focus')).toHaveText('Open a Self Invested Personal Pension')
    await hit(button(app, 'Profile'))
    await hit(button(app, 'Log out'))
    await expect(app.getByRole('alertdialog')).toBeFocused()
    await hit(app.getByRole('alertdialog').getByRole('button', { name: 'Log out' }))
  })

  await test.step('paying in', async () => {
    await hit(app.getByTestId('welcome-login-button'))
    await typeInto(app.getByLabel('Your email'), 'anna@example.com')
    // Nobody looks where the focus is before they go on typing: the next field is one step away.
    await tab(app)
    await app.keyboard.type('Password123')
    await app.keyboard.press('Enter')
    await choosePasscode(app)
    await hit(app.getByTestId('portfolio-12'))
    await hit(button(app, 'Options'))
    await expectSheet(app)
    await hit(button(app, 'Add cash'))
    await expect(sheet(app)).toHaveCount(0)
    await hit(app.getByTestId('bank-account-1'))
    await typeInto(amount(app), '100.50')
    const bank = await openBank(app, () => hit(button(app, 'Continue')))
    await Promise.all([bank.waitForEvent('close'), hit(button(bank, 'Approve'))])
    await expect(app.getByRole('status').getByText('£100.50 has been added to your account')).toBeVisible()
    await hit(button(app, 'Continue'))
  })

  await test.step('buying', async () => {
    await hit(button(app, 'Invest'))
    await typeInto(amount(app), '350.50')
    await hit(button(app, 'Review order'))
    await hit(button(app, 'Confirm'), 'Space')
    await expect(button(app, 'Orders placed')).toBeVisible()
    expect(await getPlacedOrders(platform, 12)).toHaveLength(1)
  })
})

test('a sheet whose search takes the focus gives it back to the field that has opened it', async ({
  app,
}) => {
  await signIn(app)
  await press(app, 'Transfer a pension')
  const provider = button(app, /^Existing pension provider/)
  await provider.press('Enter')
  await expect(sheet(app).getByRole('textbox')).toBeFocused()
  await app.keyboard.type('Mer')
  await hit(sheet(app).getByRole('button', { name: 'Meridian Pensions' }))
  await expect(provider).toBeFocused()
})

test('after a choice by mouse Tab leads to the next field, however the sheet was closed', async ({ app }) => {
  await signIn(app)
  await press(app, 'Transfer a pension')
  const provider = button(app, /^Existing pension provider/)
  const close: (() => Promise<unknown>)[] = [
    () => sheet(app).getByRole('button', { name: 'Cancel' }).click(),
    () => app.mouse.click(200, 5),
    () => app.keyboard.press('Escape'),
    () => sheet(app).getByRole('button', { name: 'Meridian Pensions' }).click(),
  ]
  for (const act of close) {
    await provider.click()
    await expect(app.getByTestId('sheet-grip')).toBeInViewport({ ratio: 1 })
    await act()
    await expect(provider).toBeFocused()
    await expect(sheet(app)).toHaveCount(0)
  }
  await app.keyboard.press('Tab')
  await app.keyboard.type('AB 12')
  await expect(field(app, 'Pension reference number')).toHaveValue('AB 12')
})

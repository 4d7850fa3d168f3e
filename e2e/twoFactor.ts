/*
 * Drives the phone and code inputs of the login settings, which are opened first; the phone number
 * goes before the code.
 */
import type { Page } from '@playwright/test'
import { press } from './find'

/** What a client does to set up a second factor. */

export const twoFactorRow = /^2-factor authentication/

export const activated = 'You have activated 2-factor authentication'

/**
 * Hidden copies of an input are left out, as `fill` fails on two matches.
 */
export const field = (app: Page, id: string) =>
  app.locator(`input[data-testid=${id}]`).filter({ visible: true })

export const openLoginSettings = (app: Page) => press(app, 'Profile', 'Settings', 'Login Settings')

export const enterPhone = async (app: Page, number: string) => {
  await field(app, 'phone-field').fill(number)
  await press(app, 'Send confirmation code')
}

export const enterCode = (app: Page) => field(app, 'code-field').fill('123456')

/*
 * Takes a newcomer through the sign-up form, but leaves sending it to the caller. `openSignUp`
 * starts on the welcome page and ends at the email step, where `fillIn` begins.
 */
import type { Page } from '@playwright/test'
import { expect } from '@playwright/test'
import { button } from './find'

/** What a newcomer does to get an account. */

export const emailField = (app: Page) => app.getByRole('textbox', { name: 'Email', exact: true })

export const passwordField = (app: Page) => app.getByLabel('Choose a password')

export const openSignUp = async (app: Page) => {
  await button(app, 'Get started').click()
  await expect(app.getByText('Need help deciding?')).toBeVisible()
  await button(app, 'Get started').click()
}

export const fillIn = async (app: Page, name: string) => {
  await emailField(app).fill(`${name}@example.com`)
  await button(app, 'Continue').click()
  await passwordField(app).fill('Newcomer123')
  // Checked before the box is ticked: without the agreement even a complete form cannot be sent.
  await expect(button(app, 'Save and Continue')).toBeDisabled()
  await app.getByRole('checkbox', { name: "I agree to Brimvale's" }).click()
}

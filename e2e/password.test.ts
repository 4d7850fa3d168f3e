import type { Page } from '@playwright/test'
import { logIn, logOut } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { holdBack } from './requests'
import { openSettings } from './settings'
import { expectInSight } from './sight'

const field = (app: Page, label: string) => app.getByLabel(label, { exact: true })
const changed = (app: Page) => app.getByText('Password successfully changed')

const openForm = (app: Page) => openSettings(app, 'anna', 'Login Settings', 'Change password')

const save = async (app: Page, old: string, next: string, repeated = next) => {
  await field(app, 'Old password').fill(old)
  // Each field is one step from the last, past the eye that shows the password.
  for (const text of [next, repeated]) {
    await app.keyboard.press('Tab')
    await app.keyboard.press('ControlOrMeta+a')
    await app.keyboard.type(text)
  }
  await press(app, 'Save')
}

test('the password is checked, refused and changed, and only the new one signs in', async ({ app }) => {
  await openForm(app)
  await save(app, 'Password123', 'abcdefghi')
  await expect(app.getByText(/^Password (must|can)/)).toHaveText([
    'Password must be at least 10 characters long',
  ])
  await save(app, 'Password123', 'Password123', 'Password124')
  await expectInSight(app.getByText('New password must not be same as the old one'))
  await expectInSight(app.getByText('Passwords did not match'))
  await save(app, 'Wrong', 'Another12345')
  await expectInSight(app.getByText('Your old password was entered incorrectly'))
  await expect(field(app, 'Repeat new password')).toHaveValue('Another12345')
  await save(app, 'Password123', 'Another12345')
  await expectInSight(changed(app))
  await expectInSight(button(app, 'Remove my account'))

  await press(app, 'Go back', 'Go back')
  await logOut(app)
  await logIn(app, 'anna')
  await expectInSight(app.getByText("User with this pair of email and password wasn't found"))
  await logIn(app, 'anna', 'Another12345')
  await expect(app.getByText('Create passcode to access the app')).toBeVisible()
})

test('an answer that comes after the client has left is told where they are', async ({ app }) => {
  await openForm(app)
  const release = await holdBack(app, '**/password/change/')
  await save(app, 'Password123', 'Another12345')
  await expect(button(app, 'Save')).toBeDisabled()
  await press(app, 'Go back', 'Go back', 'Go back')
  await release()
  await expectInSight(changed(app))
  await expectInSight(button(app, 'Personal info'))
})

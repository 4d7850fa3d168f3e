import type { Page } from '@playwright/test'
import { logOut, signIn } from './client'
import { button, press, text } from './find'
import { expect, test } from './journey'
import { holdBack } from './requests'
import { openSettings } from './settings'
import { expectInSight } from './sight'

const clientChanges = { method: 'PATCH', path: '/client/' }
const promoChanges = { method: 'PATCH', path: '/notifications/PROMO/' }
const thirdParty = /^Send notification to third party/

const fillIn = async (app: Page) => {
  await openSettings(app, 'anna', 'Notifications', thirdParty)
  await app.getByLabel('Third party email', { exact: true }).fill(' Books@Example.com ')
}

const add = async (app: Page) => {
  await app.getByRole('checkbox').click()
  await press(app, 'Add third party email')
}

test('a third party is added with consent, and removed', async ({ app, platform }) => {
  await fillIn(app)
  await press(app, 'Add third party email')
  await expect(app.getByRole('checkbox')).toHaveAttribute('aria-invalid', 'true')
  expect(await platform.requests(clientChanges)).toEqual([])
  await add(app)
  await expect(button(app, thirdParty)).toHaveText(/books@example\.comOn$/)

  await press(app, thirdParty)
  await expectInSight(text(app, /^Enabled \d\d \w{3} \d{4}$/))
  await press(app, 'Remove this third party email', 'Remove this email')
  await expect(button(app, thirdParty)).toHaveText(/accountsOff$/)
  expect((await platform.requests(clientChanges)).map(({ body }) => body)).toEqual([
    { third_party_notification_email: 'books@example.com' },
    { third_party_notification_email: null },
  ])
  await press(app, 'Go back')
  await expectInSight(button(app, 'Appearance'))
})

test('an address whose answer was lost counts as added', async ({ app, platform }) => {
  await fillIn(app)
  await platform.control('rules', { ...clientChanges, status: 0, carryOut: true })
  await add(app)
  await expect(app.getByText('Third party email added')).toBeVisible()
  await expect(button(app, thirdParty)).toHaveText(/On$/)
})

test('a late answer leaves the client where she has gone', async ({ app }) => {
  await fillIn(app)
  const release = await holdBack(app, '**/client/')
  await add(app)
  await expect(button(app, 'Add third party email')).toBeDisabled()
  await press(app, 'Cancel', 'Go back', 'Appearance')
  await release()
  await expect(app.getByText('Third party email added')).toBeVisible()
  await expectInSight(app.getByRole('radio', { name: 'Device default' }))
})

test('updates go off after a question, and on at once', async ({ app, platform }) => {
  await openSettings(app, 'anna', 'Notifications')
  const updates = app.getByRole('switch', { name: 'Brimvale updates' })
  await expect(updates).toBeChecked()
  await platform.control('rules', {
    ...promoChanges,
    status: 400,
    body: { errors: [{ code: 'invalid', message: 'Not now' }] },
  })
  await updates.click()
  await press(app, 'Yes')
  await expect(app.getByText('Not now')).toBeVisible()
  await press(app, 'Yes')
  await expect(updates).not.toBeChecked()

  await platform.control('rules', { ...promoChanges, status: 0, carryOut: true })
  await updates.click()
  await expect(updates).toBeChecked()

  await updates.click()
  await press(app, 'Yes')
  await expect(updates).not.toBeChecked()
  const { length } = await platform.requests(promoChanges)
  const answer = await holdBack(app, `**${promoChanges.path}`)
  for (let presses = 0; presses < 3; presses += 1) await updates.click()
  await expect(updates).toHaveAttribute('aria-busy', 'true')
  await answer()
  await expect(updates).toBeChecked()
  expect(await platform.requests(promoChanges)).toHaveLength(length + 1)
})

test('pushes that the phone allows read on, also after a sign-out', async ({ app }) => {
  await app.evaluate(() => Object.assign(window.__device, { pushStatus: 'granted' }))
  await signIn(app)
  await press(app, 'Profile')
  await logOut(app)
  await openSettings(app, 'anna', 'Notifications')
  await expect(app.getByRole('switch', { name: 'Notifications from Brimvale app' })).toBeChecked()
})

test('pushes are switched in the settings of the phone', async ({ app }) => {
  await openSettings(app, 'anna', 'Notifications')
  await app.getByRole('switch', { name: 'Notifications from Brimvale app' }).click()
  await expectInSight(text(app, 'Stay updated with notifications'))
  await press(app, 'Settings')
  await app.waitForFunction(() =>
    window.__log.some(({ kind, name }) => kind === 'link' && name === 'settings'),
  )
})

import type { Page } from '@playwright/test'
import { signIn, typePasscode } from './client'
import { openLink } from './device'
import { button, press } from './find'
import { expect, test } from './journey'
import { setFlags } from './requests'
import { expectInSight } from './sight'

const invite = 'brimvale://dashboard/profile/invite/'
const title = (app: Page) => app.getByRole('heading', { name: 'Refer a friend' }).first()
const getCopied = (app: Page) => app.evaluate(() => navigator.clipboard.readText())

test.use({ permissions: ['clipboard-read', 'clipboard-write'] })

test('the profile copies the reference, and leads to the link for friends', async ({ app }) => {
  await signIn(app)
  await press(app, 'Profile')
  await expectInSight(app.getByText('Anna Example'))
  await press(app, 'Client reference: C-1001')
  await expectInSight(app.getByText('Client reference copied'))
  expect(await getCopied(app)).toBe('C-1001')

  await press(app, 'Earn up to £50')
  await expect(app.getByText('of between £50 & £100 or £50 & £200 respectively')).toBeVisible()
  await expect(app.getByTestId('referral-step')).toHaveText([/^1/, /^2/, /^3/, /^4.*Ts&Cs/, /^5/, /^6/])
  await press(app, 'Copy link')
  await expectInSight(app.getByText('Referral link copied'))
  await expect(app.getByText(await getCopied(app), { exact: true }).last()).toContainText('http')
})

test('the gift, the banner and the link lead there too, also at a cold start', async ({ app, appUrl }) => {
  await signIn(app)
  await press(app, 'Refer a friend')
  await expectInSight(title(app))
  await press(app, 'Go back')
  await expectInSight(button(app, 'Profile'))
  await app.getByText('See how it works').click()
  await expectInSight(title(app))
  await press(app, 'Go back')
  await expect(title(app)).toHaveCount(0)
  await openLink(app, invite)
  await expectInSight(title(app))
  await app.goto(`${appUrl}/dashboard/profile/invite/`)
  await typePasscode(app)
  await expectInSight(title(app))
})

test('without the programme nothing invites, and the link ends on the dashboard', async ({
  app,
  platform,
}) => {
  await setFlags(platform, { 'new-referral-system': false })
  await signIn(app)
  await expectInSight(button(app, 'Profile'))
  await expect(button(app, 'Refer a friend')).toHaveCount(0)
  await press(app, 'Profile')
  await expectInSight(button(app, 'Help'))
  await expect(button(app, /^Earn/)).toHaveCount(0)
  await openLink(app, invite)
  await expectInSight(button(app, 'Profile'))
  await expect(title(app)).toHaveCount(0)
})

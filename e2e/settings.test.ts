import type { Page } from '@playwright/test'
import { leave, signIn, typePasscode } from './client'
import { readDisk } from './device'
import { button, press, text } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { answerUpToLoss, choice } from './questionnaire'
import { holdBack, setFlags } from './requests'
import { openSettings } from './settings'
import { expectInSight } from './sight'

const sections = (app: Page) =>
  text(app, /^(General|Funding|Business settings|Portfolios|Legal information)$/)

test('a new client has the general settings alone, and keeps the look she chooses', async ({ app }) => {
  await openSettings(app, 'nina')
  await expect(sections(app)).toHaveText(['General', 'Legal information'])
  await expectInSight(button(app, 'Login Settings'))
  await press(app, 'Notifications')
  await expect(app.getByRole('switch', { name: 'Brimvale updates' })).not.toBeChecked()
  await expect(app.getByText('Third Party Trade Reporting')).toBeHidden()

  await press(app, 'Go back', 'Appearance')
  await expect(app.getByRole('radio', { name: 'Device default' })).toBeChecked()
  await app.getByRole('radio', { name: 'Dark theme' }).click()
  await expect(text(app, 'Theme')).toHaveCSS('color', /255, 255, 255/)
  // What lies around the app, in a wide window too.
  const frame = app.locator('body')
  await expect(frame).toHaveCSS('background-color', 'rgb(0, 0, 0)')
  await leave(app)
  await expect.poll(() => readDisk(app)).toMatch(/"dark\\?"/)
  await app.reload()
  await expect(frame).toHaveCSS('background-color', 'rgb(0, 0, 0)')
  await typePasscode(app)
  await press(app, 'Profile', 'Settings', 'Appearance')
  await expect(app.getByRole('radio', { name: 'Dark theme' })).toBeChecked()
})

test('a business reads its details, and comes back from writing to support', async ({ app }) => {
  await openSettings(app, 'olive')
  await expect(sections(app)).toHaveText([
    'General',
    'Funding',
    'Business settings',
    'Portfolios',
    'Legal information',
  ])
  await press(app, 'Business Info')
  await expectInSight(text(app, 'Olive Trading Ltd'))
  await press(app, 'Go back', 'Directors & Shareholders')
  for (const role of ['Main applicant', 'Director', 'A person or entity with significant control'])
    await expectInSight(text(app, new RegExp(`^${role}\\sAddress: \\w`)))

  await press(app, 'Email us to change your information')
  await app.getByRole('textbox').last().fill('We have a new director.')
  await press(app, 'Send message')
  await expectInSight(text(app, /^Main applicant/))
})

test('a hidden portfolio is shown again, and quick presses arrive in their order', async ({
  app,
  platform,
}) => {
  const changes = () => platform.requests({ method: 'PATCH', path: '/portfolios/display-settings/' })
  await openSettings(app, 'anna', 'Hidden portfolios')
  const release = await holdBack(app, '**/display-settings/')
  let leftCount = 0
  app.on('request', (request) => {
    if (request.method() === 'PATCH') leftCount += 1
  })
  const toggle = app.getByRole('switch', { name: 'Show Old ideas' })
  await toggle.click({ clickCount: 3 })
  await expect(toggle).toBeChecked()
  await expect.poll(() => leftCount).toBe(1)
  await release()
  await expect
    .poll(async () => (await changes()).map(({ body }) => body))
    .toEqual(
      [false, true, false].map((is_hidden) => ({
        portfolios: { 23: { is_hidden, position: null, regulatory_type_position: 0 } },
      })),
    )

  await press(app, 'Go back')
  await expect(text(app, 'Hidden portfolios')).toBeHidden()
  await press(app, 'Go back', 'Go back')
  const cards = app.getByTestId(/^portfolio-(12|13|14|16|17|23|25)$/)
  await expect(cards).toHaveCount(7)
  await expect(cards.last()).toContainText('Old ideas')
})

test('the answers of a managed portfolio can be given anew, once they are loaded', async ({ app }) => {
  await openSettings(app, 'anna', 'Managed portfolios')
  await expect(app.getByTestId(/^managed-\d+$/)).toHaveCount(4)
  const release = await holdBack(app, '**/client_answers/*')
  await app.getByTestId('managed-16').click()
  await expect(button(app, 'Retake questionnaire')).toBeDisabled()
  await release()
  await expect(text(app, 'How long do you want to invest?')).toBeVisible()
  await press(app, 'Retake questionnaire')
  await expectInSight(button(app, 'Something has changed'))
  await press(app, 'Go back', 'Retake questionnaire')
  await press(app, 'Something has changed', 'Continue')
  await answerUpToLoss(app)
  await choice(app, 'Sell some').click()
  await press(app, 'Continue')
  await expectInSight(text(app, 'Your optimal portfolio has not changed'))
})

test('the help of the risk leads to the answers, which stay as they are while a change is processed', async ({
  app,
  platform,
}) => {
  await signIn(app)
  await openPortfolio(app, 16)
  await app.getByRole('tab', { name: 'Performance', exact: true }).click()
  await press(app, 'About: Suitable Portfolios')
  await app.getByRole('link', { name: 'profile section' }).click()
  await expect(button(app, 'Retake questionnaire')).toBeEnabled()
  await expectInSight(button(app, 'Retake questionnaire'))

  await platform.control(
    'clients/anna@example.com',
    { portfolios: { 16: { preset_modified: new Date().toISOString() } } },
    'PATCH',
  )
  await press(app, 'Go back', 'Go back', 'Profile', 'Settings', 'Managed portfolios')
  await app.getByTestId('refresh').filter({ visible: true }).click()
  await app.getByTestId('managed-16').click()
  await expectInSight(text(app, /^You cannot retake the questionnaire/))
  await expect(button(app, 'Retake questionnaire')).toBeDisabled()
})

test('each portfolio names its fee', async ({ app, platform }) => {
  await setFlags(platform, { 'zero-sipp-fees': false })
  await openSettings(app, 'anna', 'Fees')
  await expect(app.getByTestId('setting-12')).toHaveText(/^Global growth.*Zero$/)
  await expect(app.getByTestId('group-ISA').getByTestId('setting-20')).toHaveText(/0\.25% annual fee$/)
  await expect(app.getByTestId('group-SIPP').getByTestId(/^setting-/)).toHaveText([
    /Zero\+0\.15% SIPP fee$/,
    /0\.25% annual fee\+0\.15% SIPP fee$/,
    /Zero\+0\.15% SIPP fee$/,
  ])
  await expect(app.getByTestId(/^setting-(3|4|21|22|23)$/)).toHaveCount(0)
  await press(app, 'View fee transactions')
  await expect
    .poll(async () => (await platform.requests({ path: '/transactions/' })).at(-1)?.query.types)
    .toBe('fee')
})

test('pensions are free under their flag', async ({ app }) => {
  await openSettings(app, 'anna', 'Fees')
  await expect(app.getByTestId('setting-19')).toHaveText(/0\.25% annual fee$/)
})

import type { Page } from '@playwright/test'
import { signIn } from './client'
import { getEvents } from './device'
import { button, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'
import { openTab } from './tabs'

const panels = (app: Page) => app.getByTestId('notification-panels').filter({ visible: true })
const panel = (app: Page, title: string) => panels(app).getByText(title)

const list = { method: 'GET', path: '/notifications/panels/' }

/** In place of the few that Anna begins with. */
const givePanels = ({ control }: Platform, ...own_panels: string[]) =>
  control('clients/anna@example.com', { own_panels }, 'PATCH')

test('the first portfolios are in sight below what Anna begins with', async ({ app }) => {
  await signIn(app)
  await expect(panels(app)).toHaveText(/waits for money.*Make the most of your ISA$/)
  await expectInSight(app.getByTestId('portfolio-3'))
  await expectInSight(app.getByTestId('portfolio-16'))
})

test('cards stand above pictures, and one that is too new asks for an update', async ({ app, platform }) => {
  await givePanels(platform, 'add-funds', 'yearly-review', 'new-thing', 'stories', 'impact')
  await signIn(app)
  await expect(panels(app)).toHaveText(
    /waits for money.*yearly review.*Something new.*Make the most of your ISA.*Your year in numbers/,
  )
  await panel(app, 'Something new').click()
  await expectInSight(app.getByText('Please update your Brimvale app'))
  const tab = await openTab(app, () => button(app, 'Update now').click())
  expect(tab.url()).toContain('store/apps/details')

  await panel(app, 'Make the most of your ISA').click()
  await expect(app.getByRole('heading', { name: '£20,000 a year, free of tax' })).toBeInViewport()
  expect(await getEvents(app, 'banner_clicked')).toMatchObject([{ code: 'stories' }])
})

test('a panel stays when its close is refused, and goes though the reload fails', async ({
  app,
  platform,
}) => {
  const close = { method: 'POST', path: '/notifications/close-panel/stories/' }
  const cross = button(app, 'Dismiss Make the most of your ISA')
  await signIn(app)
  await platform.control('rules', { ...close, status: 500, body: {} })
  await cross.click()
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(cross).toBeEnabled()

  await platform.control('rules', { ...list, status: 500, body: {} })
  await cross.dblclick()
  await expect(panel(app, 'Make the most of your ISA')).toBeHidden()
  expect(await platform.requests(close)).toHaveLength(2)
  expect(await getEvents(app, 'cancel')).toMatchObject([{ code: 'stories' }, { code: 'stories' }])
  expect(await getEvents(app, 'banner_clicked')).toEqual([])
})

test('a notice without an action is a row from edge to edge', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 14)
  await expect(panels(app)).toHaveText('An order is being carried out')
  await expect(panels(app).getByRole('button')).toHaveCount(0)
  expect(await app.getByTestId('info-panels').boundingBox()).toMatchObject({
    x: 0,
    width: app.viewportSize()?.width,
  })
})

test('managed and ready-made portfolios show their own notices', async ({ app, platform }) => {
  const notice = (portfolio_id: number) => ({
    code: `note-${portfolio_id}`,
    type: 'NOTICE',
    title: { content: `About ${portfolio_id}` },
    body: null,
    action: null,
    disabled: false,
    scope: { type: 'PORTFOLIO', params: { portfolio_id } },
  })
  await platform.control(
    'clients/anna@example.com',
    { panels: { 'note-16': notice(16), 'note-20': notice(20) } },
    'PATCH',
  )
  await signIn(app)
  for (const id of [16, 20]) {
    await openPortfolio(app, id)
    await expect(panels(app)).toHaveText(`About ${id}`)
    await app.goBack()
  }
})

for (const [client, title, target] of [
  ['anna', 'Your portfolio waits for money', 'Manual bank transfer'],
  ['anna', 'Time for your yearly review', 'Please review your personal information'],
  ['ben', 'Protect your account', 'Two-factor'],
  ['nina', 'Finish setting up your account', 'First name'],
] as const) {
  test(`"${title}" leads on`, async ({ app, platform }) => {
    await givePanels(platform, 'add-funds', 'yearly-review')
    await signIn(app, client)
    await panel(app, title).click()
    await expect(panels(app)).toBeHidden()
    await expect(app.getByText(target).filter({ visible: true }).first()).toBeVisible()
  })
}

test('an announced transfer shows its details again', async ({ app }) => {
  await signIn(app)
  await app.getByTestId('portfolio-3').click()
  await panel(app, 'Waiting for your bank transfer').click()
  await expect(app.getByText('87654321')).toBeVisible()
  await expect(button(app, 'I won’t be making this transfer')).toBeVisible()
})

test('a client copies their link for friends', async ({ app }) => {
  await app.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await signIn(app)
  await expect(app.getByText('Share Brimvale and earn up to £')).toBeVisible()
  await button(app, 'Copy link').click()
  await expect(app.getByText('Referral link copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toMatch(/^http.+/)
})

test('the notice of a yearly review goes with the review', async ({ app, platform }) => {
  await givePanels(platform, 'add-funds', 'yearly-review')
  await signIn(app)
  await panel(app, 'Time for your yearly review').click()
  await press(app, 'Change information')
  await app.getByRole('link', { name: 'Update address' }).click()
  await press(app, 'Go back', 'Cancel')
  await press(app, 'Confirm information', 'Answers are still correct')
  await expect(app.getByText('Thank you for completing your Brimvale MOT')).toBeVisible()
  await press(app, 'Continue')
  await expect(app.getByText('One-off payment').filter({ visible: true })).toBeVisible()
  await press(app, 'Go back')
  await expectInSight(panel(app, 'Your portfolio waits for money'))
  await expect(panel(app, 'Time for your yearly review')).toHaveCount(0)
})

import type { Page } from '@playwright/test'
import { signIn } from './client'
import { button, field, press } from './find'
import type { Platform } from './journey'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { holdBack } from './requests'
import { expectInSight } from './sight'

const change = { method: 'PATCH', path: '/portfolio/12/share/' }
const reload = { method: 'GET', path: '/portfolios/12/' }
const outline = { method: 'GET', path: '/portfolio/12/sharing_data/' }
const failing = { status: 500, body: {} }

const screen = (app: Page) => app.getByTestId('sharing-screen')
const toggle = (app: Page) => app.getByRole('switch', { name: 'Link to portfolio outline' })
const heading = (app: Page, name: string) => screen(app).getByRole('heading', { name, exact: true })
const getChanges = async ({ requests }: Platform) => (await requests(change)).map(({ body }) => body)

const openOutline = async (app: Page) => {
  await signIn(app)
  await openPortfolio(app, 12)
  await press(app, 'Options', /^Share portfolio outline ?On$/)
}

test('an outline shows no pounds; a refused name stays in its sheet, and one without an answer is looked up; a link that is off leads to its switch', async ({
  app,
  platform,
}) => {
  const answerOutline = await holdBack(app, `**${outline.path}`)
  await openOutline(app)
  await expect(screen(app)).toContainText('Link to portfolio outline ON')
  await expect(screen(app)).not.toContainText('Equities')
  await answerOutline()
  await expectInSight(app.getByRole('img', { name: /^\d ETFs: Equities / }))
  for (const name of ['ETFs', 'Regions', 'Sectors', 'Holdings']) {
    await app.getByRole('tab', { name, exact: true }).click()
    await expect(app.getByRole('img', { name: new RegExp(`^\\d+ ${name}: `) })).toBeVisible()
    // The outline tells no amounts: this is the referral bonus.
    expect((await screen(app).innerText()).match(/£[\d,.]+/g)).toEqual(['£50'])
  }

  await press(app, 'Edit name and description')
  await field(app, 'Portfolio name').fill('')
  await press(app, 'Save')
  await expect(app.getByText('Name can’t be empty')).toBeVisible()
  await field(app, 'Portfolio name').fill('My world')
  await field(app, 'Description').fill(' Slow and steady ')
  await platform.control('rules', { ...change, status: 400, body: {} })
  await press(app, 'Save')
  await expect(app.getByText('Something went wrong')).toBeVisible()
  await expect(field(app, 'Portfolio name')).toHaveValue('My world')
  await platform.control('rules', { ...change, status: 0, carryOut: true })
  await press(app, 'Save')
  await expect(app.getByRole('dialog')).toBeHidden()
  await expectInSight(heading(app, 'My world'))

  const answerChange = await holdBack(app, `**${change.path}`)
  await toggle(app).dblclick()
  await expect(toggle(app)).toHaveAttribute('aria-busy', 'true')
  await answerChange()
  await expect(screen(app)).toContainText('Link to portfolio outline OFF')
  await expect(button(app, 'Share')).toBeDisabled()
  await heading(app, 'Alternatives 0%').scrollIntoViewIfNeeded()
  await expect(toggle(app)).not.toBeInViewport()
  await button(app, 'Share').click({ force: true })
  await expectInSight(toggle(app))
  const texts = { title: 'My world', description: ' Slow and steady ' }
  expect(await getChanges(platform)).toEqual([texts, texts, { is_enabled: false }])

  await app.keyboard.press('Escape')
  await expect(app.getByTestId('sharing-card')).toContainText('OFF')
})

test('a browser without a share sheet copies the link, and says so', async ({ app }) => {
  await app.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await signIn(app)
  await openPortfolio(app, 12)
  await press(app, 'More info')
  await expectInSight(app.getByText('Share Portfolio Outline & up to £50 Referral Bonus'))
  await expect(app.getByRole('dialog')).toContainText('between £50-£200 bonus.')
  await app.keyboard.press('Escape')
  await app.getByText('You’ll both earn up to £50 if they open an account!').click()
  await press(app, 'Share')
  await expect(app.getByText('Link copied')).toBeVisible()
  expect(await app.evaluate(() => navigator.clipboard.readText())).toMatch(/^http.*\/shared\/[^/]+\/$/)
})

test('nothing can be saved over an outline that has not loaded, and a late one keeps what was saved', async ({
  app,
  platform,
}) => {
  await platform.control('rules', { ...outline, ...failing, times: 99 })
  await openOutline(app)
  await expect(button(app, 'Try again')).toBeVisible()
  await expect(button(app, 'Edit name and description')).toHaveCount(0)
  await expect(button(app, 'Add description')).toHaveCount(0)
  await platform.control('rules', undefined, 'DELETE')
  await screen(app).getByTestId('refresh').click()
  await expect(heading(app, 'Global growth')).toBeVisible()

  // The outline as it is now, but with another ETF's name, by which its arrival shows.
  let release: (() => void) | undefined
  const asked = new Promise<void>((onAsked) =>
    app.route(`**${outline.path}`, async (route) => {
      const response = await route.fetch({ headers: { ...route.request().headers(), 'if-none-match': '' } })
      const json = await response.json()
      json.securities[0].title = 'Late arrival'
      if (!release)
        await new Promise<void>((resolve) => {
          release = resolve
          onAsked()
        })
      await route.fulfill({ response, json })
    }),
  )
  await screen(app).getByTestId('refresh').click()
  await asked
  await press(app, 'Edit name and description')
  await field(app, 'Description').fill('For the long run')
  await press(app, 'Save')
  await expect(app.getByRole('dialog')).toBeHidden()
  release?.()
  await expect(screen(app)).toContainText('Late arrival')
  await expect(screen(app)).toContainText('For the long run')
})

for (const [what, answer] of [
  ['is accepted', {}],
  ['gets no answer', { status: 0, carryOut: true }],
] as const)
  test(`switching on ${what} and the reload fails: the switch follows by itself`, async ({
    app,
    platform,
  }) => {
    await openOutline(app)
    // A press is ignored until the one before it has ended, and each ends with a load.
    const answerReload = await holdBack(app, `**${reload.path}`)
    await toggle(app).click()
    await expect(toggle(app)).toHaveAttribute('aria-busy', 'true')
    await answerReload()
    await expect(toggle(app)).not.toHaveAttribute('aria-busy', 'true')
    await expect(screen(app)).toContainText('Link to portfolio outline OFF')
    await platform.control('rules', { ...reload, ...failing })
    if ('status' in answer) await platform.control('rules', { ...change, ...answer })
    await toggle(app).click()
    await expect(toggle(app)).toBeChecked()
    await expect(button(app, 'Share')).toBeEnabled()
    expect(await getChanges(platform)).toEqual([{ is_enabled: false }, { is_enabled: true }])
  })

import type { Page } from '@playwright/test'
import { signIn } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'

const row = (app: Page) => button(app, /^AutoInvest available cash/)

test('AutoInvest is explained, activated, given a buffer in whole pounds, and switched off once', async ({
  app,
  platform,
}) => {
  const changes = { method: 'PATCH', path: '/portfolios/32/' }
  const toggle = app.getByRole('switch')
  const buffer = button(app, /^Keep a cash buffer/)
  await signIn(app, 'ben')
  await openPortfolio(app, 32)
  await button(app, 'Options').click()
  await row(app).click()
  await expect(buffer).toBeDisabled()
  await toggle.click()
  await expectInSight(app.getByText('AutoInvest explained'))
  await button(app, 'Activate AutoInvest').click()
  await expect(app.getByText('AutoInvest activated')).toBeVisible()
  await expect(toggle).toBeChecked()

  await buffer.click()
  await button(app, 'Save').click()
  await expectInSight(app.getByText('Amount can’t be empty'))
  await app.getByRole('textbox', { name: 'Cash buffer' }).pressSequentially('25.9')
  await platform.control('rules', { ...changes, delay: 600_000 })
  await button(app, 'Save').click()
  await expect.poll(() => platform.requests(changes)).toHaveLength(2)
  await expect(app.getByRole('textbox', { name: 'Cash buffer' })).toBeDisabled()
  await platform.control('release', {})
  await expect(app.getByText('Cash buffer added')).toBeVisible()
  await expect(buffer).toContainText('£25')

  await toggle.evaluate((element: HTMLElement) => [element.click(), element.click()])
  await expect(app.getByText('AutoInvest deactivated')).toBeVisible()
  await expect(toggle).not.toBeChecked()
  expect((await platform.requests(changes)).map(({ body }) => body)).toEqual([
    { is_autoinvest_enabled: true },
    { min_autoinvest_amount: 25 },
    { is_autoinvest_enabled: false },
  ])
  await button(app, 'Close').click()
  await expectInSight(button(app, 'Options'))
})

test('a portfolio whose holdings have changed asks for its weights instead', async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 13)
  // The page says so by itself as it opens.
  const question = app.getByText('Holdings in your portfolio have changed')
  await expectInSight(question)
  await app.keyboard.press('Escape')
  await expect(question).toBeHidden()
  await app.getByText('£90.00 Cash').click()
  await row(app).click()
  await expectInSight(question)
})

test('an activation whose answer is lost shows as what it is', async ({ app, platform }) => {
  await signIn(app, 'ben')
  await openPortfolio(app, 32)
  await press(app, 'Options', /^AutoInvest available cash/)
  await app.getByRole('switch').click()
  await platform.control('rules', { method: 'PATCH', path: '/portfolios/32/', status: 504, carryOut: true })
  await press(app, 'Activate AutoInvest')
  await expect(app.getByText('AutoInvest activated')).toBeVisible()
  await expect(app.getByRole('switch')).toBeChecked()
})

import { signIn } from './client'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'

test('a screen reader finds the balance, the tabs, the logos and a sheet', async ({ app }) => {
  await signIn(app)
  await expect(app.getByRole('img', { name: '£29,365.42' })).toBeVisible()
  const tabs = app.getByRole('tablist')
  await expect(tabs.getByRole('tab', { selected: true })).toHaveAccessibleName('Dashboard')
  await expect(tabs.getByRole('button')).toHaveCount(0)

  await openPortfolio(app, 12)
  await expect(app.getByRole('img', { name: /.+ logo$/ }).first()).toBeVisible()
  await expect(app.locator('img:not([alt])')).toHaveCount(0)
  await expect(tabs.getByRole('button')).toHaveCount(0)

  await app.getByRole('button', { name: 'Options' }).click()
  await expect(app.getByRole('dialog').getByRole('button').first()).toBeInViewport()
  await expect(app.getByRole('slider')).toHaveCount(0)
})

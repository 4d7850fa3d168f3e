import { signIn } from './client'
import { press } from './find'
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

test('what a promo code has brought comes with its sum, and so is said once', async ({ app }) => {
  await signIn(app)
  await press(app, 'Profile', 'Personal info', 'Enter a promo code')
  await app.getByRole('textbox', { name: 'Promo code' }).fill('FIFTY')
  // A browser says each text that comes in a status, however soon another one takes its place.
  const said = await app.evaluateHandle(() => {
    const texts = new Set<string>()
    const listen = () => {
      for (const { textContent } of document.querySelectorAll('[role="status"]'))
        if (textContent.startsWith('Congratulations!')) texts.add(textContent)
    }
    new MutationObserver(listen).observe(document, { childList: true, characterData: true, subtree: true })
    return texts
  })
  await press(app, 'Activate code')
  await expect(app.getByText(/^You'll receive your bonus of £50/)).toBeVisible()
  expect(await said.evaluate((texts) => [...texts])).toEqual([
    "Congratulations!You'll receive your bonus of £50 when opening any account and investing £100 Ts&Cs apply.",
  ])
})

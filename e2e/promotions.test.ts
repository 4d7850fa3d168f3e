import { button, press } from './funding'
import { expect, test } from './journey'
import { expectInSight } from './sight'

test('the pension is introduced in two steps, and each time from the first', async ({ page, appUrl }) => {
  const sheet = page.getByRole('dialog')
  const first = sheet.getByRole('heading', { name: 'Brimvale Personal Pension' })
  const second = sheet.getByRole('heading', { name: 'What you need to remember' })
  await page.goto(`${appUrl}/dev?show=Promotions`)
  await press(page, 'Pension')
  await expectInSight(first)
  await expect(sheet.getByRole('button', { name: 'Go back' })).toHaveCount(0)
  await press(page, 'Continue')
  await expectInSight(second)
  await sheet.getByRole('button', { name: 'Go back' }).click()
  await expectInSight(first)
  await press(page, 'Continue')
  await expectInSight(second)
  await expectInSight(button(page, 'Continue'))
  await press(page, 'Continue')
  await expect(sheet).toHaveCount(0)
  await press(page, 'Pension')
  await expectInSight(first)
})

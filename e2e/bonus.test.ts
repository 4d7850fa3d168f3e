import type { Page } from '@playwright/test'
import { signIn } from './client'
import { openLink } from './device'
import { button, press } from './find'
import { expect, test } from './journey'
import { holdBack } from './requests'
import { expectInSight } from './sight'

const link = 'brimvale://claim-bonus'
const claim = '/bonuses/claim/'
const claimed = (app: Page) => app.getByText("You've already claimed this bonus")
const amount = (app: Page) => app.getByRole('status').getByText('£50', { exact: true })
const cash = (app: Page) => app.getByTestId('portfolio-31')

const openBox = async (app: Page) => {
  await signIn(app, 'ben')
  await openLink(app, link)
}

test('a bonus is claimed once, and stays though the opening check comes late and empty', async ({
  app,
  platform,
}) => {
  await signIn(app, 'ben')
  await platform.control('rules', { path: '/bonuses/', status: 200, body: [] })
  const release = await holdBack(app, '**/bonuses/?*')
  await app.getByText('You have a bonus').click()
  await expectInSight(button(app, 'Open the box!'))
  await app.evaluate(() => {
    for (const name of ['Open the box!', 'Your Welcome Bonus', 'Your Welcome Bonus'])
      document.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click()
  })
  await expect(amount(app)).toBeAttached()
  await release()
  await expectInSight(button(app, 'Continue'))
  await expectInSight(amount(app))
  await expect(button(app, 'Go back')).toHaveCount(0)
  await expect(claimed(app)).toHaveCount(0)
  await press(app, 'Continue')
  await expect(cash(app)).toContainText('£550.00')
  await expect(app.getByText('You have a bonus')).toHaveCount(0)
  expect(await platform.requests({ path: claim })).toHaveLength(1)

  await openLink(app, link)
  await expectInSight(claimed(app))
  await expect(button(app, 'Open the box!')).toHaveCount(0)
})

test('without an answer the box comes back while a bonus is left; else the money is there', async ({
  app,
  platform,
}) => {
  await openBox(app)
  await platform.control('rules', { path: claim, status: 0 })
  await press(app, 'Open the box!')
  await expectInSight(app.getByText('Something went wrong'))
  await platform.control('rules', { path: claim, status: 0, carryOut: true })
  await press(app, 'Open the box!')
  await expectInSight(claimed(app))
  await expect(cash(app)).toContainText('£550.00')
})

test('a refusal that comes after the client has left is told where they are', async ({ app, platform }) => {
  await openBox(app)
  await platform.control('rules', { path: claim, status: 400, body: {} })
  const release = await holdBack(app, '**/bonuses/claim/')
  await press(app, 'Open the box!')
  await expect(button(app, 'Open the box!')).toHaveCount(0)
  await app.keyboard.press('Escape')
  await press(app, 'Profile')
  await release()
  await expectInSight(app.getByText('Something went wrong'))
  await expectInSight(button(app, 'Personal info'))
})

test('with reduced motion the bonus and its button stand there at once', async ({ app }) => {
  await app.emulateMedia({ reducedMotion: 'reduce' })
  await app.reload()
  await openBox(app)
  await press(app, 'Open the box!')
  await amount(app).waitFor({ state: 'attached' })
  for (const target of [amount(app), button(app, 'Continue')]) {
    const { y = -1 } = (await target.boundingBox()) ?? {}
    expect(y).toBeGreaterThan(0)
    expect(y).toBeLessThan(app.viewportSize()?.height ?? 0)
  }
})

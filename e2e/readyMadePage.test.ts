import type { Page } from '@playwright/test'
import { signIn } from './client'
import { button, press } from './find'
import { expect, test } from './journey'
import { openPortfolio } from './portfolio'
import { expectInSight } from './sight'

const page = (app: Page) => app.getByTestId('portfolio-screen')
const choose = (app: Page, name: string) => page(app).getByRole('tab', { name }).click()

test.beforeEach(async ({ app }) => {
  await signIn(app)
  await openPortfolio(app, 20)
})

test('a Morrowfold portfolio shows its figures and its ETFs, and takes funds', async ({ app }) => {
  await expectInSight(page(app).getByRole('img', { name: '£1,020', exact: true }))
  await expectInSight(button(app, /Portfolio TER$/))
  await expect(page(app)).toContainText(/Equities 60%.*Bonds 38%.*Cash 2%£20\.40/)
  const closed = await page(app).innerText()
  await press(app, 'Portfolio details')
  await expect(button(app, 'Portfolio details')).toHaveAttribute('aria-expanded', 'true')
  expect((await page(app).innerText()).length).toBeGreaterThan(closed.length)
  await press(app, 'Add funds')
  await expectInSight(app.getByText('How do you want to fund'))
})

test('its companies have a total until they are searched, and the search outlives another tab', async ({
  app,
}) => {
  await choose(app, 'Holdings')
  await expect(app.getByText(/^\d+ holdings \(£6\d\d\)$/)).toBeVisible()
  await page(app).getByRole('textbox').fill('an')
  await expect(app.getByText(/^\d+ holdings$/)).toBeVisible()
  await page(app).getByRole('textbox').fill('nobody')
  await choose(app, 'Regions')
  await expect(app.getByText('No holdings found.')).toBeHidden()
  await choose(app, 'Holdings')
  await expect(app.getByText('No holdings found.')).toBeVisible()
})

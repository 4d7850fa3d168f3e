import type { Locator } from '@playwright/test'
import { signIn } from './client'
import { button, press } from './find'
import { addCash, amount, decideAtBank, openBank } from './funding'
import { expect, test } from './journey'
import { getPlacedOrders, openPortfolio, reviewPurchase } from './portfolio'
import { field } from './questionnaire'

// A client with larger letters on a common phone. Each page is looked at as in the other journeys.
test.use({ viewport: { width: 360, height: 800 }, isMobile: true, letters: 1.3 })

const countLines = (text: Locator) =>
  text.evaluate((element) => {
    const range = document.createRange()
    range.selectNodeContents(element)
    return new Set([...range.getClientRects()].map(({ top }) => top)).size
  })

test('in larger letters a client pays in and buys, and reads which ETFs', async ({ app, platform }) => {
  const securities = { 1: { title: 'World Equity Socially Responsible' } }
  await platform.control('platform', { securities }, 'PATCH')
  await signIn(app)
  await openPortfolio(app, 12)
  const weight = app.getByTestId('security-1').getByText(/^41\.16%/)
  expect(await countLines(weight)).toBe(1)
  await addCash(app)
  await app.getByTestId('bank-account-1').click()
  await amount(app).fill('100.50')
  const bank = await decideAtBank(await openBank(app, () => press(app, 'Continue')))
  await press(bank, 'Continue')
  await reviewPurchase(bank, '350.50')
  await press(bank, 'Confirm')
  await expect(button(bank, 'Orders placed')).toBeVisible()
  expect(await getPlacedOrders(platform, 12)).toHaveLength(1)
})

test('in larger letters the questionnaire shows the whole sum', async ({ app }) => {
  await signIn(app)
  await press(app, 'Create Portfolio or Transfer', 'Create portfolio', /^ISA/, /^Managed for you/)
  await expect(app.getByRole('heading', { name: 'Choose investment service' })).toBeHidden()
  await press(app, 'Continue')
  const sum = field(app, 'I would like to invest')
  await sum.fill('120000')
  await expect(sum).toHaveValue('120,000')
  expect(await sum.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
})

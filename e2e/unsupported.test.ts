import { signIn } from './client'
import { openLink } from './device'
import { button, tab, text } from './find'
import { expect, test } from './journey'
import { setFlags } from './requests'
import { expectInSight } from './sight'
import { openTransactions, rows } from './transactions'

// A portfolio of a kind that the app doesn't handle has no page. Without their feature, ready-made ones are of such a
// kind. All the same it is the client's: other pages lead to it, and its money must be safe there.

test.beforeEach(({ platform }) => setFlags(platform, { 'portfolio-marketplace': false }))

test('a transfer into an unsupported portfolio has its reference', async ({ app, platform }) => {
  const { portfolios } = await platform.control<{ portfolios: Record<string, { reference: string }> }>(
    'clients/anna@example.com',
  )
  const announced = {
    id: 1,
    goal: 20,
    title: 'Bank transfer',
    description: '',
    credit: '500.00',
    debit: '0.00',
    created: '2026-07-20T10:00:00Z',
    state: 'RUNNING',
    state_title: 'In progress',
    is_deletable: true,
  }
  const body = { items: [announced], total: '500.00' }
  await platform.control('rules', { path: '/transactions/', status: 200, body, times: 9 })
  await signIn(app)
  await openTransactions(app)
  await rows(app).click()
  await expectInSight(button(app, 'OK, I will transfer the funds'))
  await expectInSight(text(app, portfolios[20]?.reference ?? ''))
})

test('what an unsupported portfolio holds can be looked at, not traded', async ({ app }) => {
  await signIn(app)
  await openLink(app, 'brimvale://dashboard/analytics/holdings/')
  await tab(app, 'Holdings').click()
  await app.getByTestId('analytics-screen').getByRole('button', { name: /£.*%/ }).first().click()
  const holding = app.getByTestId('holding-screen')
  await expect(holding).toContainText('Morrowfold')
  await holding
    .getByText(/^Morrowfold/)
    .locator('xpath=../following-sibling::*')
    .first()
    .click()
  await expect(text(app, /^This ETF in Morrowfold/)).toBeVisible()
  await expect(button(app, 'Buy / Sell')).toHaveCount(0)
})

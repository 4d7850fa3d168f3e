/** @jest-environment node */
import { openPlatform } from '../testing/openPlatform'
import type { ContractCall } from '../testing/walk'
import { walkContract } from '../testing/walk'
import { moneyRoutes } from '.'

const statement = () => {
  const form = new FormData()
  form.append('bank_statement', new Blob(['page'], { type: 'application/pdf' }), '3.pdf')
  return form
}

const BANK = { sort_code: '12-34-56', account_number: '12345678' }
const BACK = 'brimvale://true-layer/back?portfolioId=12'
const DEBIT = { goal: 32, amount: '50', day_of_month: '28', enable_autoinvest: true }
const PLAN = {
  portfolio_id: 12,
  amount: '25',
  frequency: 'WEEKLY',
  start_day_week: '5',
  is_confirm: true,
  return_uri: BACK,
}
const ISA = {
  portfolio_id: null,
  isa_provider_id: 5,
  isa_provider_name: null,
  isa_account: 'Q12345',
  transfer_current_year: 'YES',
  transfer_previous_years: 'ALL',
  previous_years_amount: null,
  transfer_details: true,
}
const PENSION = {
  provider: 11,
  plan_number: '1234567',
  amount: '900.50',
  part_type: 'FULL',
  asset_transfer_type: 'ENCASH',
}

const CALLS: ContractCall[] = [
  ['anna', 'GET /portfolios/'],
  ['ben', 'POST /portfolios/', { regulatory_type: 'ISA', manage_type: 'DIY', is_default_preset_used: false }],
  ['anna', 'GET /portfolios/12/'],
  ['anna', 'PATCH /portfolios/12/', {}],
  ['anna', 'DELETE /portfolios/23/'],
  ['anna', 'GET /portfolios/14/securities/'],
  ['anna', 'PUT /portfolios/13/securities/', [{ security_id: 3, target_weight: '100' }]],
  ['anna', 'GET /portfolios/12/events/'],
  ['anna', 'GET /portfolios/12/securities/1/events/'],
  ['anna', 'GET /portfolios/quick-start/'],
  ['ben', 'GET /portfolios/32/quick-start/'],
  ['ben', 'POST /portfolios/32/quick-start/', { amount: '', frequency: 'MONTHLY', day_of_month: 1 }],
  ['anna', 'PATCH /portfolios/12/quick-start/', { status: 'FINISHED' }],
  ['anna', 'GET /portfolios/12/onboarding/'],
  ['anna', 'PATCH /portfolios/display-settings/', { portfolios: { 12: { position: 1, is_hidden: false } } }],
  ['anna', 'GET /history/performance/12/'],
  ['anna', 'GET /history/contributions/12/'],
  ['anna', 'GET /history/income/12/'],
  ['anna', 'GET /history/income/12/security/1/'],
  ['anna', 'GET /client/stats/'],
  ['anna', 'GET /allowances/'],
  ['anna', 'GET /pending_orders/'],
  ['anna', 'POST /pending_orders/', { portfolio_id: 12, type: 'REBALANCE' }],
  ['anna', 'POST /pending_orders/portfolio/14/cancel/'],
  ['anna', 'GET /check/is_holiday/'],
  ['anna', 'GET /topups/bank/'],
  ['anna', 'POST /topups/goal/12/', { credit: 100 }],
  ['anna', 'POST /withdrawals/goal/12/', { debit: 100 }],
  ['anna', 'GET /transactions/?portfolio_id=12&types=income&types=fee'],
  ['anna', 'GET /security-transactions/'],
  ['anna', 'GET /securities/by_transactions/'],
  ['anna', 'POST /transactions/move_cash/', { transfer_from: 3, transfer_to: 12, amount: 1 }],
  ['anna', 'GET /bank-accounts/?isTrueLayer=1'],
  ['nina', 'POST /bank-accounts/', BANK],
  ['anna', 'PATCH /bank-accounts/3/', BANK],
  ['anna', 'POST /bank-accounts/2/nominate/'],
  ['anna', 'POST /bank-accounts/3/files/', statement()],
  ['anna', 'GET /open-banking/bank_account/check/?bank_account_id=1&provider_capability=PAYMENTS'],
  ['anna', 'POST /open-banking/data/', { redirect_uri: BACK }],
  [
    'anna',
    'POST /open-banking/payments/',
    { goal_id: 12, bank_account_id: 1, redirect_uri: BACK, amount: '1' },
  ],
  ['ben', 'POST /direct-debit/subscriptions/', DEBIT],
  ['anna', 'PATCH /direct-debit/subscriptions/1/', { id: 1, goal: 16, amount: '50', day_of_month: 2 }],
  ['anna', 'DELETE /direct-debit/subscriptions/1/'],
  ['anna', 'GET /recurring-payments/'],
  ['anna', 'POST /open-banking/recurring/', PLAN],
  ['anna', 'DELETE /open-banking/recurring/1/'],
  ['anna', 'GET /open-banking/recurring/mandates/1/'],
  ['anna', 'GET /portfolios/15/transfers-from-nominess/'],
  ['ben', 'POST /portfolios/transfer-isa/', ISA],
  ['anna', 'POST /portfolios/close-isa-panel/', { portfolio_id: 15 }],
  ['ben', 'POST /portfolios/sipp-transfer-request/', PENSION],
  ['anna', 'GET /nominees-transfers/requests/?regulatory_type=SIPP'],
  ['anna', 'GET /nominees-transfers/providers/'],
]

// These need a record that the client has just made: see below and bank.test.ts.
const IN_STEPS = [
  '/pending_orders/:id/submit/',
  '/transactions/:id/',
  '/open-banking/data/:id/',
  '/open-banking/payments/:id/',
  '/bank/:kind/:id/',
]

walkContract(
  moneyRoutes.filter(({ path }) => !IN_STEPS.includes(path)),
  CALLS,
)

test('an order is submitted, and an announced transfer taken back, by the id just given', async () => {
  const anna = openPlatform().as('anna')
  const order = await anna.post('/pending_orders/', { portfolio_id: 12, type: 'BUY', amount: '1' })
  const submitted = await anna.post(`/pending_orders/${order.body.id}/submit/`)
  await anna.post('/topups/goal/12/', { credit: 1 })
  const { body } = await anna.get('/transactions/?portfolio_id=12&types=topup')
  const deleted = await anna.delete(`/transactions/${body.items[0].id}/`)
  expect([submitted.status, submitted.body, deleted.status, deleted.body]).toEqual([200, {}, 200, {}])
})

/** @jest-environment node */
import type { Portfolio } from '../../src/api/records/portfolio'
import { openPlatform } from '../testing/openPlatform'

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete'
type Refused = [call: string, body: unknown, status: number, error: unknown]

const errors = (code: string) => ({ errors: [{ code, message: expect.any(String) }] })
const invalid = (field: string) => ({
  errors: [{ code: 'invalid', message: expect.stringContaining(field) }],
})
const withMoney = (code: string) => ({ non_field_errors: [{ code, message: expect.any(String) }] })
const notFound = { error: 'not_found' }

const order = (fields: object) => ({ portfolio_id: 12, type: 'BUY', amount: '10', ...fields })
const move = (transfer_from: number, transfer_to: number, amount: unknown) => ({
  transfer_from,
  transfer_to,
  amount,
})
const BACK = 'http://localhost/back'
const plan = (fields: object) => ({
  portfolio_id: 12,
  amount: '25',
  frequency: 'MONTHLY',
  day_of_month: 1,
  is_confirm: true,
  return_uri: BACK,
  ...fields,
})

const REFUSED: Refused[] = [
  ['get /portfolios/31/', undefined, 404, notFound],
  ['get /portfolios/none/', undefined, 404, notFound],
  ['post /portfolios/', { regulatory_type: 'LISA', manage_type: 'DIY' }, 400, invalid('regulatory_type')],
  ['post /portfolios/', { regulatory_type: 'ISA', manage_type: 'SELF_SELECTED' }, 400, invalid('preset')],
  ['patch /portfolios/12/', { regulatory_type: 'ISA' }, 400, invalid('regulatory_type')],
  ['patch /portfolios/12/', { term: 'long' }, 400, invalid('term')],
  [
    'patch /portfolios/13/',
    { title: 'New', is_autoinvest_enabled: true },
    400,
    { is_autoinvest_enabled: ['Set your target weights first'] },
  ],
  ['delete /portfolios/12/', undefined, 400, errors('not_deletable')],
  ['delete /portfolios/22/', undefined, 400, errors('not_deletable')],
  ['put /portfolios/12/securities/', [{ security_id: 1, target_weight: '99.99' }], 400, invalid('100')],
  ['put /portfolios/12/securities/', { security_id: 1 }, 400, invalid('The body')],
  ['post /portfolios/12/quick-start/', { start_day_week: 6 }, 400, invalid('start_day_week')],
  ['patch /portfolios/display-settings/', { portfolios: { 31: { position: 1 } } }, 404, notFound],

  ['post /pending_orders/', order({ amount: '250.01' }), 400, errors('insufficient_funds')],
  ['post /pending_orders/', order({ cash_from: 4, amount: '120.01' }), 400, errors('insufficient_funds')],
  ['post /pending_orders/', order({ amount: '10.001' }), 400, invalid('amount')],
  ['post /pending_orders/', order({ amount: '-10' }), 400, invalid('amount')],
  ['post /pending_orders/', order({ amount: '1e2' }), 400, invalid('amount')],
  ['post /pending_orders/', order({ type: 'SWAP' }), 400, invalid('type')],
  ['post /pending_orders/', order({ security_id: 9 }), 400, errors('trading_unavailable')],
  ['post /pending_orders/', order({ portfolio_id: 32 }), 404, notFound],
  ['post /pending_orders/', order({ portfolio_id: 22 }), 400, invalid('portfolio_id')],
  ['post /pending_orders/', order({ cash_from: 5 }), 400, errors('sipp_locked')],
  [
    'post /pending_orders/',
    order({ type: 'SELL', security_id: 2, amount: '480.2179' }),
    400,
    errors('insufficient_funds'),
  ],
  [
    'post /pending_orders/',
    { portfolio_id: 15, type: 'REBALANCE' },
    400,
    withMoney('unsettled_trades_exist'),
  ],
  [
    'post /pending_orders/',
    order({ portfolio_id: 15, type: 'SELL' }),
    400,
    withMoney('unsettled_trades_exist'),
  ],
  ['post /pending_orders/1/submit/', undefined, 400, errors('already_placed')],
  ['post /pending_orders/77/submit/', undefined, 404, notFound],
  ['post /pending_orders/portfolio/31/cancel/', undefined, 404, notFound],

  ['post /topups/goal/12/', { credit: 0 }, 400, invalid('credit')],
  ['post /topups/goal/12/', { credit: '10' }, 400, invalid('credit')],
  ['post /withdrawals/goal/12/', { debit: 250.01 }, 400, errors('insufficient_funds')],
  ['post /withdrawals/goal/16/', { debit: 5200.01 }, 400, errors('insufficient_funds')],
  ['post /withdrawals/goal/24/', { debit: 1 }, 400, errors('sipp_locked')],
  ['post /transactions/move_cash/', move(12, 3, 250.01), 400, errors('insufficient_funds')],
  ['post /transactions/move_cash/', move(5, 3, 1), 400, errors('sipp_locked')],
  ['post /transactions/move_cash/', move(3, 3, 1), 400, invalid('transfer_to')],
  ['get /transactions/?cursor=abc', undefined, 400, invalid('cursor')],
  ['get /transactions/?date_from=2026-02-30', undefined, 400, invalid('date_from')],
  ['get /transactions/?types=gift', undefined, 400, invalid('types')],

  ['post /bank-accounts/', { sort_code: '12-34-5', account_number: '12345678' }, 400, invalid('sort_code')],
  ['patch /bank-accounts/1/', { account_number: '1234567' }, 400, invalid('account_number')],
  ['post /bank-accounts/3/nominate/', undefined, 400, errors('not_approved')],
  ['post /bank-accounts/4/nominate/', undefined, 404, notFound],
  ['post /bank-accounts/3/files/', {}, 400, invalid('bank_statement')],
  ['post /open-banking/data/', { redirect_uri: 'back' }, 400, invalid('redirect_uri')],
  ['post /open-banking/recurring/', plan({ day_of_month: 29 }), 400, invalid('day_of_month')],
  ['post /open-banking/recurring/', plan({ frequency: 'WEEKLY' }), 400, invalid('start_day_week')],
  ['post /portfolios/transfer-isa/', {}, 400, invalid('portfolio_id')],
]

test.each(REFUSED)('%s %j is refused and changes nothing', async (...[call, body, status, error]) => {
  const { as } = openPlatform()
  const anna = as('anna')
  const before = structuredClone(anna.account.money)
  const [method, path = ''] = call.split(' ')
  const answer = await anna[method as Method](path, body)
  expect([answer.status, answer.body]).toEqual([status, error])
  expect(anna.account.money).toEqual(before)
})

test('a bank that takes no instant payments is told before and at the payment', async () => {
  const ben = openPlatform().as('ben')
  const query = 'bank_account_id=4&provider_capability=PAYMENTS'
  const payment = { goal_id: 32, bank_account_id: 4, redirect_uri: BACK, amount: '10' }
  const before = structuredClone(ben.account.money)
  for (const answer of [
    await ben.get(`/open-banking/bank_account/check/?${query}`),
    await ben.post('/open-banking/payments/', payment),
  ])
    expect([answer.status, answer.body]).toEqual([
      400,
      { error: 'Selected bank is not available for PAYMENTS' },
    ])
  expect(ben.account.money).toEqual(before)
})

test('a withdrawal under way stops a second one and every order', async () => {
  const anna = openPlatform().as('anna')
  await anna.post('/withdrawals/goal/12/', { debit: 10 })
  const before = structuredClone(anna.account.money)
  const again = await anna.post('/withdrawals/goal/12/', { debit: 10 })
  const bought = await anna.post('/pending_orders/', order({}))
  expect([again.body, bought.body]).toEqual([withMoney('withdrawal_exists'), withMoney('withdrawal_exists')])
  expect(anna.account.money).toEqual(before)
})

test('no more goes into an ISA than the year allows, also to pay for an order', async () => {
  const { as } = openPlatform()
  const anna = as('anna')
  anna.account.money.setAllowances.isa = { remaining_allowance: '99.99' }
  const moved = await anna.post('/transactions/move_cash/', move(3, 15, 100))
  const bought = await anna.post('/pending_orders/', order({ portfolio_id: 15, cash_from: 3, amount: '100' }))
  expect([moved.body, bought.body]).toEqual([errors('allowance_exceeded'), errors('allowance_exceeded')])
  const betweenISAs = await anna.post('/transactions/move_cash/', move(4, 15, 120))
  expect(betweenISAs.status).toBe(200)
})

test('an order that no longer fits is refused when it is submitted', async () => {
  const anna = openPlatform().as('anna')
  const [first, second] = [
    await anna.post('/pending_orders/', order({ amount: '200' })),
    await anna.post('/pending_orders/', order({ amount: '200', security_id: 1 })),
  ]
  expect((await anna.post(`/pending_orders/${first.body.id}/submit/`)).status).toBe(200)
  expect((await anna.post(`/pending_orders/${first.body.id}/submit/`)).body).toEqual(errors('already_placed'))
  // 50.00 are left, and 95% of the 200.00 that are being invested.
  expect((await anna.post(`/pending_orders/${second.body.id}/submit/`)).status).toBe(200)
  const { body }: { body: Portfolio } = await anna.get('/portfolios/12/')
  expect([body.safe_withdrawable_cash, body.pending_orders_cash]).toEqual(['0.00', '250.00'])
  expect((await anna.post('/pending_orders/', order({ amount: '237.51' }))).body).toEqual(
    errors('insufficient_funds'),
  )
})

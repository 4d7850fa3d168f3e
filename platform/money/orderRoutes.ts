import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { PendingOrder } from '../../src/api/records/money'
import type { Call } from '../http'
import { invalid, notFound, readBody, route } from '../http'
import { Amount, ExactAmount } from './input'
import { openPortfolioOf, portfolioOf } from './lookup'
import { cancelOrders, createOrder, placeOrder } from './orders'

const Wish = z.discriminatedUnion('type', [
  z.object({
    type: z.literal('BUY'),
    portfolio_id: Id,
    security_id: Id.nullish(),
    amount: Amount,
    cash_from: Id.nullish(),
  }),
  z.object({
    type: z.literal('SELL'),
    portfolio_id: Id,
    security_id: Id.nullish(),
    amount: ExactAmount,
  }),
  z.object({ type: z.literal('REBALANCE'), portfolio_id: Id }),
])

const create = (call: Call) => {
  const { world, account } = call
  const wish = readBody(call, Wish)
  const portfolio = openPortfolioOf(account, wish.portfolio_id, 'portfolio_id')
  if (portfolio.settings.manage_type === 'CASH') throw invalid('portfolio_id')
  if (wish.type === 'REBALANCE') {
    return createOrder(world, account, {
      type: wish.type,
      portfolio,
      payer: portfolio,
      securityId: null,
      amount: 0,
    })
  }
  return createOrder(world, account, {
    type: wish.type,
    portfolio,
    payer: wish.type === 'BUY' && wish.cash_from ? portfolioOf(account, wish.cash_from) : portfolio,
    securityId: wish.security_id ?? null,
    amount: wish.amount,
  })
}

const submit = ({ world, account, params }: Call) => {
  const order = account.money.orders.find(({ record }) => record.id === Number(params.id))
  if (!order) throw notFound()
  placeOrder(world, account, order)
}

const cancel = ({ account, params }: Call) => {
  const { id } = portfolioOf(account, params.id).settings
  cancelOrders(
    account,
    account.money.orders.filter(({ record }) => record.portfolio_id === id),
  )
}

export const orderRoutes = [
  route('GET', '/pending_orders/', ({ account }) => account.money.orders.map(({ record }) => record), {
    answer: z.array(PendingOrder),
  }),
  route('POST', '/pending_orders/', create, { answer: PendingOrder }),
  route('POST', '/pending_orders/:id/submit/', submit),
  route('POST', '/pending_orders/portfolio/:id/cancel/', cancel),
  // On a working day the field is left out.
  route('GET', '/check/is_holiday/', ({ world }) => (world.catalogue.isHoliday ? { is_holiday: true } : {}), {
    answer: z.object({ is_holiday: z.literal(true).optional() }),
  }),
]

import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { PortfolioSecurity, TradeEvent } from '../../src/api/records/portfolio'
import { londonDay } from '../days'
import { findSecurity } from '../find'
import type { Call } from '../http'
import { bareList, invalid, readBody, refuseWithText, route } from '../http'
import { exact, HUNDRED, money, mulDiv, ONE, sum, units } from './amount'
import { holdingRecords } from './figures'
import { setTargets } from './holdings'
import { Percent } from './input'
import { portfolioOf } from './lookup'
import type { TransactionState } from './state'

const Targets = z.array(z.object({ security_id: Id, target_weight: Percent }))

const changeTargets = (call: Call) => {
  const { world, account, params } = call
  const portfolio = portfolioOf(account, params.id)
  const targets = readBody(call, Targets)
  const ids = targets.map(({ security_id }) => security_id)
  if (new Set(ids).size < ids.length) throw invalid('security_id')
  if (ids.some((id) => !findSecurity(world, id))) throw invalid('security_id')
  if (sum(targets.map(({ target_weight }) => target_weight)) !== HUNDRED) {
    throw refuseWithText('invalid', 'target_weight must add up to 100')
  }

  setTargets(
    portfolio,
    targets.map(({ security_id, target_weight }) => ({ securityId: security_id, target: target_weight })),
  )
  portfolio.settings.weights_setup_needed = false
  return targets.map(({ security_id, target_weight }) => ({
    security_id,
    target_weight: money(target_weight),
  }))
}

const listHoldings = ({ world, account, params }: Call) =>
  bareList(holdingRecords(world, portfolioOf(account, params.id)))

const TRADES = { purchases: 'BUY', sales: 'SELL' } as const

const toEvent = (type: TradeEvent['type'], date: string, transactions: TransactionState[]): TradeEvent => {
  const total = sum(transactions.map(({ record }) => units(record.credit) + units(record.debit)))
  const quantity = sum(transactions.map((each) => each.quantity))
  return {
    date,
    type,
    data: {
      transactions_quantity: transactions.length,
      total_value: money(total),
      price: money(quantity ? mulDiv(total, ONE, quantity) : 0),
      quantity: exact(quantity),
      value: money(total),
    },
  }
}

/** Purchases and sales, one event for each day and type, oldest first. */
const listEvents = ({ account, params }: Call) => {
  const { id } = portfolioOf(account, params.id).settings
  const groups = new Map<string, TransactionState[]>()
  for (const transaction of account.money.transactions) {
    const { type, record, securityId } = transaction
    const isWanted = params.securityId === undefined || securityId === Number(params.securityId)
    if ((type === 'purchases' || type === 'sales') && record.goal === id && isWanted) {
      const key = `${londonDay(record.created)} ${TRADES[type]}`
      groups.set(key, [...(groups.get(key) ?? []), transaction])
    }
  }
  const events = [...groups].sort().map(([key, transactions]) => {
    const [date = '', type] = key.split(' ')
    return toEvent(type as TradeEvent['type'], date, transactions)
  })
  return bareList(events)
}

export const holdingRoutes = [
  route('GET', '/portfolios/:id/securities/', listHoldings, { answer: z.array(PortfolioSecurity) }),
  route('PUT', '/portfolios/:id/securities/', changeTargets, {
    answer: z.array(PortfolioSecurity.pick({ security_id: true, target_weight: true })),
  }),
  route('GET', '/portfolios/:id/events/', listEvents, { answer: z.array(TradeEvent) }),
  route('GET', '/portfolios/:id/securities/:securityId/events/', listEvents, { answer: z.array(TradeEvent) }),
]

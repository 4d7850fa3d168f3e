import { z } from 'zod'
import { Allowances, ClientStats } from '../../src/api/records/client'
import type { Period } from '../../src/api/records/common'
import { ContributionPoint, IncomePoint, PerformancePoint } from '../../src/api/records/portfolio'
import { addDays, londonDay, todayOf } from '../days'
import { findSecurity } from '../find'
import type { Call } from '../http'
import { bareList, route } from '../http'
import { allowancesOf } from './allowances'
import { money, sum, units } from './amount'
import { figuresOf } from './figures'
import { contributionHistoryOf, eachPeriod, performanceOf } from './history'
import { portfolioOf } from './lookup'
import type { TransactionState } from './state'

const creditOf = (transactions: TransactionState[]) =>
  money(sum(transactions.map(({ record }) => units(record.credit))))

const byETF = ({ world }: Call, payments: TransactionState[]) =>
  [...new Set(payments.map(({ securityId }) => securityId))].flatMap((id) => {
    const security = findSecurity(world, id)
    const paidOut = creditOf(payments.filter(({ securityId }) => securityId === id))
    return security ? [{ id: security.id, ticker: security.ticker ?? '', paid_out: paidOut }] : []
  })

/** What the ETFs of a portfolio have paid, or one of them; oldest first. */
const listIncome = (call: Call): IncomePoint[] => {
  const { world, account, params } = call
  const { id } = portfolioOf(account, params.id).settings
  const payments = account.money.transactions.filter(
    ({ type, record, securityId }) =>
      type === 'income' &&
      record.goal === id &&
      (params.securityId === undefined || securityId === Number(params.securityId)),
  )
  const dayOf = ({ record }: TransactionState) => londonDay(record.created)
  const weekAgo = addDays(todayOf(world), -7)
  return [...new Set(payments.map(dayOf))].sort().map((date, place, days) => {
    const paidThen = payments.filter((payment) => dayOf(payment) === date)
    return {
      date,
      paid_out: creditOf(paidThen),
      ...(params.securityId === undefined && { paid_out_by_security: byETF(call, paidThen) }),
      ...(place === days.length - 1 && {
        last_week_paid_out: creditOf(payments.filter((payment) => dayOf(payment) > weekAgo)),
      }),
    }
  })
}

/** Nothing before the first money. */
const clientStats = ({ world, account }: Call): ClientStats => {
  if (account.money.portfolios.every(({ settings }) => !settings.first_topup)) return {}
  const figures = account.money.portfolios.map((portfolio) => figuresOf(world, account, portfolio))
  const returnIn = (period: Period) => ({
    return_money: money(sum(figures.map(({ stats }) => units(stats?.[period]?.return_money ?? '0')))),
  })
  return {
    current_balance: money(sum(figures.map(({ current_balance }) => units(current_balance)))),
    periods: eachPeriod(returnIn),
  }
}

export const historyRoutes = [
  route(
    'GET',
    '/history/performance/:id/',
    ({ world, account, params }) => bareList(performanceOf(portfolioOf(account, params.id), todayOf(world))),
    { answer: z.array(PerformancePoint) },
  ),
  route(
    'GET',
    '/history/contributions/:id/',
    ({ world, account, params }) =>
      bareList(contributionHistoryOf(portfolioOf(account, params.id), todayOf(world))),
    { answer: z.array(ContributionPoint) },
  ),
  route('GET', '/history/income/:id/', (call) => bareList(listIncome(call)), {
    answer: z.array(IncomePoint),
  }),
  route('GET', '/history/income/:id/security/:securityId/', (call) => bareList(listIncome(call)), {
    answer: z.array(IncomePoint),
  }),
  route('GET', '/client/stats/', clientStats, { answer: ClientStats }),
  route('GET', '/allowances/', ({ world, account }) => allowancesOf(world, account), { answer: Allowances }),
]

import { z } from 'zod'
import { Frequency } from '../../src/api/records/common'
import { QuickStart } from '../../src/api/records/portfolio'
import type { Call } from '../http'
import { readBody, route } from '../http'
import { Between, OptionalAmount } from './input'
import { portfolioOf } from './lookup'
import type { PortfolioState } from './state'

const Draft = z
  .object({
    amount: OptionalAmount,
    frequency: Frequency.nullable(),
    start_day_week: Between(1, 5).nullable(),
    day_of_month: Between(1, 31).nullable(),
  })
  .partial()

const Changes = Draft.extend({ status: z.enum(['ACTIVE', 'FINISHED']).optional() })

const NONE = { amount: null, frequency: null, start_day_week: null, day_of_month: null, status: null }

/** Empty when there is none. */
const recordOf = ({ settings, quickStart }: PortfolioState): Partial<QuickStart> =>
  quickStart ? { portfolio_id: settings.id, ...quickStart } : {}

const createQuickStart = (call: Call) => {
  const portfolio = portfolioOf(call.account, call.params.id)
  portfolio.quickStart = { ...NONE, ...readBody(call, Draft), status: 'ACTIVE' }
  return recordOf(portfolio)
}

const changeQuickStart = (call: Call) => {
  const portfolio = portfolioOf(call.account, call.params.id)
  const changes = readBody(call, Changes)
  portfolio.quickStart = { ...(portfolio.quickStart ?? { ...NONE, status: 'ACTIVE' }), ...changes }
  return recordOf(portfolio)
}

export const quickStartRoutes = [
  route(
    'GET',
    '/portfolios/quick-start/',
    ({ account }) => account.money.portfolios.filter(({ quickStart }) => quickStart).map(recordOf),
    { answer: z.array(QuickStart) },
  ),
  route(
    'GET',
    '/portfolios/:id/quick-start/',
    ({ account, params }) => recordOf(portfolioOf(account, params.id)),
    { answer: QuickStart.partial() },
  ),
  route('POST', '/portfolios/:id/quick-start/', createQuickStart, { answer: QuickStart }),
  route('PATCH', '/portfolios/:id/quick-start/', changeQuickStart, { answer: QuickStart }),
]

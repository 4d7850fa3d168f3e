import { z } from 'zod'
import { Id } from '../../src/api/records/common'
import { Breakdown, DraftSliceDetail, SliceDetail } from '../../src/api/records/securities'
import type { Call } from '../http'
import { notFound, readBody, route } from '../http'
import { money, writeWeight } from '../money/amount'
import { portfolioOf } from '../money/lookup'
import type { SliceType } from './equities'
import { describeSlice } from './equities'
import type { Subject } from './lookThrough'
import { breakdownOf, holdersOf, sumOf, writeWeights } from './lookThrough'
import { securityOf } from './range'
import { ofAccount, ofDraft, ofPortfolio, ofPreset, ofSecurity, presetOf } from './subjects'

const SLICES: SliceType[] = ['HOLDING', 'REGION', 'SECTOR']

const portfolioAsked = ({ account, query }: Call) => {
  const id = query.get('portfolio_id')
  return id ? portfolioOf(account, id) : null
}

const subjectAsked = (call: Call): Subject => {
  const { world, account, query } = call
  const portfolio = portfolioAsked(call)
  if (portfolio) return ofPortfolio(world, portfolio)
  if (query.get('security_id')) return ofSecurity(securityOf(world, query.get('security_id')))
  if (query.get('preset_id')) return ofPreset(world, presetOf(world, query.get('preset_id')))
  return ofAccount(world, account)
}

const readDraft = (call: Call) => {
  const draft = readBody(
    call,
    z.array(z.object({ security_id: Id, weight: z.coerce.number().min(0).max(100) })),
  )
  return ofDraft(call.world, draft, portfolioAsked(call))
}

const readSlice = ({ world, params }: Call) => {
  const type = SLICES.find((each) => each === params.type)
  if (!type) throw notFound()
  const id = Number(params.id)
  return { type, id, texts: describeSlice(world, type, id) }
}

/** No fields when there is nothing to break down. */
const getBreakdown = (call: Call) => {
  const breakdown = breakdownOf(call.world, subjectAsked(call))
  return Object.keys(breakdown.equity_types).length ? breakdown : {}
}

const getSlice = (call: Call): SliceDetail => {
  const { type, id, texts } = readSlice(call)
  const subject = subjectAsked(call)
  const holders = holdersOf(call.world, subject, type, id).filter(
    ({ actual, target }) => actual > 0 || target > 0,
  )
  const portfolioIds = [...new Set(holders.map(({ portfolioId }) => portfolioId))]
  return {
    ...texts,
    ...writeWeights(subject, sumOf(holders)),
    total_value: money(subject.total),
    portfolios: Object.fromEntries(
      portfolioIds.map((portfolioId) => [
        portfolioId,
        holders
          .filter((part) => part.portfolioId === portfolioId)
          .map((part) => ({
            id: part.security.id,
            title: part.security.title,
            ...writeWeights(subject, part),
          })),
      ]),
    ),
  }
}

const getDraftSlice = (call: Call): DraftSliceDetail => {
  const { type, id, texts } = readSlice(call)
  const subject = readDraft(call)
  const holders = holdersOf(call.world, subject, type, id)
  const write = ({ target, current }: { target: number; current: number }) => ({
    target_weight: writeWeight(target),
    ...(subject.hasCurrent && { current_target_weight: writeWeight(current) }),
  })
  return {
    ...texts,
    ...write(sumOf(holders)),
    securities: holders
      .filter(({ target, current }) => target > 0 || current > 0)
      .map((part) => ({ id: part.security.id, title: part.security.title, ...write(part) })),
  }
}

export const analyticsRoutes = [
  route('GET', '/analytics/full/', getBreakdown, { answer: Breakdown.partial() }),
  route('GET', '/analytics/by_type/:type/:id/', getSlice, { answer: SliceDetail }),
  route('POST', '/analytics/by_securities/', (call) => breakdownOf(call.world, readDraft(call)), {
    answer: Breakdown,
  }),
  route('POST', '/analytics/by_securities/by_type/:type/:id/', getDraftSlice, {
    answer: DraftSliceDetail,
  }),
]

/*
 * Builds the starting state of one portfolio from its outline. With a `balance`, the preset
 * divides it and the rest is cash; without one, holdings and cash are read as the outline gives
 * them. The payments follow from the month of funding, and the returns come last, when holdings
 * and contributions are in place.
 */
import type { Manage, Wrapper } from '../../src/api/records/common'
import { linesOf } from '../catalogue/presets'
import { addMonths, londonTime, todayOf } from '../days'
import { findPreset } from '../find'
import type { Units } from '../money/amount'
import { downToPence, HUNDRED, mulDiv, sum, units } from '../money/amount'
import { newPortfolio } from '../money/newPortfolio'
import type { HoldingState, PortfolioState } from '../money/state'
import type { World } from '../world'
import { seedPayments } from './payments'
import type { PortfolioOutline } from './portfolios'
import { seedReturns } from './returns'

/**
 * Reads entries of id, target and value: '1:60:500.00, 2:null:20.00' gives two holdings, the
 * second without a target. No text gives no holdings.
 */
const readHoldings = (text = ''): HoldingState[] =>
  text
    .split(', ')
    .filter(Boolean)
    .map((line) => {
      const [id, target = '', value = ''] = line.split(':')
      return {
        securityId: Number(id),
        target: target === 'null' ? null : units(target),
        value: units(value),
        cost: 0,
      }
    })

/** Divides the balance as the preset does, in whole pence. */
const followPreset = (world: World, presetId: number | null, balance: Units): HoldingState[] => {
  const preset = findPreset(world, presetId)
  if (!preset) throw new Error(`There is no preset ${presetId}`)
  return linesOf(preset).map(({ security_id: securityId, amount }) => {
    const target = units(String(amount))
    // Rounding down keeps a part from taking more than its share: half of 10.01 is 5.005 and
    // becomes 5.00.
    return { securityId, target, value: downToPence(mulDiv(balance, target, HUNDRED)), cost: 0 }
  })
}

export const seedPortfolio = (world: World, outline: PortfolioOutline): PortfolioState => {
  const today = todayOf(world)
  const { id, kind, funded, confirmed, settings, balance, paidIn = '0' } = outline
  const [regulatory_type, manage_type] = kind.split(' ') as [Wrapper, Manage]
  // Counted in months back from today: 0 is today, undefined is never.
  const first = funded === undefined ? null : addMonths(today, -funded)
  const confirmedDay = confirmed === undefined ? null : addMonths(today, -confirmed)
  const portfolio = newPortfolio(world, id, {
    regulatory_type,
    manage_type,
    state: 'APPROVED',
    completed: true,
    created: londonTime(first ?? addMonths(today, -1), '09:00'),
    first_topup: first,
    data_confirmed: confirmedDay && londonTime(confirmedDay, '10:00'),
    // A reset must find the outlines as they were.
    ...structuredClone(settings),
  })
  const holdings = balance
    ? followPreset(world, portfolio.settings.preset, units(balance))
    : readHoldings(outline.holdings)
  // With a balance, the settled cash is what this sum leaves of it, including the fractions cut
  // off above.
  const value = sum(holdings.map((holding) => holding.value))
  Object.assign(portfolio, {
    settled: balance ? units(balance) - value : units(outline.cash ?? '0'),
    unsettled: units(outline.unsettled ?? '0'),
    inOrders: units(outline.inOrders ?? '0'),
    hmrcPending: units(outline.hmrcPending ?? '0'),
    contributions: first
      ? seedPayments(today, { wrapper: regulatory_type, first, paidIn: units(paidIn) })
      : [],
    holdings,
  })
  // Funded 0 months ago, like never funded, means that there is no past to fill with returns.
  if (funded) seedReturns(world, portfolio, funded)
  return portfolio
}

import type { Decimal } from '../../src/api/records/common'
import type { Portfolio, PortfolioSecurity } from '../../src/api/records/portfolio'
import type { Security } from '../../src/api/records/securities'
import { linesOf } from '../catalogue/presets'
import { todayOf } from '../days'
import { findPreset, findSecurity } from '../find'
import type { Account, World } from '../world'
import type { Units } from './amount'
import { allToPence, downToPence, exact, money, mulDiv, ONE, sum, toPence, units, weightOf } from './amount'
import { contributedOf, contributionsOf, holdingStatsOf, statsOf } from './history'
import type { PortfolioFigures, PortfolioState } from './state'
import { balanceOf, cashOf, holdingsValueOf } from './state'

/** Managed and ready-made portfolios sell ETFs by themselves when money leaves. */
const sellsItself = ({ settings }: PortfolioState) =>
  settings.manage_type === 'MANAGED' || settings.manage_type === 'SELF_SELECTED'

/** What may leave the portfolio now. */
const withdrawableOf = (portfolio: PortfolioState): Units =>
  portfolio.settled + (sellsItself(portfolio) ? downToPence(holdingsValueOf(portfolio)) : 0)

/** What may be invested now: expected cash may still come out 5% lower. */
const investableOf = ({ settled, inOrders }: PortfolioState): Units =>
  settled + downToPence(mulDiv(inOrders, 95, 100))

/** An average over the ETFs by their value; the preset's target weights stand in before there are any. */
const averageOf = (
  world: World,
  portfolio: PortfolioState,
  of: (security: Security) => Decimal | null | undefined,
) => {
  const preset = findPreset(world, portfolio.settings.preset)
  const lines = holdingsValueOf(portfolio)
    ? portfolio.holdings.map(({ securityId, value }) => ({ securityId, weight: value }))
    : (preset ? linesOf(preset) : []).map(({ security_id, amount }) => ({
        securityId: security_id,
        weight: amount,
      }))
  const total = sum(lines.map(({ weight }) => weight))
  const weighted = lines.map(({ securityId, weight }) => {
    const security = findSecurity(world, securityId)
    return weight * units((security && of(security)) ?? '0')
  })
  return money(total ? Math.round(sum(weighted) / total) : 0)
}

const isLastCashPortfolio = ({ money: { portfolios } }: Account, portfolio: PortfolioState) =>
  portfolio.settings.manage_type === 'CASH' &&
  portfolios.filter(({ settings }) => settings.manage_type === 'CASH').length === 1

const isDeletable = (account: Account, portfolio: PortfolioState) => {
  const { id, state } = portfolio.settings
  const { plans, directDebits, orders } = account.money
  return (
    balanceOf(portfolio) === 0 &&
    state !== 'CLOSED' &&
    !plans.some(({ portfolio_id }) => portfolio_id === id) &&
    !directDebits.some(({ goal }) => goal === id) &&
    // Cancelling an order gives the cash back to the portfolio that paid, which must still be there.
    !orders.some(
      ({ record, cashFrom }) => record.state !== 'NEW' && (record.portfolio_id === id || cashFrom === id),
    ) &&
    !isLastCashPortfolio(account, portfolio)
  )
}

export const figuresOf = (world: World, account: Account, portfolio: PortfolioState): PortfolioFigures => {
  const today = todayOf(world)
  const { settled, unsettled, inOrders, hmrcPending } = portfolio
  const cash = cashOf(portfolio)
  const value = holdingsValueOf(portfolio)
  return {
    current_balance: money(balanceOf(portfolio)),
    capital_balance: money(contributedOf(portfolio)),
    available_balance: money(toPence(settled + unsettled + value)),
    total_cash: money(cash),
    safe_withdrawable_cash: money(settled),
    withdrawable_cash: money(withdrawableOf(portfolio)),
    unsettled_cash: money(unsettled),
    pending_orders_cash: money(inOrders),
    available_to_invest_cash: money(investableOf(portfolio)),
    available_to_move_cash: money(withdrawableOf(portfolio)),
    pending_hmrc_cash: money(hmrcPending),
    available_securities_value: exact(value),
    goal_cash: cash
      ? [{ amount: Number(weightOf(cash, balanceOf(portfolio))), total_value: money(cash) }]
      : [],
    stats: statsOf(portfolio, today),
    contributions: contributionsOf(portfolio, today),
    ter: averageOf(world, portfolio, ({ ter }) => ter),
    estimated_yield: averageOf(world, portfolio, ({ estimated_yield }) => estimated_yield),
    is_deletable: isDeletable(account, portfolio),
    ...portfolio.set,
  }
}

/** A portfolio's record has these only once there is something to say. */
const MAY_BE_MISSING = ['preset_modified', 'first_topup', 'data_confirmed', 'share_url', 'isa'] as const

export const portfolioRecord = (world: World, account: Account, portfolio: PortfolioState): Portfolio => {
  const record = { ...portfolio.settings, ...figuresOf(world, account, portfolio) }
  for (const name of MAY_BE_MISSING) if (record[name] === null) delete record[name]
  return record
}

export const quantityOf = (value: Units, { share_price }: Pick<Security, 'share_price'>): Units =>
  mulDiv(value, ONE, units(share_price))

export const holdingRecords = (world: World, portfolio: PortfolioState): PortfolioSecurity[] => {
  const { holdings } = portfolio
  const all = holdingsValueOf(portfolio)
  const balance = balanceOf(portfolio)
  // In whole pence, like the balance: with the cash they are 100.
  const amounts = allToPence(holdings.map(({ value }) => value))
  return holdings.map((holding, place) => {
    const { securityId, target, value, cost } = holding
    const security = findSecurity(world, securityId)
    const quantity = security ? quantityOf(value, security) : 0
    return {
      security_id: securityId,
      target_weight: target === null ? null : money(target),
      current_weight: weightOf(value, all),
      current_weight_from_capital_balance: weightOf(amounts[place] ?? 0, balance),
      value: exact(value),
      quantity: exact(quantity),
      average_price: quantity ? money(mulDiv(cost, ONE, quantity)) : null,
      available_value: exact(value),
      stats: holdingStatsOf(holding),
    }
  })
}

import type { Preset } from '../../src/api/records/portfolio'
import { linesOf } from '../catalogue/presets'
import { findPreset } from '../find'
import type { Account, World } from '../world'
import type { Units } from './amount'
import { downToPence, HUNDRED, mulDiv, ONE, units } from './amount'
import { dropSold, setTargets } from './holdings'
import { splitPurchase, splitRebalance } from './orderLines'
import { createOrder, placeOrder } from './orders'
import { settleMoney } from './settle'
import type { PortfolioState } from './state'
import { balanceOf, holdingsValueOf } from './state'

const SMALLEST_PURCHASE = ONE

/** What a managed or ready-made portfolio follows. Others are the client's own matter. */
const presetOf = (world: World, { settings }: PortfolioState) =>
  settings.preset_type ? findPreset(world, settings.preset) : undefined

const follow = (portfolio: PortfolioState, preset: Preset) =>
  setTargets(
    portfolio,
    linesOf(preset).map(({ security_id, amount }) => ({
      securityId: security_id,
      target: units(String(amount)),
    })),
  )

const place = (
  world: World,
  account: Account,
  portfolio: PortfolioState,
  order: { type: 'BUY' | 'REBALANCE'; amount: Units },
) => {
  createOrder(world, account, { ...order, portfolio, payer: portfolio, securityId: null })
  placeOrder(world, account, account.money.orders.at(-1)!)
}

/** The client has chosen another risk. */
const changeRisk = (world: World, account: Account, portfolio: PortfolioState) => {
  const preset = presetOf(world, portfolio)
  if (!preset || !portfolio.settings.preset_modified) return
  portfolio.settings.preset_modified = null
  if (!holdingsValueOf(portfolio)) return
  follow(portfolio, preset)
  if (splitRebalance(world, portfolio).some(({ change }) => change !== 0))
    place(world, account, portfolio, { type: 'REBALANCE', amount: 0 })
}

const investCash = (world: World, account: Account, portfolio: PortfolioState) => {
  const preset = presetOf(world, portfolio)
  const { is_autoinvest_enabled, min_autoinvest_amount } = portfolio.settings
  if (!preset && !is_autoinvest_enabled) return
  const kept = preset
    ? mulDiv(balanceOf(portfolio), units(preset.preset_cash), HUNDRED)
    : units(min_autoinvest_amount ?? '0')
  const amount = downToPence(portfolio.settled - kept)
  if (amount < SMALLEST_PURCHASE) return
  if (preset) follow(portfolio, preset)
  if (splitPurchase(world, portfolio, amount).length)
    place(world, account, portfolio, { type: 'BUY', amount })
}

/** All that waits is done, and then what no client has to order: presets are followed, and AutoInvest buys. */
export const carryOut = (world: World, account: Account) => {
  const { portfolios, bankAccounts } = account.money
  settleMoney(world, account)
  for (const trade of [changeRisk, investCash]) {
    for (const portfolio of portfolios)
      if (portfolio.settings.state === 'APPROVED') trade(world, account, portfolio)
    settleMoney(world, account)
  }
  for (const portfolio of portfolios) dropSold(portfolio)
  for (const { record } of bankAccounts) if (record.bank_statement_filled) record.state = 'APPROVED'
}

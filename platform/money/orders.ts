import type { Id } from '../../src/api/records/common'
import type { PendingOrder } from '../../src/api/records/money'
import { findSecurity } from '../find'
import { refuseMoney, refuseWithText } from '../http'
import type { Account, World } from '../world'
import { checkMove } from './allowances'
import type { Units } from './amount'
import { sum, toPence, units } from './amount'
import { moveCash, undoMove } from './cash'
import { figuresOf } from './figures'
import { addHolding, findHolding, sellHoldings } from './holdings'
import { checkNoWithdrawal, findPortfolio, insufficientFunds, portfolioOf } from './lookup'
import type { Change } from './orderLines'
import { splitPurchase, splitRebalance, splitSale, toLines } from './orderLines'
import type { OrderState, PortfolioState } from './state'

interface OrderWish {
  type: 'BUY' | 'SELL' | 'REBALANCE'
  portfolio: PortfolioState
  /** The portfolio that pays for a purchase. */
  payer: PortfolioState
  /** Null: the whole portfolio. */
  securityId: Id | null
  amount: Units
}

const changesOf = (world: World, { type, portfolio, securityId, amount }: OrderWish): Change[] => {
  if (type === 'REBALANCE') return splitRebalance(world, portfolio)
  if (securityId !== null) return [{ securityId, change: type === 'BUY' ? amount : -amount }]
  return (type === 'BUY' ? splitPurchase : splitSale)(world, portfolio, amount)
}

const availableFor = (world: World, account: Account, wish: OrderWish): Units => {
  const { type, portfolio, payer, securityId } = wish
  if (type === 'SELL' && securityId !== null) return findHolding(portfolio, securityId)?.value ?? 0
  const figures = figuresOf(world, account, payer)
  if (type === 'SELL') return units(figures.available_securities_value)
  return units(payer === portfolio ? figures.available_to_invest_cash : figures.safe_withdrawable_cash)
}

const cannotTrade = () => refuseWithText('trading_unavailable', 'This cannot be traded at the moment')

/** What the order would do now; refuses one that the rules don't allow. */
const planOrder = (world: World, account: Account, wish: OrderWish): Change[] => {
  const { type, portfolio, payer, securityId, amount } = wish
  checkNoWithdrawal(account, portfolio)
  const { unsettled_cash } = figuresOf(world, account, portfolio)
  if (type !== 'BUY' && units(unsettled_cash) > 0) {
    throw refuseMoney('unsettled_trades_exist', 'Some of your trades have not settled yet')
  }
  if (securityId !== null) {
    const security = findSecurity(world, securityId)
    if (!security?.is_trading_available) throw cannotTrade()
  }
  if (type !== 'REBALANCE' && amount > availableFor(world, account, wish)) throw insufficientFunds()
  if (payer !== portfolio) checkMove(world, account, { from: payer, to: portfolio, amount })
  const changes = changesOf(world, wish)
  if (!changes.length) throw cannotTrade()
  return changes
}

export const createOrder = (world: World, account: Account, wish: OrderWish): PendingOrder => {
  const changes = planOrder(world, account, wish)
  const record: PendingOrder = {
    id: world.nextId(),
    type: wish.type,
    state: 'NEW',
    portfolio_id: wish.portfolio.settings.id,
    scope: wish.securityId === null ? 'PORTFOLIO' : 'SINGLE',
    securities: toLines(world, wish.portfolio, changes),
  }
  account.money.orders.push({
    record,
    amount: wish.amount,
    cashFrom: wish.payer.settings.id,
    move: null,
    invested: 0,
    sold: [],
    expected: 0,
  })
  return record
}

/** The client's word is final: money moves now. */
export const placeOrder = (world: World, account: Account, order: OrderState) => {
  const { record, amount } = order
  if (record.state !== 'NEW' || record.type === 'AUTOINVEST') {
    throw refuseWithText('already_placed', 'This order has been placed already')
  }
  const portfolio = portfolioOf(account, record.portfolio_id)
  const payer = portfolioOf(account, order.cashFrom)
  const securityId = record.scope === 'SINGLE' ? (record.securities[0]?.id ?? null) : null
  // Prices, cash and other orders may have changed since it was drawn up.
  const changes = planOrder(world, account, { type: record.type, portfolio, payer, securityId, amount })
  record.securities = toLines(world, portfolio, changes)
  record.state = 'SUBMITTED'

  if (record.type === 'BUY') {
    if (payer !== portfolio) order.move = moveCash(world, account, { from: payer, to: portfolio, amount })
    order.invested = Math.min(portfolio.settled, amount)
    portfolio.settled -= order.invested
    portfolio.inOrders += order.invested
  }
  if (record.type === 'SELL') {
    order.sold = sellHoldings(
      portfolio,
      changes.map(({ securityId: id, change }) => ({ securityId: id, value: -change })),
    )
    order.expected = toPence(sum(order.sold.map(({ value }) => value)))
    portfolio.inOrders += order.expected
    portfolio.settings.is_autoinvest_enabled = false
  }
}

const undoOrder = (account: Account, portfolio: PortfolioState, order: OrderState) => {
  portfolio.inOrders -= order.invested + order.expected
  portfolio.settled += order.invested
  for (const line of order.sold) addHolding(portfolio, line)
  if (order.move) undoMove(account, portfolio, order.move)
}

/** The latest first, since it may have counted on the money of the one before. */
export const cancelOrders = (account: Account, orders: OrderState[]) => {
  for (const order of orders.toReversed()) {
    const portfolio = findPortfolio(account, order.record.portfolio_id)
    if (portfolio) undoOrder(account, portfolio, order)
  }
  account.money.orders = account.money.orders.filter((order) => !orders.includes(order))
}

import type { Account, World } from '../world'
import { sum, toPence, units } from './amount'
import { payIn } from './cash'
import { addHolding, sellHoldings } from './holdings'
import { findPortfolio } from './lookup'
import { splitRebalance, toLines } from './orderLines'
import type { OrderState, PortfolioState } from './state'
import { bookSale, bookTrade } from './trades'
import { finish } from './transactions'

/** Amounts of a rebalance are worked out at the moment of trading. */
const sellForRebalance = (world: World, account: Account, portfolio: PortfolioState, order: OrderState) => {
  const changes = splitRebalance(world, portfolio)
  order.record.securities = toLines(world, portfolio, changes)
  const sales = changes.filter(({ change }) => change < 0)
  const sold = sellHoldings(
    portfolio,
    sales.map(({ securityId, change }) => ({ securityId, value: -change })),
  )
  const expected = toPence(sum(sold.map(({ value }) => value)))
  portfolio.inOrders += expected
  bookSale(world, account, portfolio, { sold, expected })
}

const executeOrder = (world: World, account: Account, portfolio: PortfolioState, order: OrderState) => {
  if (order.record.type === 'REBALANCE') sellForRebalance(world, account, portfolio, order)
  if (order.record.type === 'SELL') bookSale(world, account, portfolio, order)
  for (const { id: securityId, trade_type, amount } of order.record.securities) {
    const cash = trade_type === 'BUY' ? Math.min(toPence(units(amount)), portfolio.inOrders) : 0
    if (cash > 0) {
      addHolding(portfolio, { securityId, value: cash })
      portfolio.inOrders -= cash
      bookTrade(world, account, portfolio, 'purchases', { securityId, cash })
    }
  }
}

const executeOrders = (world: World, account: Account) => {
  const placed = account.money.orders.filter(({ record }) => record.state === 'SUBMITTED')
  for (const order of placed) {
    const portfolio = findPortfolio(account, order.record.portfolio_id)
    if (portfolio) executeOrder(world, account, portfolio, order)
  }
  for (const portfolio of account.money.portfolios) {
    portfolio.settled += portfolio.inOrders
    portfolio.inOrders = 0
  }
  account.money.orders = account.money.orders.filter((order) => !placed.includes(order))
}

/** An announced transfer has reached the portfolio's account, a withdrawal the client's. */
const finishTransactions = (world: World, account: Account) => {
  for (const transaction of account.money.transactions) {
    const { type, record } = transaction
    const portfolio = findPortfolio(account, record.goal)
    if (record.state === 'RUNNING') {
      if (type === 'topup' && portfolio) payIn(world, portfolio, units(record.credit))
      finish(transaction)
    }
  }
}

/** Time passes: money arrives, orders are carried out, cash settles, withdrawals are done. */
export const settleMoney = (world: World, account: Account) => {
  for (const portfolio of account.money.portfolios) {
    portfolio.settled += portfolio.unsettled
    portfolio.unsettled = 0
  }
  executeOrders(world, account)
  finishTransactions(world, account)
}

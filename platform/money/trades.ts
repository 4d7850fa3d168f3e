import type { Id } from '../../src/api/records/common'
import { findSecurity } from '../find'
import type { Account, World } from '../world'
import type { Units } from './amount'
import { apportion } from './amount'
import { quantityOf } from './figures'
import type { OrderState, PortfolioState, TransactionState } from './state'
import { book } from './transactions'

interface Trade {
  securityId: Id
  /** In whole pence. */
  cash: Units
  value?: Units
}

export const bookTrade = (
  world: World,
  account: Account,
  portfolio: PortfolioState,
  type: 'purchases' | 'sales',
  { securityId, cash, value = cash }: Trade,
): TransactionState => {
  const security = findSecurity(world, securityId)
  return book(world, account, portfolio, {
    type,
    title: `${type === 'purchases' ? 'Bought' : 'Sold'} ${security?.title ?? 'ETF'}`,
    [type === 'purchases' ? 'debit' : 'credit']: cash,
    securityId,
    quantity: security ? quantityOf(value, security) : 0,
  })
}

/** The cash of a sale, ETF by ETF. One that brings less than a penny isn't worth a line. */
export const bookSale = (
  world: World,
  account: Account,
  portfolio: PortfolioState,
  { sold, expected }: Pick<OrderState, 'sold' | 'expected'>,
): TransactionState[] => {
  const parts = apportion(
    expected,
    sold.map(({ value }) => value),
  )
  return sold.flatMap(({ securityId, value }, place) => {
    const cash = parts[place]
    return cash ? [bookTrade(world, account, portfolio, 'sales', { securityId, cash, value })] : []
  })
}

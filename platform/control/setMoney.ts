/*
 * Puts portfolios, orders and bank accounts into an account as a test describes them. Each setter
 * looks for the id first, then changes the record it finds or adds one under that id. For orders
 * and bank accounts, null takes the record away.
 */
import type { ClientBankAccount, PendingOrder } from '../../src/api/records/money'
import type { Portfolio } from '../../src/api/records/portfolio'
import { refuse } from '../http'
import { newBankAccount } from '../money/banks'
import { findPortfolio } from '../money/lookup'
import { newPortfolio } from '../money/newPortfolio'
import { cancelOrders } from '../money/orders'
import type { PortfolioState } from '../money/state'
import type { Account, World } from '../world'

const addPortfolio = (world: World, account: Account, id: number): PortfolioState => {
  // What a portfolio starts from when its id is unknown; the values sent are applied afterwards
  // and may replace any of this.
  const kind = { regulatory_type: 'GIA', manage_type: 'DIY', state: 'APPROVED', completed: true } as const
  const portfolio = newPortfolio(world, id, kind)
  account.money.portfolios.push(portfolio)
  return portfolio
}

/** Settings are as if the client had made them; figures stay as set, whatever happens to the money. */
export const setPortfolio = (world: World, account: Account, id: number, values: Partial<Portfolio>) => {
  const portfolio = findPortfolio(account, id) ?? addPortfolio(world, account, id)
  for (const [key, value] of Object.entries(values)) {
    // A key that the settings already have is written there; any other goes to set, apart from the
    // settings.
    Object.assign(key in portfolio.settings ? portfolio.settings : portfolio.set, { [key]: value })
  }
}

export const setOrder = (account: Account, id: number, record: PendingOrder | null) => {
  const { money } = account
  const order = money.orders.find((each) => each.record.id === id)
  // Removal goes through cancelOrders instead of dropping the record here. An unknown id hands
  // over an empty list.
  if (!record) cancelOrders(account, order ? [order] : [])
  else if (order) order.record = record
  else {
    const { portfolio_id: cashFrom } = record
    // Only the record comes from the test. The amounts are 0 and there is no move, so the new
    // order has no money behind it.
    money.orders.push({ record, amount: 0, cashFrom, move: null, invested: 0, sold: [], expected: 0 })
  }
}

export const setBankAccount = (
  world: World,
  { money }: Account,
  id: number,
  values: Partial<ClientBankAccount> | null,
) => {
  const linked = money.bankAccounts.find(({ record }) => record.id === id)
  // When the id is unknown, linked is undefined and equals no entry, so the list keeps them all.
  if (!values) money.bankAccounts = money.bankAccounts.filter((each) => each !== linked)
  else if (linked) Object.assign(linked.record, values)
  else {
    const { sort_code, account_number } = values
    // An existing account can be changed with any single field, but a new one is refused unless
    // both numbers are there.
    if (!sort_code || !account_number) throw refuse(`bank_accounts.${id}: a new one needs its numbers`)
    const record = newBankAccount(world, id, { ...values, sort_code, account_number })
    money.bankAccounts.push({ record, isLinked: false })
  }
}

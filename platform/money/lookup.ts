import type { Id } from '../../src/api/records/common'
import { invalid, notFound, refuseMoney, refuseWithText } from '../http'
import type { Account } from '../world'
import type { PortfolioState } from './state'

export const findPortfolio = ({ money }: Pick<Account, 'money'>, id: Id) =>
  money.portfolios.find(({ settings }) => settings.id === id)

/** The client's own portfolio of that id, as a path or a body gives it. */
export const portfolioOf = (account: Account, id: unknown): PortfolioState => {
  const portfolio = findPortfolio(account, Number(id))
  if (!portfolio) throw notFound()
  return portfolio
}

/** The client's own portfolio of that id, if it still takes money. */
export const openPortfolioOf = (account: Account, id: unknown, field: string) => {
  const portfolio = portfolioOf(account, id)
  if (['CLOSING', 'CLOSED'].includes(portfolio.settings.state)) throw invalid(field)
  return portfolio
}

export const insufficientFunds = () =>
  refuseWithText('insufficient_funds', 'There is not enough money for this')

/** Nothing else may move while a withdrawal is under way. */
export const checkNoWithdrawal = ({ money }: Account, { settings }: PortfolioState) => {
  const isUnderWay = money.transactions.some(
    ({ type, record }) => type === 'withdrawals' && record.state === 'RUNNING' && record.goal === settings.id,
  )
  if (isUnderWay) throw refuseMoney('withdrawal_exists', 'A withdrawal is already being processed')
}

export const bankAccountOf = ({ money }: Account, id: unknown) => {
  const linked = money.bankAccounts.find(({ record }) => record.id === Number(id))
  if (!linked) throw notFound()
  return linked.record
}

export const findNominated = ({ money }: Account) =>
  money.bankAccounts.find(({ record }) => record.is_nominated)?.record

import { toNumber } from '@/services'
import type { RootState } from '@/store'
import {
  getDictionaryValue,
  getISAAllowance,
  getPortfolio,
  getVisiblePortfolios,
  isCash,
  isISA,
} from '@/store'

/** In pounds. */
const leastPayment = 1

export const hasEverPaidIn = (state: RootState) =>
  getVisiblePortfolios(state).some(({ first_topup }) => first_topup)

/** A first payment must be larger. For cash the client's first payment ever counts, otherwise the portfolio's first. */
export const getLeastPayment = (state: RootState, portfolioId: number) => {
  const portfolio = getPortfolio(state, portfolioId)
  const isFirst = isCash(portfolio) ? !hasEverPaidIn(state) : !portfolio?.first_topup
  return isFirst ? (getDictionaryValue(state, 'initial_deposit_min') ?? leastPayment) : leastPayment
}

/** Only an ISA has a limit of its own. */
export const getMostPayment = (state: RootState, portfolioId: number) =>
  isISA(getPortfolio(state, portfolioId))
    ? toNumber(getISAAllowance(state)?.remaining_allowance ?? 0)
    : undefined

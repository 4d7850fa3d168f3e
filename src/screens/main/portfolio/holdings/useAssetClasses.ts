/*
 * Groups a portfolio's securities by asset class and totals its cash, so that the views of its
 * holdings work from the same figures.
 */
import type { Portfolio } from '@/api'
import { investedClasses } from '@/components'
import { useAppSelector } from '@/hooks'
import { sum, toNumber } from '@/services'
import type { DescribedPortfolioSecurity } from '@/store'
import { getDescribedPortfolioSecurities } from '@/store'

const toSections = (securities: DescribedPortfolioSecurity[]) =>
  investedClasses
    .map(({ type, name }) => {
      // The sections keep the order of `investedClasses`. A security whose type isn't listed there
      // falls into no section.
      const items = securities.filter((security) => security.type === type)
      // Weights of 10 and 15 make an amount of 25. A class that adds up to 0 is dropped by the
      // filter below.
      const amount = toNumber(sum(items.map((security) => security.current_weight_from_capital_balance)))
      return { type: name, items, amount }
    })
    .filter(({ amount }) => amount > 0)

/** What a managed or ready-made portfolio holds. An `amount` is a share of all of it, in percent. */
export const useAssetClasses = ({ id, goal_cash }: Portfolio) => {
  const securities = useAppSelector((state) => getDescribedPortfolioSecurities(state, id))
  // Without any cash, both totals below run over an empty list.
  const cash = goal_cash ?? []
  return {
    sections: toSections(securities),
    cashAmount: toNumber(sum(cash.map(({ amount }) => amount))),
    cashValue: sum(cash.map(({ total_value }) => total_value)),
  }
}

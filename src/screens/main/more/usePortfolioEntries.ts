import { shallowEqual } from 'react-redux'
import type { Portfolio } from '@/api'
import { useAppSelector } from '@/hooks'
import {
  getClient,
  getPortfolioLabel,
  getPortfolioTitle,
  getPortfolioTypeTile,
  getSortedPortfolioList,
  isCash,
} from '@/store'

/** Portfolios as a choice lists them: in the dashboard's order, with what tells them apart. */
export const usePortfolioEntries = (portfolios: Portfolio[]) => {
  const client = useAppSelector(getClient)
  const sorted = getSortedPortfolioList(portfolios)
  const titles = useAppSelector((state) => sorted.map(({ id }) => getPortfolioTitle(state, id)), shallowEqual)
  return sorted.map((portfolio, index) => {
    const label = isCash(portfolio) ? null : getPortfolioLabel(portfolio, client)
    return {
      id: portfolio.id,
      wrapper: portfolio.regulatory_type,
      title: titles[index] ?? '',
      subtitle: [getPortfolioTypeTile(portfolio, client), label].filter(Boolean).join(', '),
    }
  })
}

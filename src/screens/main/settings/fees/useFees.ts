/*
 * Picks the visible portfolios that can bear a fee and sorts them, so plain cash drops out but a
 * SIPP stays. Refreshing fetches the portfolios again, and the transactions open narrowed to fees.
 */
import { useAppSelector, usePortfolioIO, useRefreshFetch } from '@/hooks'
import { openTransactions } from '@/services'
import { getSortedPortfolioList, getVisiblePortfolios } from '@/store'
import { canHaveFees } from './canHaveFees'

export const useFees = () => {
  const visible = useAppSelector(getVisiblePortfolios)
  const { fetchPortfoliosIO } = usePortfolioIO()
  const refresh = useRefreshFetch(fetchPortfoliosIO, 'fees')
  return {
    portfolios: getSortedPortfolioList(visible.filter(canHaveFees)),
    handleTransactions: () => openTransactions({ transactionType: 'fee' }),
    ...refresh,
  }
}

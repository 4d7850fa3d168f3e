import { useEffect } from 'react'
import {
  TransactionTypes,
  useAppSelector,
  useAppStore,
  usePendingOrderIO,
  usePortfolioIO,
  useRefreshing,
  useTransactionIO,
} from '@/hooks'
import { getPendingOrders, getPortfolios, NetworkActions } from '@/store'
import type { FiltersState } from './filtersState'
import { toTransactionQuery } from './filtersState'
import { usePagedList } from './usePagedList'

export const useTransactions = (filtersState: FiltersState, selectedTab: TransactionTypes) => {
  const { dispatch, getState } = useAppStore()
  const { fetchTransactionSecuritiesIO } = useTransactionIO()
  const { fetchPendingOrdersIO } = usePendingOrderIO()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { loadFirstPage, totalAmount, ...list } = usePagedList(selectedTab, toTransactionQuery(filtersState))
  const orders = useAppSelector(getPendingOrders)
  const hasTransfers = useAppSelector((state) => state.transaction.hasTransfers)

  useEffect(() => {
    fetchTransactionSecuritiesIO()
    // The rows are new at each visit: an order that they show as carried out must not stand above them as placed.
    fetchPendingOrdersIO()
  }, [])

  const { isRefreshing, handleRefresh } = useRefreshing((how) => {
    // What has been bought and sold shows here, so the portfolios' pages must not lag behind.
    const portfolioIds = getPortfolios(getState()).map(({ id }) => id)
    dispatch(NetworkActions.setFiguresOutdated({ portfolioIds }))
    return Promise.all([
      fetchPendingOrdersIO(how),
      fetchPortfoliosIO(how),
      fetchTransactionSecuritiesIO(how),
      loadFirstPage(how),
    ])
  })

  const shownOrders = selectedTab === TransactionTypes.Transactions ? orders : []
  return {
    ...list,
    portfolioPendingOrdersIds: [...new Set(shownOrders.map(({ portfolio_id }) => portfolio_id))],
    // A sum over all types would tell nothing.
    total: filtersState.transaction_type.length > 0 ? totalAmount : undefined,
    // Until the platform says otherwise there may be some.
    hasListData: list.status !== 'answered' || list.rows.length > 0 || orders.length > 0 || hasTransfers,
    hasTransfers,
    isRefreshing,
    handleRefresh,
  }
}

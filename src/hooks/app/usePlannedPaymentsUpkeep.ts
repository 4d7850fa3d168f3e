import type { Portfolio } from '@/api'
import type { RootState } from '@/store'
import {
  getLastRefreshTime,
  getPortfolioQuickStart,
  getPortfolios,
  getUnsavedQuickStart,
  isLumpSumPaid,
} from '@/store'
import { useAppSelector } from '../io/useAppSelector'
import { useAppStore } from '../io/useAppStore'
import { usePlannedPayment } from '../portfolios/usePlannedPayment'
import { usePortfolioMoneyIO } from '../portfolios/usePortfolioMoneyIO'
import { useOnChange } from './useOnChange'

const getNews = (state: RootState, portfolio: Portfolio) => {
  if (isLumpSumPaid(getPortfolioQuickStart(state, portfolio.id), portfolio)) return 'paid'
  return getUnsavedQuickStart(state, portfolio.id) && 'unsaved'
}

const getAllNews = (state: RootState) =>
  getPortfolios(state).flatMap((portfolio) => {
    const news = getNews(state, portfolio)
    return news ? [{ portfolioId: portfolio.id, news }] : []
  })

/**
 * Tells the platform what it doesn't know yet of the payments that the client has planned: one that couldn't be saved,
 * and a lump sum that is paid. What fails is told again with the next refresh. Use it once.
 */
export const usePlannedPaymentsUpkeep = () => {
  const { getState } = useAppStore()
  const { sendPlannedPayment } = usePlannedPayment()
  const { fetchQuickStartsIO, updatePortfolioQuickStartIO } = usePortfolioMoneyIO()
  const refreshTime = useAppSelector(getLastRefreshTime)
  // Sorted: the platform may list the same portfolios in another order.
  const allNews = useAppSelector((state) =>
    getAllNews(state)
      .map(({ portfolioId, news }) => `${portfolioId} ${news}`)
      .sort()
      .join(),
  )

  useOnChange(`${refreshTime} ${allNews}`, async () => {
    if (getAllNews(getState()).length === 0) return
    // The client may have planned something else on another device since.
    const { error } = await fetchQuickStartsIO({ showError: false })
    if (error) return
    for (const { portfolioId, news } of getAllNews(getState())) {
      const { status: _, ...quickstart } = getPortfolioQuickStart(getState(), portfolioId)
      if (news === 'paid')
        updatePortfolioQuickStartIO({ portfolioId, quickstart: { status: 'FINISHED' } }, { showError: false })
      else sendPlannedPayment(portfolioId, quickstart)
    }
  })
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import type { HoldingKind } from '@/api'
import type { Load } from '@/hooks'
import { getAnalyticsKey, useAnalyticsIO, useAppSelector, useLoadEnd, useRefreshFetch } from '@/hooks'
import { navigate } from '@/services'
import { getPortfolioAnalytics, isBreakdownMissing } from '@/store'

interface Subject {
  /** Absent for the whole account. */
  portfolioId?: number
  /** The portfolio that the screen was opened for isn't there: the client is taken to the dashboard. */
  isMissing: boolean
}

/** What both analytics screens do alike. When to load is their own matter. */
export const useBreakdown = ({ portfolioId, isMissing }: Subject) => {
  const isFocused = useIsFocused()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const isDataEmpty = useAppSelector((state) => isBreakdownMissing(getPortfolioAnalytics(state, portfolioId)))
  const key = getAnalyticsKey(portfolioId)
  const { load, hasEnded } = useLoadEnd(
    (how?: Load) => fetchPortfolioAnalyticsDataIO(portfolioId ? { portfolio_id: portfolioId } : {}, how),
    key,
  )
  const refresh = useRefreshFetch(load, key)

  useEffect(() => {
    if (isMissing && isFocused) navigate('Main', 'DashboardScreen')
  }, [isMissing, isFocused])

  const handleHoldingPress = (holdingId: number, type: HoldingKind) =>
    navigate('Entities', 'HoldingScreen', { holdingId, type, portfolioId })

  return { key, load, isDataEmpty, hasFailed: isDataEmpty && hasEnded, handleHoldingPress, ...refresh }
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import type { HoldingKind } from '@/api'
import { useAnalyticsIO, useKnownPage } from '@/hooks'
import { navigate } from '@/services'
import { getAnalyticsKey } from '@/store'

interface Subject {
  /** Absent for the whole account. */
  portfolioId?: number
  /** The portfolio that the screen was opened for isn't there: the client is taken to the dashboard. */
  isMissing: boolean
  /** Loads at every visit, however lately the last one was. */
  isNeverFresh?: boolean
}

/** What both analytics screens do alike. */
export const useBreakdown = ({ portfolioId, isMissing, isNeverFresh }: Subject) => {
  const isFocused = useIsFocused()
  const { fetchPortfolioAnalyticsDataIO } = useAnalyticsIO()
  const page = useKnownPage({
    needs: ['breakdown'],
    of: { portfolioId },
    load: (how) => fetchPortfolioAnalyticsDataIO({ portfolio_id: portfolioId }, how),
    key: getAnalyticsKey(portfolioId),
    isNeverFresh,
  })

  useEffect(() => {
    if (isMissing && isFocused) navigate('Main', 'DashboardScreen')
  }, [isMissing, isFocused])

  const handleHoldingPress = (holdingId: number, type: HoldingKind) =>
    navigate('Entities', 'HoldingScreen', { holdingId, type, portfolioId })

  return { ...page, handleHoldingPress }
}

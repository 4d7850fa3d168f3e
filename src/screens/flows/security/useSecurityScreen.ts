/*
 * Joins what the ETF's page needs: the chart period, two sheets, analytics and the ways to add the
 * ETF. One choice is created here and passed to both adding hooks, so they can't run side by side.
 * With a `portfolioId` the ETF goes to that portfolio's draft; without one the client picks a
 * destination.
 */
import { useRef, useState } from 'react'
import { useAppStore, useOnFocus } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { AnalyticService, trackSecurity } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getSecurity, PeriodType } from '@/store'
import { useChoice } from './add/useChoice'
import { useETFRangeSecurity } from './add/useETFRangeSecurity'
import { usePortfolioSecurity } from './add/usePortfolioSecurity'
import { getETFRangeAnalyticsEventParams, getItemCategory } from './origin'

export const useSecurityScreen = ({ securityId, portfolioId }: TunnelsRoutes['SecurityScreen']) => {
  const { getState } = useAppStore()
  const [period, setPeriod] = useState(PeriodType.MAX)
  const selectPortfolioSheetRef = useRef<BottomSheetHandle>(null)
  const investSheetRef = useRef<BottomSheetHandle>(null)
  const choice = useChoice(securityId)
  // Its add handler is kept back, since the page gets `handleAdd`, which also tracks the press and
  // picks the route.
  const { handleAddToPortfolio, ...inPortfolio } = usePortfolioSecurity({ portfolioId, choice })
  const { handleSelectDestinationPortfolio, handleSheetClose } = useETFRangeSecurity({
    choice,
    selectPortfolioSheetRef,
  })

  // An ETF that isn't in the store is still tracked, by its id alone.
  const track = (event: 'view_item' | 'add_to_cart') =>
    trackSecurity(
      event,
      getSecurity(getState(), securityId) ?? { id: securityId },
      getItemCategory(getState()),
    )

  useOnFocus(() => track('view_item'))

  // Called before the action itself, so a press is counted even if the choice then ignores it
  // because another is running.
  const trackChoice = (event: string) => {
    AnalyticService.trackEvent(event, getETFRangeAnalyticsEventParams(getState()))
    track('add_to_cart')
  }

  const handleInvest = () => {
    AnalyticService.trackEvent('sp_investnow_sp_or_ls_opened')
    trackChoice('etfrange_etf_page_invest_now_clicked')
    investSheetRef.current?.present()
  }

  const handleAdd = () => {
    trackChoice('etfrange_etf_page_add_to_ptf_clicked')
    // Compared with undefined, so an id of 0 would still count as a portfolio.
    return portfolioId === undefined ? handleSelectDestinationPortfolio() : handleAddToPortfolio()
  }

  // Reports `portfolioId` even when the page has none: the journey may still hold a portfolio that was refused.
  const handleOpenCollection = (collectionId: number) =>
    choice.run(() => choice.report('details', { collectionId, portfolioId }))

  return {
    ...inPortfolio,
    period,
    setPeriod,
    choice,
    selectPortfolioSheetRef,
    investSheetRef,
    handleInvest,
    handleAdd,
    handleOpenCollection,
    handleSheetClose,
  }
}

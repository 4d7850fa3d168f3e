import { useState } from 'react'
import type { HoldingKind } from '@/api'
import { useTabs } from '@/components'
import { useAppStore, useBeginOrder } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { navigate, SystemSheetService } from '@/services'
import { getSecurity, NavigationActions, PeriodType } from '@/store'

export enum ChartType {
  InvestmentReturn,
  Dividends,
}

export const useSecuritySliceScreen = ({
  securityId,
  portfolioId,
}: EntitiesRoutes['SecuritySliceScreen']) => {
  const slice = { portfolioId, securityId }
  const { dispatch, getState } = useAppStore()
  const beginOrder = useBeginOrder()
  const [period, setPeriod] = useState(PeriodType.MAX)
  const { activeTabIndex, setActiveTab } = useTabs(ChartType.InvestmentReturn)

  const handlePressOnBuySell = () => {
    const startOrder = () => beginOrder(slice)
    if (!getSecurity(getState(), securityId)?.is_slow_to_settle) return startOrder()
    SystemSheetService.present('SettlementRiskDelaySheet', { onContinue: startOrder })
  }

  const handleOrdersProcessing = () =>
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-show-order', parameters: slice }))

  const handleOpenCollection = (collectionId: number) =>
    navigate('Entities', 'SecurityCollectionETFRangeScreen', { collectionId })

  /** Opens the holding across all portfolios, not in this one alone. */
  const handlePressHolding = (holdingId: number, type: HoldingKind) =>
    navigate('Entities', 'HoldingScreen', { holdingId, type })

  return {
    handlePressHolding,
    handleOpenCollection,
    handlePressOnBuySell,
    handleOrdersProcessing,
    activeTabIndex,
    setActiveTab,
    period,
    setPeriod,
  }
}

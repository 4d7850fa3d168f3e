import { useState } from 'react'
import type { HoldingKind } from '@/api'
import { useTabs } from '@/components'
import { useAppStore, useBeginOrder, useBusyPress } from '@/hooks'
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

  const order = useBusyPress(() => beginOrder(slice))

  const handlePressOnBuySell = () => {
    if (!getSecurity(getState(), securityId)?.is_slow_to_settle) return order.press()
    SystemSheetService.present('SettlementRiskDelaySheet', { onContinue: order.press })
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
    isStarting: order.isBusy,
    handleOrdersProcessing,
    activeTabIndex,
    setActiveTab,
    period,
    setPeriod,
  }
}

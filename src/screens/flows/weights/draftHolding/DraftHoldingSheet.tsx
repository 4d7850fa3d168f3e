import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { useEffect } from 'react'
import type { HoldingKind } from '@/api'
import { useAnalytics, useAppStore } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheetFooter } from '@/sheets'
import { getPortfolio, isNew } from '@/store'
import { Metrics } from '@/theme'
import { DraftHoldingSummary } from './DraftHoldingSummary'

interface DraftHoldingSheetProps {
  ref?: Ref<BottomSheetHandle>
  holdingId?: number
  type?: HoldingKind
  portfolioId?: number
  onDismiss: () => void
}

/** How a region, sector or holding is made up under the weights being edited. */
export const DraftHoldingSheet = ({
  ref,
  holdingId,
  type,
  portfolioId,
  onDismiss,
}: DraftHoldingSheetProps) => {
  const { getState } = useAppStore()
  const { footerBottomInset } = useBottomSheetFooter()
  const { fetchDraftHoldingAnalyticsData } = useAnalytics()
  const isSelected = holdingId !== undefined && type !== undefined && portfolioId !== undefined

  useEffect(() => {
    const portfolio = isSelected && getPortfolio(getState(), portfolioId)
    if (!portfolio) return
    fetchDraftHoldingAnalyticsData({
      holdingId,
      type,
      portfolioId: isNew(portfolio) ? undefined : portfolioId,
    })
  }, [holdingId, type, portfolioId])

  return (
    <BottomSheet ref={ref} headerProps={{ hasCancel: true, rightPartText: 'Close' }} onDismiss={onDismiss}>
      <BottomSheetScrollView
        contentContainerStyle={{ padding: Metrics.margin, paddingBottom: footerBottomInset }}
      >
        {isSelected && <DraftHoldingSummary holdingId={holdingId} type={type} portfolioId={portfolioId} />}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

/*
 * Fetches the history and analytics of one preset through useFocusFetch and decides what "Invest
 * now" does. Both requests run under one key, and the same key tells whether they have been
 * fetched. Their results are read from the store elsewhere, not returned here.
 */
import { useRef } from 'react'
import {
  useAnalyticsIO,
  useAppSelector,
  useDevFeatureToggle,
  useFlowReport,
  useFocusFetch,
  useIsDataFetched,
  usePortfolioHistoryIO,
} from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getPreset, getPresetKey } from '@/store'

export const useSelfSelectedPresetScreen = ({ presetId }: { presetId: number }) => {
  const report = useFlowReport('SelfSelectedPresetScreen')
  const preset = useAppSelector((state) => getPreset(state, presetId))
  const isOnOffer = useDevFeatureToggle('new-questionnaire')
  const temporaryBlockedSheetRef = useRef<BottomSheetHandle>(null)
  const { fetchPresetHistoryIO } = usePortfolioHistoryIO()
  const { fetchPresetAnalyticsDataIO } = useAnalyticsIO()

  // Chart and PresetBreakdown build the same key for their missing-data notices, so the three have
  // to stay in step.
  const key = getPresetKey(presetId)
  useFocusFetch(
    (how) =>
      Promise.all([
        fetchPresetHistoryIO({ presetId }, how),
        fetchPresetAnalyticsDataIO({ preset_id: presetId }, how),
      ]),
    key,
  )
  const { isDataFetched } = useIsDataFetched(key)

  // Does nothing until the preset is known, since the event needs its type and title. The event is
  // sent before the toggle is tested, so presses that end at the blocked sheet are counted too.
  const handleInvest = () => {
    if (!preset) return
    AnalyticService.trackEvent('mf_invest_now_clicked', { manage_type: preset.type, preset: preset.title })
    if (isOnOffer) report('next', { presetId })
    else temporaryBlockedSheetRef.current?.present()
  }

  return {
    preset,
    isDataFetched,
    temporaryBlockedSheetRef,
    handleInvest,
    handleCancel: () => report('cancel'),
  }
}

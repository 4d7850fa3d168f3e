/*
 * Picks the first few self-selected presets by their featured order and starts the portfolio
 * journey from a press. A preset's card begins it with that preset, the "show all" card without
 * one. The title's icon opens the info sheet through its ref.
 */
import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Preset } from '@/api'
import { Known, SelfSelectedPresetCard } from '@/components'
import { useAppDispatch, useAppSelector } from '@/hooks'
import { AnalyticService } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import type { FlowParameters } from '@/store'
import { getPresetsByType, NavigationActions } from '@/store'
import { Block } from './Block'
import { InfoSheet } from './InfoSheet'
import { ShowAllCard } from './ShowAllCard'

/**
 * Also decides on the "show all" card: three presets fill the block without it, a fourth brings
 * it.
 */
const limit = 3

/** Those without a place come last. */
const getPlace = ({ featured_order }: Preset) => featured_order ?? Number.MAX_SAFE_INTEGER

/** The featured Morrowfold portfolios. */
export const SelfSelectedPortfolios = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch()
  const infoSheetRef = useRef<BottomSheetHandle>(null)
  const presets = useAppSelector((state) => getPresetsByType(state, 'SELF_SELECTED'))
  // Sorting works in place, so it is done on a copy and the array from the store stays as it is.
  // Orders 2, none, 1 become 1, 2, none; presets with equal places keep their order.
  const featured = [...presets].sort((a, b) => getPlace(a) - getPlace(b)).slice(0, limit)

  const begin = (parameters?: FlowParameters) =>
    dispatch(NavigationActions.setFlow({ flowName: 'portfolio-create-self-selected-etf-range', parameters }))
  const handleShowAll = () => {
    AnalyticService.trackEvent('mf_show_all_portfolios')
    begin()
  }
  // The info sheet stands outside Known, so that the title's icon has its sheet whether or not the
  // presets are there.
  return (
    <Block title="Morrowfold portfolios" onInfoPress={() => infoSheetRef.current?.present()} style={style}>
      <Known needs={['presets']}>
        {featured.map((preset) => (
          <SelfSelectedPresetCard
            key={preset.id}
            preset={preset}
            onPress={() => begin({ presetId: preset.id })}
          />
        ))}
        {presets.length > limit && <ShowAllCard title="Show all portfolios" onPress={handleShowAll} />}
      </Known>
      <InfoSheet ref={infoSheetRef} />
    </Block>
  )
}

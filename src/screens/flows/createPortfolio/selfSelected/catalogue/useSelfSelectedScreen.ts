/*
 * Supplies the catalogue page with its presets, its description and its handlers. The presets come
 * from the store by the type 'SELF_SELECTED'. Choosing one or cancelling does not navigate from
 * here but is reported to the flow under the name of the screen.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useAppSelector, useFlowReport } from '@/hooks'
import { getPresetsByType } from '@/store'

const description = [
  'Brimvale’s Morrowfold portfolios are a range of expertly built portfolios that give you easy access to a portfolio that suits you. Each one is pre-built to match a standard risk rating and aims solely at growth: it is not designed to produce an income. Each has its own balance of stocks and bonds, with 20%, 40%, 60%, 80% or 100% equity exposure. More exposure to stocks usually gives you the chance of higher returns over the long term, but also brings more risk over the short term.',
  'Choose the portfolio that suits your financial goals, your timeline and how comfortable you are with risk. We take care of the day-to-day investment management, the asset allocation and the rebalancing for you. If you are unsure what to invest in, one of our guided Managed Portfolios may suit you better.',
].join('\n\n')

/**
 * Taken by character count, not by sentence, so an edit to the first paragraph moves the place
 * where the preview ends.
 */
const beginning = `${description.slice(0, 232)}...`

export const useSelfSelectedScreen = () => {
  const navigation = useNavigation()
  const report = useFlowReport('SelfSelectedScreen')
  const presets = useAppSelector((state) => getPresetsByType(state, 'SELF_SELECTED'))
  const [isShowAllActive, setShowAllActive] = useState(true)
  return {
    presets,
    canGoBack: navigation.canGoBack(),
    isShowAllActive,
    displayedDescription: isShowAllActive ? beginning : description,
    // One-way: no handler sets it back to true, so the text stays unfolded until the screen is
    // mounted anew.
    handleShowAll: () => setShowAllActive(false),
    handleSelect: (presetId: number) => report('next', { presetId }),
    handleCancel: () => report('cancel'),
  }
}

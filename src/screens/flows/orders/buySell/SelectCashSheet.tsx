/*
 * Offers the portfolios that can pay and hands the chosen id to the caller.
 */
import type { RefObject } from 'react'
import { PortfolioChoices } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import { useSelectCashSheet } from './useSelectCashSheet'

interface SelectCashSheetProps {
  sheetRef: RefObject<BottomSheetHandle | null>
  /**
   * The portfolio that is bought for, not the one that pays now; the list of payers is worked out
   * from it.
   */
  currentPortfolioId: number
  onSelect: (portfolioId: number) => void
}

/** Which portfolio's cash pays. */
export const SelectCashSheet = ({ sheetRef, currentPortfolioId, onSelect }: SelectCashSheetProps) => {
  const payers = useSelectCashSheet({ currentPortfolioId })

  // The sheet is told to close before the choice is passed on, so `onSelect` needn't know about
  // it.
  const handlePress = (portfolioId: number) => {
    sheetRef.current?.dismiss()
    onSelect(portfolioId)
  }
  return (
    <BottomSheet ref={sheetRef} headerProps={{ title: 'Choose cash account' }}>
      <PortfolioChoices portfolios={payers} isVisibleBalance onPress={handlePress} />
    </BottomSheet>
  )
}

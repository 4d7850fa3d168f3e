/*
 * A bottom sheet that lists the portfolios a move can go to or come from. While none is chosen it
 * can't be pulled down or cancelled, and its header shows a back button.
 */
import type { RefObject } from 'react'
import type { Portfolio } from '@/api'
import { PortfolioChoices } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'

interface MoveCashPortfolioSheetProps {
  sheetRef: RefObject<BottomSheetHandle | null>
  candidates: Portfolio[]
  isMoveCashIn: boolean
  /** Until a portfolio is chosen, the screen below is empty, and closing the sheet leaves it too. */
  hasPortfolio: boolean
  onSelect: (portfolioId: number) => void
  /**
   * Runs after a choice too, as useCounterpart closes the sheet then, so the receiver has to know
   * whether one was made.
   */
  onDismiss: () => void
}

export const MoveCashPortfolioSheet = ({
  sheetRef,
  candidates,
  isMoveCashIn,
  hasPortfolio,
  onSelect,
  onDismiss,
}: MoveCashPortfolioSheetProps) => (
  <BottomSheet
    ref={sheetRef}
    enablePanDownToClose={hasPortfolio}
    headerProps={{
      title: isMoveCashIn ? 'Move cash in from' : 'Move cash out to',
      hasCancel: hasPortfolio,
      hasBackButton: !hasPortfolio,
      // Only closes the sheet. Whether the screen is left as well is up to onDismiss.
      onLeftPartClick: () => sheetRef.current?.dismiss(),
    }}
    onDismiss={onDismiss}
  >
    <PortfolioChoices portfolios={candidates} onPress={onSelect} />
  </BottomSheet>
)

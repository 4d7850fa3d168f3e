import type { RefObject } from 'react'
import type { Portfolio } from '@/api'
import { PortfolioChoices } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'

interface MoveCashPortfolioSheetProps {
  sheetRef: RefObject<BottomSheetHandle | null>
  candidates: Portfolio[]
  isMoveCashIn: boolean
  /** Until one is chosen nothing lies under the sheet: it is left like a screen. */
  hasPortfolio: boolean
  onSelect: (portfolioId: number) => void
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
      onLeftPartClick: () => sheetRef.current?.dismiss(),
    }}
    onDismiss={onDismiss}
  >
    <PortfolioChoices portfolios={candidates} onPress={onSelect} />
  </BottomSheet>
)

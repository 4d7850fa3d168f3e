import type { RefObject } from 'react'
import { useAppStore } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { getDIYPortfolios } from '@/store'
import type { Choice } from './useChoice'
import { useCreatePortfolioCard } from './useCreatePortfolioCard'

interface Page {
  choice: Choice
  selectPortfolioSheetRef: RefObject<BottomSheetHandle | null>
}

/** "Add to portfolio" on a page that has no portfolio. */
export const useETFRangeSecurity = ({ choice, selectPortfolioSheetRef }: Page) => {
  const { getState } = useAppStore()
  const handleSheetClose = () => selectPortfolioSheetRef.current?.dismiss()
  const { handleCreatePortfolio } = useCreatePortfolioCard({ choice, onClose: handleSheetClose })

  const handleSelectDestinationPortfolio = () =>
    getDIYPortfolios(getState()).length === 0
      ? handleCreatePortfolio()
      : selectPortfolioSheetRef.current?.present()

  return { handleSheetClose, handleSelectDestinationPortfolio }
}

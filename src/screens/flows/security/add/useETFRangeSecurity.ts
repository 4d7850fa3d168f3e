import type { RefObject } from 'react'
import { useAppStore } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { getDIYPortfolios, whenKnown } from '@/store'
import type { Choice } from './useChoice'
import { useCreatePortfolioCard } from './useCreatePortfolioCard'

interface Page {
  choice: Choice
  selectPortfolioSheetRef: RefObject<BottomSheetHandle | null>
}

/** "Add to portfolio" on a page that has no portfolio. */
export const useETFRangeSecurity = ({ choice, selectPortfolioSheetRef }: Page) => {
  const { dispatch, getState } = useAppStore()
  const handleSheetClose = () => selectPortfolioSheetRef.current?.dismiss()
  const { handleCreatePortfolio } = useCreatePortfolioCard({ choice, onClose: handleSheetClose })

  const handleSelectDestinationPortfolio = async () => {
    // The first two tell which accounts a new portfolio can be opened in.
    const isKnown = await choice.run(() =>
      dispatch(whenKnown(['client', 'contacts', 'portfolios'], () => true)),
    )
    if (!isKnown) return
    if (getDIYPortfolios(getState()).length === 0) await handleCreatePortfolio()
    else selectPortfolioSheetRef.current?.present()
  }

  return { handleSheetClose, handleSelectDestinationPortfolio }
}

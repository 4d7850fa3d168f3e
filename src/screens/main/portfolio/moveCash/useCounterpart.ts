import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { shallowEqual } from 'react-redux'
import { getMoveCandidates, useAppSelector, useOnFocus } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { goBack } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getPortfolio } from '@/store'

/** The portfolio at the other end of the move: given, the only one there is, or chosen in a sheet. */
export const useCounterpart = (
  { currentPortfolioId, action, targetPortfolioId }: EntitiesRoutes['MoveCashPortfolioScreen'],
  onChosen: () => void,
) => {
  const navigation = useNavigation()
  const chooserRef = useRef<BottomSheetHandle>(null)
  const candidates = useAppSelector((state) => {
    const current = getPortfolio(state, currentPortfolioId)
    return current ? getMoveCandidates(state, current, action) : []
  }, shallowEqual)
  const onlyId = candidates.length === 1 ? candidates[0]?.id : undefined
  const [counterpartId, setCounterpartId] = useState(targetPortfolioId ?? onlyId)
  // The sheet may report that it has closed before the choice is drawn.
  const hasChosen = useRef(counterpartId !== undefined)

  const openChooser = () => chooserRef.current?.present()
  useOnFocus(() => hasChosen.current || openChooser())

  const handleSelect = (portfolioId: number) => {
    hasChosen.current = true
    setCounterpartId(portfolioId)
    onChosen()
    chooserRef.current?.dismiss()
  }

  // The sheet also closes when another screen comes to the front, and then opens again with this one.
  const handleDismiss = () => {
    if (!hasChosen.current && navigation.isFocused()) goBack()
  }

  return {
    counterpartId,
    isFixed: onlyId !== undefined && onlyId === counterpartId,
    openChooser,
    chooser: {
      sheetRef: chooserRef,
      candidates,
      hasPortfolio: counterpartId !== undefined,
      onSelect: handleSelect,
      onDismiss: handleDismiss,
    },
  }
}

import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet'
import { usePortal } from '@gorhom/portal'
import { useEffect, useId, useState } from 'react'

/**
 * The package puts a sheet back into its host when the sheet's owner is drawn just as it is taken down, as happens
 * on a busy phone. It would lie there unseen and never open again, so it is taken out once more after that drawing.
 */
export const useSheetRemoval = (isClosed: () => boolean, givenName?: string) => {
  const id = useId()
  const name = givenName ?? id
  const { removePortal } = usePortal(useBottomSheetModalInternal().hostName)
  const [dismissals, setDismissals] = useState(0)
  useEffect(() => {
    if (dismissals && isClosed()) removePortal(name)
  }, [dismissals])
  return { name, removeSheet: () => setDismissals((count) => count + 1) }
}

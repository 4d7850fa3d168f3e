import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet'
import { usePortal } from '@gorhom/portal'
import { useEffect, useId, useState } from 'react'

/**
 * On a busy phone, a sheet's owner can be drawn just as the package removes the sheet, and that puts the sheet back. It
 * would stay there unseen and never open again, so it is removed once more after that drawing.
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

import type { Ref } from 'react'
import { useImperativeHandle, useRef } from 'react'
import type { BottomSheetHandle } from './createSheetControl'

/**
 * For a sheet that also closes itself: its own reference, which the owner's follows. `onPresent` runs before
 * the owner shows it, to put its form in order.
 */
export const useSheetRef = (ref: Ref<BottomSheetHandle> | undefined, onPresent?: () => void) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  useImperativeHandle(ref, () => ({
    present: () => {
      onPresent?.()
      sheetRef.current?.present()
    },
    dismiss: () => sheetRef.current?.dismiss(),
  }))
  return sheetRef
}

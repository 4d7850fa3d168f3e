import type { Ref } from 'react'
import { useImperativeHandle, useRef } from 'react'
import type { BottomSheetHandle } from './createSheetControl'

/**
 * For a sheet that also closes itself: gives it a reference of its own, which the owner's calls go through. `onPresent`
 * runs each time before the owner shows the sheet, to put its form in order.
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

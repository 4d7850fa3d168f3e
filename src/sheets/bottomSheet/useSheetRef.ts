import type { Ref } from 'react'
import { useImperativeHandle, useRef } from 'react'
import type { BottomSheetHandle } from './createSheetControl'

/** For a sheet that also closes itself: its own reference, which the owner's follows. */
export const useSheetRef = (ref: Ref<BottomSheetHandle> | undefined) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  useImperativeHandle(ref, () => sheetRef.current as BottomSheetHandle)
  return sheetRef
}

import type { Ref } from 'react'
import { useImperativeHandle, useRef } from 'react'
import type { BottomSheetHandle } from '@/sheets'

/** For a sheet that leads to a next step. It takes one press each time, as it can still be pressed while it closes. */
export const useSheetStep = (ref: Ref<BottomSheetHandle> | undefined, onPresent?: () => void) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const hasLeft = useRef(false)
  const present = () => {
    hasLeft.current = false
    onPresent?.()
    sheetRef.current?.present()
  }
  const dismiss = () => sheetRef.current?.dismiss()
  useImperativeHandle(ref, () => ({ present, dismiss }))

  const leave = (step: () => void) => {
    if (hasLeft.current) return
    hasLeft.current = true
    dismiss()
    step()
  }
  return { sheetRef, present, leave }
}

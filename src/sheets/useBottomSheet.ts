import type { Ref, RefObject } from 'react'
import { useImperativeHandle, useRef } from 'react'
import type { SheetHandle } from '@/services'
import { afterInteractions, watchShownStack } from '@/services'
import type { BottomSheetHandle } from './bottomSheet/createSheetControl'

type Binding<Parameters> = {
  /** The global sheet's own, through which the registry reaches it. */
  ref?: Ref<SheetHandle<Parameters>>
  sheetRef: RefObject<BottomSheetHandle | null>
  /** Left out by a sheet without parameters. */
  setParams?: (parameters: Parameters) => void
}

/** Gives a global sheet its handle. It gets its parameters at once, and opens when all running movements have ended. */
export const useBottomSheet = <Parameters extends object>({
  ref,
  sheetRef,
  setParams,
}: Binding<Parameters>) => {
  const isWanted = useRef(false)
  useImperativeHandle(ref, () => ({
    present: (parameters = {} as Parameters) => {
      setParams?.(parameters)
      isWanted.current = true
      const hasMovedOn = watchShownStack()
      afterInteractions(() => isWanted.current && !hasMovedOn() && sheetRef.current?.present())
    },
    dismiss: () => {
      isWanted.current = false
      sheetRef.current?.dismiss()
    },
  }))
}

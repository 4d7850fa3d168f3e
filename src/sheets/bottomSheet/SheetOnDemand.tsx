import type { ComponentType, Ref, RefObject } from 'react'
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { BottomSheetHandle } from './createSheetControl'

type SheetRef = { ref: RefObject<BottomSheetHandle | null> }

type SheetOnDemandProps<Props> = Props & {
  ref: Ref<BottomSheetHandle>
  /** The sheet itself, which gets all further props. */
  sheet: ComponentType<NoInfer<Omit<Props, 'ref' | 'sheet'>> & SheetRef>
}

/** Mounts a sheet when it is first presented, and keeps it from then on: even a closed sheet runs all its hooks. */
export const SheetOnDemand = <Props,>({ ref, sheet: Sheet, ...props }: SheetOnDemandProps<Props>) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const [isAsked, setAsked] = useState(false)
  useImperativeHandle(ref, () => ({
    present: () => (sheetRef.current ? sheetRef.current.present() : setAsked(true)),
    dismiss: () => (sheetRef.current ? sheetRef.current.dismiss() : setAsked(false)),
  }))
  useLayoutEffect(() => {
    if (isAsked) sheetRef.current?.present()
  }, [isAsked])
  return isAsked ? <Sheet {...props} ref={sheetRef} /> : null
}

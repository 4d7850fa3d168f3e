import type { ComponentType, Ref } from 'react'
import { useLayoutEffect, useState } from 'react'
import type { SheetHandle, SystemSheetName, SystemSheets } from '@/services'
import { SystemSheetService } from '@/services'
import { SheetBoundary } from './SheetBoundary'

/** A function, so that the sheet's code loads when it is first opened. */
export type GetSheet<Name extends SystemSheetName> = () => ComponentType<{
  ref?: Ref<SheetHandle<SystemSheets[Name]>>
}>

interface SystemSheetProps<Name extends SystemSheetName> {
  name: Name
  getSheet: GetSheet<Name>
}

/** Answers to a sheet's name until it is first asked for. From then on the sheet is mounted, and answers itself. */
export const SystemSheet = <Name extends SystemSheetName>({ name, getSheet }: SystemSheetProps<Name>) => {
  const [firstParameters, setFirstParameters] = useState<SystemSheets[Name]>()
  useLayoutEffect(() => {
    if (firstParameters) return SystemSheetService.present(name, firstParameters)
    SystemSheetService.registerBottomSheet(name, {
      present: setFirstParameters,
      dismiss: () => setFirstParameters(undefined),
    })
    return () => SystemSheetService.registerBottomSheet(name, null)
  }, [name, firstParameters])

  if (!firstParameters) return null
  const Sheet = getSheet()
  return (
    <SheetBoundary>
      <Sheet ref={(handle) => SystemSheetService.registerBottomSheet(name, handle)} />
    </SheetBoundary>
  )
}

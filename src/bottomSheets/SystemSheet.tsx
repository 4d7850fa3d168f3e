import type { ComponentType, Ref } from 'react'
import { useLayoutEffect, useState } from 'react'
import { useAppDispatch } from '@/hooks'
import type { SheetHandle, SystemSheetName, SystemSheets } from '@/services'
import { SystemSheetService } from '@/services'
import type { NeedOf } from '@/store'
import { whenKnown } from '@/store'
import { SheetBoundary } from './SheetBoundary'

/** A function, so that the sheet's code loads when it is first opened. */
export type GetSheet<Name extends SystemSheetName> = () => ComponentType<{
  ref?: Ref<SheetHandle<SystemSheets[Name]>>
}>

export interface SheetEntry<Name extends SystemSheetName> {
  getSheet: GetSheet<Name>
  /** The sheet opens once all of this is known. */
  needs?: readonly NeedOf<SystemSheets[Name]>[]
}

interface SystemSheetProps<Name extends SystemSheetName> extends SheetEntry<Name> {
  name: Name
}

/** Stands in for a sheet until it is first opened by name. Only then is the sheet itself mounted and registered. */
export const SystemSheet = <Name extends SystemSheetName>({
  name,
  getSheet,
  needs = [],
}: SystemSheetProps<Name>) => {
  const dispatch = useAppDispatch()
  const register = (handle: SheetHandle<SystemSheets[Name]> | null) =>
    SystemSheetService.registerBottomSheet(
      name,
      handle && {
        ...handle,
        present: (parameters) => {
          dispatch(whenKnown(needs, () => handle.present(parameters), parameters))
        },
      },
    )
  const [firstParameters, setFirstParameters] = useState<SystemSheets[Name]>()
  useLayoutEffect(() => {
    if (firstParameters) return SystemSheetService.present(name, firstParameters)
    register({ present: setFirstParameters, dismiss: () => setFirstParameters(undefined) })
    return () => register(null)
  }, [name, firstParameters])

  if (!firstParameters) return null
  const Sheet = getSheet()
  return (
    <SheetBoundary>
      <Sheet ref={register} />
    </SheetBoundary>
  )
}

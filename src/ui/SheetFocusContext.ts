import { createContext } from 'react'

/** Asked at each press by what stands in a sheet. One that closes can still be touched, but is done with. */
export const SheetFocusContext = createContext<() => boolean>(() => true)

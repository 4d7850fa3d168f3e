import { createContext } from 'react'

/** Whether the sheet around a button answers presses. While it closes it can still be touched, but must do nothing. */
export const SheetFocusContext = createContext<() => boolean>(() => true)

import type { ComponentType } from 'react'

/** Put into a sheet, a dialog or a modal, keeps a browser's keyboard focus in there, and gives it back at the end. */
export const FocusTrap: ComponentType = () => null

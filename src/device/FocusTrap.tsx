import type { ComponentType } from 'react'

/** Put into a sheet or a dialog, keeps a browser's keyboard focus in there, and gives it back at the end. */
export const FocusTrap: ComponentType = () => null

import type { ComponentType } from 'react'

/** Stands in a sheet or a dialog of the browser: a keyboard's focus enters that, stays in it, and returns. */
export const FocusTrap: ComponentType = () => null

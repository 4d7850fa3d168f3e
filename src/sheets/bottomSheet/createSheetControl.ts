import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { createRef } from 'react'

export interface BottomSheetHandle {
  present: () => void
  dismiss: () => void
}

const opened = new Set<BottomSheetHandle>()

/** For a change of screen. One that has only been asked for, and isn't drawn yet, opens after that. */
export const closeAllSheets = () => {
  for (const sheet of [...opened]) sheet.dismiss()
}

/**
 * The platform's sheet loses a call that comes at the wrong moment: dismissed before it is drawn it never
 * opens again, presented while it closes it stays closed. Here such a call waits.
 */
export const createSheetControl = () => {
  const modal = createRef<BottomSheetModal>()
  let phase: 'closed' | 'asked' | 'open' | 'closing' = 'closed'
  let waiting: 'present' | 'dismiss' | undefined

  const handle: BottomSheetHandle = {
    present: () => {
      waiting = phase === 'closing' ? 'present' : undefined
      if (waiting) return
      if (phase === 'closed') phase = 'asked'
      modal.current?.present()
    },
    dismiss: () => {
      waiting = phase === 'asked' ? 'dismiss' : undefined
      if (phase !== 'open') return
      phase = 'closing'
      modal.current?.dismiss()
    },
  }
  return {
    modal,
    handle,
    /** The platform has begun to show it. */
    handleOpen: () => {
      if (phase !== 'asked') return
      phase = 'open'
      opened.add(handle)
      if (waiting === 'dismiss') handle.dismiss()
    },
    /** The platform has taken it down. */
    handleClosed: () => {
      phase = 'closed'
      opened.delete(handle)
      if (waiting === 'present') handle.present()
    },
  }
}

import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { createRef } from 'react'
import { back, scenes } from '@/device'
import { watchShownStack } from '@/services'

export interface BottomSheetHandle {
  present: () => void
  dismiss: () => void
}

/** Each with whether it belongs to a place that the client has left. */
const opened = new Map<BottomSheetHandle, () => boolean>()

/** For a change of screen. One that was asked for together with it, and isn't drawn yet, opens after that. */
export const closeAllSheets = () => {
  for (const [sheet, isOutdated] of [...opened]) if (isOutdated()) sheet.dismiss()
}

/** A sheet is "leaving" by a drag or a press beside it, and "closing" because the app said so. */
type Phase = 'closed' | 'asked' | 'open' | 'leaving' | 'closing'

/**
 * The package's sheet loses a call that comes at the wrong moment: dismissed before it is drawn it never
 * opens again, presented while it closes it stays closed. Here such a call waits.
 *
 * "Back" belongs to a sheet for as long as it is wanted. The package's reports can't decide that: they come
 * after the sheet is seen, and some never come.
 */
export const createSheetControl = () => {
  const modal = createRef<BottomSheetModal>()
  let phase: Phase = 'closed'
  let isWanted = false
  let hasArrived = false
  let releaseBack = () => {}

  const handleBack = () => {
    handle.dismiss()
    return true
  }
  const setWanted = (value: boolean) => {
    if (value === isWanted) return
    isWanted = value
    scenes.change()
    if (value) releaseBack = back.add(handleBack)
    else releaseBack()
  }
  const reset = () => {
    phase = 'closed'
    opened.delete(handle)
    setWanted(false)
  }

  const handle: BottomSheetHandle = {
    present: () => {
      if (!modal.current) return
      setWanted(true)
      if (phase !== 'closed') return
      phase = 'asked'
      hasArrived = false
      opened.set(handle, watchShownStack())
      modal.current.present()
    },
    dismiss: () => {
      setWanted(false)
      if (phase !== 'open' && phase !== 'leaving') return
      phase = 'closing'
      modal.current?.dismiss()
    },
  }
  /** The package has begun to show it. */
  const handleOpening = () => {
    if (phase !== 'asked') return
    phase = 'open'
    opened.set(handle, () => true)
    if (!isWanted) handle.dismiss()
  }
  return {
    modal,
    handle,
    isClosed: () => phase === 'closed',
    /** For what stands in it: on its way out it takes no press. */
    hasFocus: () => phase === 'closed' || (isWanted && (phase === 'asked' || phase === 'open')),
    handleOpening,
    /** The package has noted that it is open. A busy phone hears of no start of a movement that is over by then. */
    handleArrival: () => {
      hasArrived = true
      if (phase === 'closing') modal.current?.dismiss()
      else handleOpening()
    },
    /** The sheet stands open: at last, or again, because a finger has caught it on its way out. */
    handleStanding: () => {
      if (phase === 'closing') {
        // Dismissed twice before its arrival is noted, it would never open again.
        if (hasArrived) modal.current?.dismiss()
      } else if (phase === 'leaving') {
        phase = 'open'
        setWanted(true)
      } else handleOpening()
    },
    /** The sheet has begun to go: the next "back" is for what lies under it. */
    handleLeaving: () => {
      if (phase !== 'open') return
      phase = 'leaving'
      setWanted(false)
    },
    /** The package has taken it down. */
    handleClosed: () => {
      const isAskedAgain = isWanted && (phase === 'leaving' || phase === 'closing')
      reset()
      if (isAskedAgain) handle.present()
    },
    /** The sheet's owner goes. The package would leave a sheet behind that is drawn but hasn't begun to move. */
    abandon: () => {
      if (phase === 'asked') modal.current?.dismiss()
      reset()
    },
  }
}

import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import { createRef } from 'react'
import { Keyboard, Platform } from 'react-native'
import { back, isHeld, scenes } from '@/device'
import { watchShownStack } from '@/services'
import { sheetStack } from './sheetStack'

export interface BottomSheetHandle {
  present: () => void
  dismiss: () => void
}

/** The sheets that are asked for or open, each with whether a change of screen closes it. */
const opened = new Map<BottomSheetHandle, () => boolean>()

/** The sheets that a change of screen has closed, each until it is presented again. */
const leftBehind = new WeakSet<BottomSheetHandle>()

/** Called at a change of screen. A sheet that was asked for together with the change, and isn't drawn yet, stays. */
export const closeAllSheets = () => {
  for (const [sheet, isOutdated] of [...opened]) {
    if (!isOutdated()) continue
    leftBehind.add(sheet)
    sheet.dismiss()
  }
}

/** For a question that must be answered: tells a sheet that a change of screen has closed from one that the client has. */
export const isLeftBehind = (sheet: BottomSheetHandle | null) => sheet !== null && leftBehind.has(sheet)

/**
 * A sheet hears only of a keyboard that comes after it: behind one that is already up it would stay hidden. And when a
 * sheet goes with its field, Android hands the keyboard on to the first field of the page. A browser has no keyboard, and
 * gives a field the focus back in the end. Under the app lock only the lock's own field can have one.
 */
const closeKeyboard = () => {
  if (Platform.OS !== 'web' && !isHeld()) Keyboard.dismiss()
}

/** A sheet is "leaving" by a drag or a press beside it, and "closing" because the app said so. */
type Phase = 'closed' | 'asked' | 'open' | 'leaving' | 'closing'

/**
 * The package's sheet ignores a call that comes at the wrong moment: dismissed before it is drawn, it never opens
 * again; presented while it closes, it stays closed. Such calls wait here until the sheet can take them.
 *
 * "Back" belongs to the sheet from `present` on, until it begins to close. The package's own events can't tell that:
 * they come after the sheet is seen, and some never come. A screen reader is kept in it only from the first event on:
 * should a sheet never open, nobody could tell why the page is silent.
 *
 * `onSeen` is called whenever the sheet has come into sight.
 */
export const createSheetControl = (isUnasked = false, onSeen = () => {}) => {
  const modal = createRef<BottomSheetModal>()
  let phase: Phase = 'closed'
  let isWanted = false
  let hasArrived = false
  let releaseBack = () => {}
  let leaveStack = () => {}
  /** Until the sheet is in its place, nobody has seen what it holds. */
  let endWay = () => {}
  let isSeen = false

  const handleBack = () => {
    handle.dismiss()
    return true
  }
  const setWanted = (value: boolean) => {
    if (value === isWanted) return
    isWanted = value
    if (value) {
      endWay = scenes.expect(isUnasked)
      isSeen = false
      releaseBack = back.add(handleBack)
    } else {
      closeKeyboard()
      endWay()
      scenes.change()
      releaseBack()
      leaveStack()
    }
  }
  const arrive = () => {
    endWay()
    if (!isWanted || isSeen || phase !== 'open') return
    isSeen = true
    onSeen()
  }
  const reset = () => {
    phase = 'closed'
    opened.delete(handle)
    setWanted(false)
  }

  const handle: BottomSheetHandle = {
    present: () => {
      if (!modal.current) return
      leftBehind.delete(handle)
      setWanted(true)
      if (phase !== 'closed') return
      phase = 'asked'
      hasArrived = false
      opened.set(handle, watchShownStack())
      closeKeyboard()
      modal.current.present()
    },
    dismiss: () => {
      setWanted(false)
      if (phase !== 'open' && phase !== 'leaving') return
      phase = 'closing'
      modal.current?.dismiss()
    },
  }
  /** The package has begun to show the sheet. */
  const handleOpening = () => {
    if (phase !== 'asked') return
    phase = 'open'
    opened.set(handle, () => true)
    if (isWanted) leaveStack = sheetStack.add(handle)
    else handle.dismiss()
  }
  return {
    modal,
    handle,
    isClosed: () => phase === 'closed',
    /** Whether the sheet's content takes presses: it takes none while the sheet closes. */
    hasFocus: () => phase === 'closed' || (isWanted && (phase === 'asked' || phase === 'open')),
    handleOpening,
    /** The sheet has all but reached its place. */
    handleInSight: arrive,
    /** The package has noted that the sheet is open. A busy phone may report this without the movement before it. */
    handleArrival: () => {
      hasArrived = true
      if (phase === 'closing') modal.current?.dismiss()
      else handleOpening()
      arrive()
    },
    /** The sheet stands fully open: for the first time, or again because the client has caught it while it closed. */
    handleStanding: () => {
      if (phase === 'closing') {
        // A sheet that is dismissed twice before its arrival is noted would never open again.
        if (hasArrived) modal.current?.dismiss()
      } else if (phase === 'leaving') {
        phase = 'open'
        setWanted(true)
        leaveStack = sheetStack.add(handle)
        arrive()
      } else {
        handleOpening()
        arrive()
      }
    },
    /** The sheet has begun to close: the next "back" is for what lies under it. */
    handleLeaving: () => {
      if (phase !== 'open') return
      phase = 'leaving'
      setWanted(false)
    },
    /** The package has removed the sheet. */
    handleClosed: () => {
      const isAskedAgain = isWanted && (phase === 'leaving' || phase === 'closing')
      reset()
      if (isAskedAgain) handle.present()
    },
    /** The sheet's owner is unmounted. The package would leave behind a sheet that hasn't begun to move. */
    abandon: () => {
      if (phase === 'asked') modal.current?.dismiss()
      reset()
    },
  }
}

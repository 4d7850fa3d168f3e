import type { Text } from 'react-native'
import { Platform, TextInput } from 'react-native'
import { afterHold, announce, focus, isHeld } from '@/device'
import { sheetStack } from './sheetStack'

/** Milliseconds until a view that is no longer covered can take the focus. */
const focusDelay = 100

/**
 * Leads a phone's screen reader into a sheet that has opened: by itself it would stay where it was, and say nothing. A
 * browser's follows the keyboard's focus.
 */
export const createSheetReader = () => {
  const titles = new Set<Text>()

  const begin = (sheet: object) => {
    // A field that has taken the focus is read by itself.
    if (!sheetStack.isOnTop(sheet) || TextInput.State.currentlyFocusedInput()) return
    const [title] = titles
    if (title) focus.moveTo(title)
    else announce('Sheet')
  }
  return {
    addTitle: (title: Text | null) => {
      if (title) titles.add(title)
      return () => {
        if (title) titles.delete(title)
      }
    },
    /** Called when the sheet has come into sight, or would have without the app lock. */
    read: (sheet: object) => {
      if (Platform.OS === 'web') return
      if (isHeld()) afterHold(() => setTimeout(begin, focusDelay, sheet))
      else begin(sheet)
    },
  }
}

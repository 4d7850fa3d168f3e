import type { Text, View } from 'react-native'
import { AccessibilityInfo } from 'react-native'

const moveTo = (view: View | Text | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}

/** Where a screen reader or a keyboard stands. */
export const focus = {
  moveTo,
  /** Returns how to move back to the present place. A phone doesn't tell that place, so it moves to the view given. */
  remember: () => (otherwise: View | null) => moveTo(otherwise),
}

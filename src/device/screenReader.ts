import type { Text } from 'react-native'
import { AccessibilityInfo } from 'react-native'

export const screenReader = {
  /** It reads this text next, and goes on from there. */
  moveTo: (text: Text) => AccessibilityInfo.sendAccessibilityEvent(text, 'focus'),
}

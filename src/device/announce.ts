import { AccessibilityInfo } from 'react-native'

/**
 * "high" is said to its end, also while the page changes: an iPhone drops or breaks off anything less. "default" takes
 * the place of what is being read, "low" waits for silence.
 */
export type Priority = 'high' | 'default' | 'low'

/** Has a phone's screen reader say a text. Live regions speak on Android alone, and the role "alert" on neither. */
export const announce = (text: string, priority: Priority = 'high') => {
  // Before iOS 17 there are no priorities; there it waits its turn at least.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: priority !== 'default', priority })
}

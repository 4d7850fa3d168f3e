/**
 * For a pressable with a button or a switch in it, which screen readers couldn't reach inside another. It still
 * takes a finger; the keyboard and screen readers need something inside it that does the same.
 */
export const unannounced = {
  accessible: false,
  accessibilityRole: undefined,
  role: undefined,
  tabIndex: -1,
} as const

import type { View } from 'react-native'

/** A computer's keyboard. A phone tells of no key outside a text input, and works its controls by itself. */
export const keys = {
  /** From now on Space and Enter work every control that has the focus. */
  watch: () => {},
  /** The client's last act was a key, not a touch. */
  areInUse: () => false,
  /** Calls `onKey` for each key, such as "7" or "Backspace", while nothing covers the view. Returns how to stop. */
  listen: (_view: View | null, _onKey: (key: string) => void) => () => {},
}

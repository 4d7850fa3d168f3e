/*
 * Holds the typed digits as one string of at most four.
 */
import { useState } from 'react'

export const maxPinLength = 4

/** One passcode as it is typed. */
export const usePin = () => {
  const [pin, setPin] = useState('')
  return {
    pin,
    // Builds on the latest entry, so quick taps before a render all count.
    setPinSymbol: (digit: string) =>
      setPin((entered) => (entered.length < maxPinLength ? entered + digit : entered)),
    removePinSymbol: () => setPin((entered) => entered.slice(0, -1)),
    resetValue: () => setPin(''),
  }
}

import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { maxPinLength } from './usePin'

export enum PinStatus {
  DEFAULT,
  VALID,
  INVALID,
}

/** Milliseconds for which the result is shown. */
export const resultTime = 1500

interface PinMatching {
  pin: string
  /** Null matches nothing. */
  matchingValue: string | null
  /** Called with the result at once, for what must be stored even if the app is closed now. */
  onVerdict?: (isValid: boolean) => void
  /** Both are called when the result has been shown. */
  onInvalidMatching: () => void
  /**
   * `provenAt` is when the entry was complete, in ms since the epoch. The result shows until the promise has settled.
   */
  onSuccessMatching: (provenAt: number) => Promise<void> | void
}

/** Judges a complete entry, and shows the result before anything follows from it. */
export const usePinMatching = ({ pin, matchingValue, ...handlers }: PinMatching) => {
  const [status, setStatus] = useState(PinStatus.DEFAULT)
  const judgedAt = useRef(0)

  const judge = useEffectEvent(() => {
    if (pin.length !== maxPinLength || status !== PinStatus.DEFAULT) return
    judgedAt.current = Date.now()
    const isValid = pin === matchingValue
    handlers.onVerdict?.(isValid)
    setStatus(isValid ? PinStatus.VALID : PinStatus.INVALID)
  })
  useEffect(() => judge(), [pin, matchingValue])

  const finish = useEffectEvent(async () => {
    if (status === PinStatus.VALID) await handlers.onSuccessMatching(judgedAt.current)
    else handlers.onInvalidMatching()
    setStatus(PinStatus.DEFAULT)
  })
  useEffect(() => {
    if (status === PinStatus.DEFAULT) return
    const timer = setTimeout(() => finish(), resultTime)
    return () => clearTimeout(timer)
  }, [status])

  return status
}

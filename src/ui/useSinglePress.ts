import { NavigationContext } from '@react-navigation/native'
import { useContext, useLayoutEffect, useRef, useState } from 'react'

const BURST = 50 // ms

/** Kept outside React's state: two presses in one tick must know of each other. */
const createGate = () => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isRunning = false
  const run = async (action: () => unknown) => {
    isRunning = true
    try {
      await action()
    } finally {
      isRunning = false
    }
  }
  return (action: () => unknown) => {
    if (isRunning) return
    clearTimeout(timer)
    timer = setTimeout(() => run(action), BURST)
  }
}

/**
 * A press handler that runs its action once: a burst of presses counts as one, further ones are ignored
 * until the action has settled, and a screen that has lost the focus answers none.
 */
export const useSinglePress = (action: () => unknown) => {
  const navigation = useContext(NavigationContext)
  const [press] = useState(createGate)
  const latest = useRef(action)
  useLayoutEffect(() => {
    latest.current = action
  })
  return () =>
    press(() => {
      if (navigation && !navigation.isFocused()) return undefined
      return latest.current()
    })
}

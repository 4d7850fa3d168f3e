import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { activity } from './activity'
import type { TouchArea as phone, TouchAreaProps } from './TouchArea'

// A screen reader or a voice control sends only the last three.
const kinds = ['pointerdown', 'keydown', 'wheel', 'click', 'contextmenu', 'beforeinput']

const rest = ['touchstart', 'mousedown', 'pointerup', 'touchend', 'mouseup', 'click']

const stop = (event: Event) => {
  event.stopPropagation()
  if (event.cancelable) event.preventDefault()
}

/** A click that no finger has made counts no presses: it is a screen reader's, and a new press. */
const stopOfTouch = (event: Event) => {
  if (event.type !== 'click' || (event as MouseEvent).detail > 0) stop(event)
}

/** What the browser still makes of a touch: it would reach whatever has come to lie under the finger. */
const stopRestOfTouch = () => {
  for (const kind of rest) addEventListener(kind, stopOfTouch, { capture: true, passive: false })
  const end = () => {
    for (const kind of rest) removeEventListener(kind, stopOfTouch, { capture: true })
  }
  addEventListener('pointerdown', end, { capture: true, once: true })
}

export const TouchArea: typeof phone = ({ onActivity, ...others }: TouchAreaProps) => {
  const view = useRef<View>(null)
  useEffect(() => activity.listen(onActivity), [onActivity])
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    const handle = (event: Event) => {
      if (!onActivity()) return
      stop(event)
      if (event.type === 'pointerdown') stopRestOfTouch()
    }
    for (const kind of kinds) element?.addEventListener(kind, handle, { capture: true })
    return () => {
      for (const kind of kinds) element?.removeEventListener(kind, handle, { capture: true })
    }
  }, [onActivity])
  return <View {...others} ref={view} />
}

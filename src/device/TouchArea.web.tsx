import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { TouchArea as phone, TouchAreaProps } from './TouchArea'

const kinds = ['pointerdown', 'keydown', 'wheel']

const rest = ['touchstart', 'mousedown', 'pointerup', 'touchend', 'mouseup', 'click']

const stop = (event: Event) => {
  event.stopPropagation()
  if (event.cancelable) event.preventDefault()
}

/** What the browser still makes of a touch: it would reach whatever has come to lie under the finger. */
const stopRestOfTouch = () => {
  for (const kind of rest) addEventListener(kind, stop, { capture: true, passive: false })
  const end = () => {
    for (const kind of rest) removeEventListener(kind, stop, { capture: true })
  }
  addEventListener('pointerdown', end, { capture: true, once: true })
}

export const TouchArea: typeof phone = ({ onActivity, ...others }: TouchAreaProps) => {
  const view = useRef<View>(null)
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

import { useEffect, useRef, useSyncExternalStore } from 'react'
import type { ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { activity } from './activity'
import { fingerWidth, scenes } from './scenes'
import type { TouchArea as phone, TouchAreaProps } from './TouchArea'

// A screen reader or a voice control sends only the last three.
const kinds = ['pointerdown', 'keydown', 'wheel', 'click', 'contextmenu', 'beforeinput']

const rest = ['touchstart', 'mousedown', 'pointerup', 'touchend', 'mouseup', 'click']

const stop = (event: Event) => {
  event.stopPropagation()
  if (event.cancelable) event.preventDefault()
}

/** A click with no `detail` comes from a screen reader, not from this touch: it is a new press, and goes through. */
const stopOfTouch = (event: Event) => {
  if (event.type !== 'click' || (event as MouseEvent).detail > 0) stop(event)
}

/** Stops the events that still follow a touch: they would reach whatever has come to lie under the finger. */
const stopRestOfTouch = () => {
  for (const kind of rest) addEventListener(kind, stopOfTouch, { capture: true, passive: false })
  const end = () => {
    for (const kind of rest) removeEventListener(kind, stopOfTouch, { capture: true })
  }
  addEventListener('pointerdown', end, { capture: true, once: true })
}

const styles = StyleSheet.create({
  veil: { position: 'fixed', zIndex: 9999 } as unknown as ViewStyle,
  whole: { top: 0, right: 0, bottom: 0, left: 0 },
  spot: { width: 2 * fingerWidth, height: 2 * fingerWidth },
  row: { left: 0, width: '100%' },
})

/** Lies over what takes no press yet. So a browser test sees that its button can't be pressed, and waits. */
const Veil = () => {
  const veil = useSyncExternalStore(scenes.veil.subscribe, scenes.veil.get)
  if (!veil) return null
  const { spot, isWide, isWhole } = veil
  if (isWhole) return <View style={[styles.veil, styles.whole]} testID="veil" />
  if (spot === 'back') return null
  const place = { left: spot.x - fingerWidth, top: spot.y - fingerWidth }
  return <View style={[styles.veil, styles.spot, place, isWide && styles.row]} testID="veil" />
}

const isPress = (event: Event): event is PointerEvent => event.type === 'pointerdown'

const isIgnored = ({ clientX: x, clientY: y, timeStamp }: PointerEvent) => scenes.ignores({ x, y }, timeStamp)

export const TouchArea: typeof phone = ({ onActivity, children, ...others }: TouchAreaProps) => {
  const view = useRef<View>(null)
  useEffect(() => activity.listen(onActivity), [onActivity])
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    const handle = (event: Event) => {
      if (!onActivity() && !(isPress(event) && isIgnored(event))) return
      stop(event)
      if (isPress(event)) stopRestOfTouch()
    }
    for (const kind of kinds) element?.addEventListener(kind, handle, { capture: true })
    return () => {
      for (const kind of kinds) element?.removeEventListener(kind, handle, { capture: true })
    }
  }, [onActivity])
  return (
    <View {...others} ref={view}>
      {children}
      <Veil />
    </View>
  )
}

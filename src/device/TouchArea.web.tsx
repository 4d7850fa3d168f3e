import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { activity } from './activity'
import { createHurryCheck, doubleTapTime, fingerWidth, scenes } from './scenes'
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

const createShield = ({ clientX, clientY }: MouseEvent) => {
  const shield = document.createElement('div')
  const [left, top, size] = [clientX - fingerWidth, clientY - fingerWidth, 2 * fingerWidth]
  shield.style.cssText = `position: fixed; z-index: 9999; left: ${left}px; top: ${top}px; width: ${size}px; height: ${size}px`
  // A press on the shield must not take the focus from a field.
  shield.addEventListener('mousedown', (event) => event.preventDefault())
  return shield
}

/**
 * For the browser tests: while a further press on the last one's spot would be ignored, a shield covers that spot. So a
 * test sees that its button can't be pressed yet, and waits.
 */
const shieldLastSpot = (isHurried: ReturnType<typeof createHurryCheck>) => {
  let last: MouseEvent | undefined
  let pressedScene = 0
  let shield: HTMLElement | undefined
  const cover = (press: MouseEvent) => {
    shield?.remove()
    const own = createShield(press)
    document.body.append(own)
    setTimeout(() => own.remove(), doubleTapTime)
    shield = own
  }
  const beginPress = (press: PointerEvent) => {
    // None comes while a press is under way, which could itself end on it.
    last = undefined
    pressedScene = scenes.count()
    // The check hears of a press on the shield too: without a pause, the next one is ignored as well.
    if (press.target === shield && isHurried(press.clientX, press.clientY, press.timeStamp)) cover(press)
    else shield?.remove()
  }
  const endPress = (press: MouseEvent) => {
    // Keys and screen readers press no spot.
    if (!press.detail) return
    last = press
    // A long press has opened something before it ended.
    if (scenes.count() !== pressedScene) cover(press)
  }
  const stopListening = scenes.subscribe(() => last && cover(last))
  addEventListener('pointerdown', beginPress, { capture: true })
  addEventListener('click', endPress, { capture: true })
  return () => {
    removeEventListener('pointerdown', beginPress, { capture: true })
    removeEventListener('click', endPress, { capture: true })
    stopListening()
  }
}

const isPress = (event: Event): event is PointerEvent => event.type === 'pointerdown'

export const TouchArea: typeof phone = ({ onActivity, ...others }: TouchAreaProps) => {
  const view = useRef<View>(null)
  const [isHurried] = useState(createHurryCheck)
  useEffect(() => activity.listen(onActivity), [onActivity])
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null
    const handle = (event: Event) => {
      if (!onActivity() && !(isPress(event) && isHurried(event.clientX, event.clientY, event.timeStamp)))
        return
      stop(event)
      if (isPress(event)) stopRestOfTouch()
    }
    for (const kind of kinds) element?.addEventListener(kind, handle, { capture: true })
    return () => {
      for (const kind of kinds) element?.removeEventListener(kind, handle, { capture: true })
    }
  }, [onActivity])
  useEffect(() => shieldLastSpot(isHurried), [])
  return <View {...others} ref={view} />
}

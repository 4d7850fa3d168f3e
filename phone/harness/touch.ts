import { phone } from '../fakes/phone'
import { getDrawing } from './app'
import type { Drawn, Place } from './drawing'
import { flattenStyle, listViews } from './drawing'

/** Nothing is laid out here: each touch has a spot of its own, a thumb's width further down than the last one. */
let pageY = 0

const createTouch = (timestamp = Date.now(), pageX = 1, others: object[] = []) => {
  const finger = { identifier: others.length, pageX, pageY, locationX: 1, locationY: 1, timestamp }
  const target = { measure: () => {} }
  return {
    nativeEvent: { ...finger, touches: [...others, finger], changedTouches: [finger] },
    target,
    currentTarget: target,
    persist: () => {},
    stopPropagation: () => {},
    preventDefault: () => {},
    isDefaultPrevented: () => false,
  }
}

const letsNoTouchIn = ({ props }: Drawn) =>
  (props.pointerEvents ?? flattenStyle(props.style).pointerEvents) === 'none'

/** The innermost view that wants a touch on this place; none while a button is disabled. */
export const findResponder = ({ view, around }: Place) => {
  const views = [...around, view]
  const end = views.findIndex(letsNoTouchIn)
  const nearest = views.slice(0, end < 0 ? undefined : end).findLast(({ props }) => props.onClick)
  return nearest?.props.onStartShouldSetResponder?.(createTouch()) ? nearest : undefined
}

interface Spot {
  /** When the finger comes down on the row of the last touch. */
  onLastSpotAt?: number
  x?: number
}

/**
 * Puts a finger down as React Native hands it out: the views around may take it first. Returns how to lift it, or how the
 * list around it begins to scroll instead. A button that is disabled hears of it, and does nothing.
 */
export const touch = (place: Place, { onLastSpotAt, x }: Spot = {}) => {
  if (onLastSpotAt === undefined) pageY += 44
  const event = createTouch(onLastSpotAt, x)
  const taker = [...place.around, place.view].find(({ props }) =>
    props.onStartShouldSetResponderCapture?.(event),
  )
  const props = (taker ?? findResponder(place))?.props
  props?.onResponderGrant?.(event)
  for (const view of [place.view, ...place.around.toReversed()]) view.props.onTouchStart?.(event)
  return (end: 'lift' | 'scroll' = 'lift') =>
    end === 'lift' ? props?.onResponderRelease?.(event) : props?.onResponderTerminate?.(event)
}

/**
 * A second finger comes down on `place` while the first one is on `held`. React Native presses nothing with it, and
 * Android tells of it as if it had come down on `held`, too.
 */
export const touchBeside = (held: Place, place: Place) => {
  const beyondAll = 1000
  const event = createTouch(undefined, beyondAll, [{ identifier: 0 }])
  phone.underFinger = { testID: place.view.props.testID, left: beyondAll, top: pageY }
  if (held.around.some(({ props }) => props.onStartShouldSetResponderCapture?.(event))) return
  const { view: touched, around } = phone.system === 'android' ? held : place
  for (const view of [touched, ...around.toReversed()]) view.props.onTouchStart?.(event)
}

/** The screen on top of a native stack, if there is one under it. */
const getDismissable = ({ type, children }: Drawn) => {
  if (type !== 'RNSScreenStack') return
  const screens = (children ?? []).filter((child) => typeof child === 'object')
  return screens.length > 1 ? screens.at(-1) : undefined
}

/**
 * Swipes from the screen's edge, as the native stacks of an iPhone take it: each asks only its own top screen, and the
 * stack around it goes back instead if that one allows it. Answers whether one has.
 */
export const swipeBack = () => {
  const screens = listViews(getDrawing()).flatMap(({ view }) => getDismissable(view) ?? [])
  const screen = screens.findLast(({ props }) => props.gestureEnabled !== false)
  screen?.props.onDismissed({ nativeEvent: { dismissCount: 1 } })
  return Boolean(screen)
}

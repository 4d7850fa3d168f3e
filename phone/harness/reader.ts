import { phone } from '../fakes/phone'
import { getDrawing } from './app'
import type { Drawn, Place } from './drawing'
import { flattenStyle, isHidden, listViews } from './drawing'

/** On Android React Native hides a text field by `aria-hidden` alone: it overwrites what says the same (TextInput.js). */
const isUnread = ({ type, props }: Drawn) =>
  props['aria-hidden'] || (type !== 'TextInput' && props.importantForAccessibility === 'no-hide-descendants')

/** What a screen reader stops at, and can press. */
const isStop = ({ type, props }: Drawn) =>
  type === 'TextInput' || Boolean(props.onClick && props.accessible !== false)

/** All stops of the screen in their order. An iPhone's has none inside another. */
export const listStops = () =>
  listViews(getDrawing(), (view) => isHidden(view) || isUnread(view)).filter(
    ({ view, around }) => isStop(view) && !(phone.system === 'ios' && around.some(isStop)),
  )

/** A text field hears each finger, whatever its style says (only ReactViewManager.kt knows `pointerEvents`). */
const isDeaf = ({ type, props }: Drawn) =>
  type !== 'TextInput' && ['none', 'box-only'].includes(flattenStyle(props.style).pointerEvents as string)

const isCover = (view: Drawn | string) => {
  if (typeof view === 'string' || isDeaf(view)) return false
  const { position, top, right, bottom, left } = flattenStyle(view.props.style)
  return position === 'absolute' && [top, right, bottom, left].every((edge) => edge === 0)
}

/**
 * Where Android's screen reader stops for a finger that rests on `place`. A view that keeps touches from what lies inside
 * passes no finger on, and hears of none itself (ReactViewGroup.kt, `dispatchGenericMotionEvent`); the view around it
 * then takes it for found, and stays silent too (Android's ViewGroup.java, `hasHoveredChild`).
 */
export const explore = ({ view, around }: Place) => {
  const views = [...around, view]
  const deaf = views.findIndex(isDeaf)
  const heard = deaf < 0 ? views : views.slice(0, deaf)
  const end = deaf < 0 ? views.length : heard.findLastIndex(({ children }) => children?.some(isCover)) + 1
  const unread = views.findIndex(isUnread)
  return views.slice(0, unread < 0 ? end : Math.min(end, unread)).findLast(isStop)
}

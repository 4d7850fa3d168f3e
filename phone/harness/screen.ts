import { getDrawing } from './app'
import type { Drawn, Place } from './drawing'
import { listViews, readText } from './drawing'
import { failOnFaults } from './faults'
import { outside } from './outside'

/** A view's test id, its label for screen readers, its placeholder or its whole text. */
export type Name = string | RegExp

const pause = 25
/** The limit counts looks, not seconds: none is taken while the app is being compiled or the machine is too busy. */
const mostLooks = 600
const stillLooks = 8

const getNames = (view: Drawn): unknown[] => {
  const { testID, accessibilityLabel, placeholder, 'aria-label': label } = view.props
  return [testID, accessibilityLabel, label, placeholder, view.type === 'Text' && readText(view)]
}

const isCalled = (view: Drawn, name: Name) =>
  getNames(view).some(
    (own) => typeof own === 'string' && (name instanceof RegExp ? name.test(own) : own === name),
  )

/** The views of that name that show now, the one on top first. */
export const findAll = (name: Name) =>
  listViews(getDrawing())
    .filter(({ view }) => isCalled(view, name))
    .reverse()

const isVeil = ({ view }: Place) => view.props.accessibilityHint?.endsWith('the bottom sheet')

/** The views of that name that can be seen and touched: none under a sheet, not even under one that is closing. */
export const findReachable = (name: Name) => {
  const places = listViews(getDrawing())
  const veil = places.findLastIndex(isVeil)
  // Until its veil shows, a sheet is drawn but still lies beyond the screen's edge.
  if (places[veil]?.view.props.jestAnimatedStyle.value.opacity === 0) return []
  return places
    .slice(Math.max(veil, 0))
    .filter(({ view }) => isCalled(view, name))
    .reverse()
}

const describeScreen = () => {
  const names = listViews(getDrawing()).flatMap(({ view }) => getNames(view).filter(Boolean))
  return [...new Set(names)].join(' | ')
}

/** Waits for `look` to find something, and gives it. */
export const until = async <T>(what: string, look: () => T | Promise<T>) => {
  const failure = new Error()
  for (let looks = 0; looks < mostLooks; looks += 1) {
    await outside.sleep(pause)
    failOnFaults()
    const found = await look()
    if (found) return found
  }
  failure.message = `Waited in vain for ${what}. The screen shows:\n${describeScreen()}`
  throw failure
}

/** Waits until a count has stood still for some looks. */
export const untilStill = (what: string, count: () => number) => {
  const counts: number[] = []
  return until(what, () => {
    counts.unshift(count())
    return counts[0] === counts[stillLooks]
  })
}

/** Waits for a view that need not show, such as one under the lock. */
export const untilDrawn = (name: Name) =>
  until(`"${name}" to be drawn`, () =>
    listViews(getDrawing(), () => false).some(({ view }) => isCalled(view, name)),
  )

/** Waits for a native view of that type; `name` is its own, or that of a view around it. */
export const findNative = (type: string, name?: Name, { orHidden = false } = {}) => {
  const fits = ({ view, around }: Place) =>
    view.type === type && (!name || [...around, view].some((one) => isCalled(one, name)))
  const skip = orHidden ? () => false : undefined
  return until(`a ${type} ${name ?? ''}`, () => listViews(getDrawing(), skip).findLast(fits)?.view)
}

/** Tells the app what a native view reports. */
export const report = (view: Drawn, handler: string, nativeEvent: object = {}) =>
  view.props[handler]?.({ nativeEvent, persist: () => {} })

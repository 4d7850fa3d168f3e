import type { RefObject } from 'react'
import type { ScrollView, View } from 'react-native'
import { Metrics } from '@/theme'

/** A scrolling page. Several screens may use the same name; the one that has the focus is in front. */
type Container = { name: string; view: ScrollView; isInFront: () => boolean }

export type AnchorEntry = {
  view: RefObject<View | null>
  /** Absent outside the app's own scrolling pages. */
  scroll?: RefObject<ScrollView | null>
  /** The latest properties of the component. */
  getProps: () => { name: string; treshold: number; onVisibilityChange?: (isVisible: boolean) => void }
  isVisible?: boolean
}

export type ScrollTarget = {
  name: string
  animated?: boolean
  /** Leaves the page still when the anchor is in view already. */
  shouldScrollOnlyInvisible?: boolean
}

type Measurable = Pick<View, 'measureInWindow'>

const measure = (view: Measurable | null | undefined) =>
  new Promise<{ y: number; height: number }>((resolve) => {
    view?.measureInWindow((_x, y, _width, height) => resolve({ y, height }))
  })

/** The types lack this method, and offer `getInnerViewNode`, which on a phone gives only a number. */
const getContent = (scrollView: ScrollView) =>
  (scrollView as unknown as { getInnerViewRef: () => Measurable | null }).getInnerViewRef()

/** Where an anchor lies in the scrolled page, and how much of it the client sees. */
const locate = async ({ view }: AnchorEntry, scrollView: ScrollView) => {
  const [anchor, page, frame] = await Promise.all([
    measure(view.current),
    measure(getContent(scrollView)),
    measure(scrollView as unknown as Measurable),
  ])
  const top = Math.max(anchor.y, frame.y)
  const bottom = Math.min(anchor.y + anchor.height, frame.y + frame.height)
  return { y: anchor.y - page.y, height: anchor.height, seen: bottom - top }
}

const isInView = ({ seen, height }: { seen: number; height: number }, treshold: number) =>
  seen > 0 && seen >= Math.min(treshold, height)

/** Knows the scrolling pages by name and the anchors in them. */
export const createAnchors = () => {
  const containers: Container[] = []
  const anchors = new Set<AnchorEntry>()

  const find = (name: string) => {
    const named = containers.filter((container) => container.name === name)
    return (named.findLast(({ isInFront }) => isInFront()) ?? named.at(-1))?.view
  }
  const isWithin = ({ scroll }: AnchorEntry, view: ScrollView) => !scroll || scroll.current === view

  const attach = (container: Container) => {
    containers.push(container)
    return () => {
      containers.splice(containers.indexOf(container), 1)
    }
  }
  const add = (anchor: AnchorEntry) => {
    anchors.add(anchor)
    return () => {
      anchors.delete(anchor)
    }
  }

  /** Tells an anchor's owner when it has come into view or left it. */
  const check = async (anchor: AnchorEntry, view = anchor.scroll?.current) => {
    const { treshold, onVisibilityChange } = anchor.getProps()
    if (!view || !onVisibilityChange) return
    const isVisible = isInView(await locate(anchor, view), treshold)
    if (isVisible === anchor.isVisible || !anchors.has(anchor)) return
    anchor.isVisible = isVisible
    onVisibilityChange(isVisible)
  }
  const checkAll = (name: string) => {
    const view = find(name)
    if (!view) return
    for (const anchor of anchors) if (isWithin(anchor, view)) check(anchor, view)
  }

  const scrollTo = async (
    container: string,
    { name, animated = true, shouldScrollOnlyInvisible = false }: ScrollTarget,
  ) => {
    const view = find(container)
    const anchor =
      view && [...anchors].find((entry) => entry.getProps().name === name && isWithin(entry, view))
    if (!anchor) return
    const place = await locate(anchor, view)
    if (shouldScrollOnlyInvisible && isInView(place, anchor.getProps().treshold)) return
    view.scrollTo({ y: Math.max(0, place.y - Metrics.margin), animated })
  }

  return { attach, add, check, checkAll, scrollTo }
}

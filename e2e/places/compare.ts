import type { Yoga } from 'yoga-layout/load'
import { Direction, Errata } from 'yoga-layout/load'
import type { View } from './readPage'
import { createReader } from './readPage'
import { createTexts } from './texts'

interface Place {
  left: number
  top: number
  width: number
  height: number
}

/** What a phone puts elsewhere. */
export interface Move {
  view: View
  browser: Place
  phone: Place
}

/** In points. Less is hard to see. */
export const tolerance = 4

const isElsewhere = ({ browser, phone }: Move) =>
  (['left', 'top', 'width', 'height'] as const).some(
    (side) => Math.abs(browser[side] - phone[side]) > tolerance,
  )

/** Where each view stands on the page, in the order of the tree. */
const getPlaces = (root: View) => {
  const places: Place[] = []
  const add = ({ node, children }: View, x: number, y: number) => {
    const { left, top, width, height } = node.getComputedLayout()
    places.push({ left: x + left, top: y + top, width, height })
    for (const child of children) add(child, x + left, y + top)
  }
  add(root, 0, 0)
  return places
}

const list = (view: View): View[] => [view, ...view.children.flatMap(list)]

/** Lays a page out twice, without the faults of the phone's engine and with them. */
export const createComparison = (yoga: Yoga) => {
  const read = createReader(yoga)
  const config = yoga.Config.create()
  config.setPointScaleFactor(0)
  return (page: Element): Move[] => {
    const texts = createTexts()
    const root = read(page, config, texts)
    texts.show()
    const [browser, phone] = [Errata.None, Errata.All].map((errata) => {
      config.setErrata(errata)
      root.node.calculateLayout(undefined, undefined, Direction.LTR)
      return getPlaces(root)
    })
    texts.remove()
    root.node.freeRecursive()
    return list(root)
      .map((view, place) => ({ view, browser: browser![place]!, phone: phone![place]! }))
      .filter(isElsewhere)
  }
}

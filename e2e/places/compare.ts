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

const isElsewhere = (one: Place, other: Place) =>
  (['left', 'top', 'width', 'height'] as const).some((side) => Math.abs(one[side] - other[side]) > tolerance)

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

/** Where it really stands in this browser, with all that is scrolled at its beginning. */
const getTruePlace = (root: View, { element }: View): Place => {
  const { left, top } = root.element.getBoundingClientRect()
  const { x, y, width, height } = element.getBoundingClientRect()
  let [scrolledX, scrolledY] = [0, 0]
  for (let { parentElement: around } = element; around; around = around.parentElement) {
    scrolledX += around.scrollLeft
    scrolledY += around.scrollTop
  }
  return { left: x - left + scrolledX, top: y - top + scrolledY, width, height }
}

const list = (view: View): View[] => [view, ...view.children.flatMap(list)]

/**
 * Lays a page out twice: as browsers do, and with the faults of the phone's engine and texts that don't shrink. What
 * this browser has where a phone puts it is no move.
 */
export const createComparison = (yoga: Yoga) => {
  const read = createReader(yoga)
  const config = yoga.Config.create()
  config.setPointScaleFactor(0)
  return (page: Element): Move[] => {
    const texts = createTexts()
    const root = read(page, config, texts)
    texts.show()
    const layOut = (errata: Errata) => {
      config.setErrata(errata)
      root.node.calculateLayout(undefined, undefined, Direction.LTR)
      return getPlaces(root)
    }
    const browser = layOut(Errata.None)
    texts.shrinkAsOnPhones()
    const phone = layOut(Errata.All)
    texts.remove()
    root.node.freeRecursive()
    return list(root)
      .map((view, place) => ({ view, browser: browser[place]!, phone: phone[place]! }))
      .filter(
        ({ view, browser, phone }) =>
          isElsewhere(browser, phone) && isElsewhere(getTruePlace(root, view), phone),
      )
  }
}

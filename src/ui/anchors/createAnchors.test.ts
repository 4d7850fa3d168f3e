/*
 * Checks scrolling and visibility with fake views that answer `measureInWindow` at once with fixed
 * frames. `createPage` builds a page and its anchors in window coordinates, so the expected
 * numbers follow from its offset and the places' heights.
 */
import type { ScrollView, View } from 'react-native'
import { createAnchors } from './createAnchors'

/** A page 600 high, scrolled by `offset`, with places at heights from its start. */
const createPage = (offset = 0) => {
  const at = (y: number, height: number) =>
    ({ measureInWindow: (tell: (...frame: number[]) => void) => tell(0, y, 390, height) }) as unknown as View
  const scrollTo = jest.fn()
  const view = {
    ...at(100, 600),
    // A bare number, as on a phone: code that measured through this method instead of
    // `getInnerViewRef` would fail here.
    getInnerViewNode: () => 42,
    getInnerViewRef: () => at(100 - offset, 5000),
    scrollTo,
  }
  // The anchors' `scroll.current` and the attached view must be the same object, because
  // `isWithin` compares them by identity.
  const scroll = { current: view as unknown as ScrollView }
  const place = (name: string, y: number, onVisibilityChange?: (isVisible: boolean) => void) => ({
    view: { current: at(100 - offset + y, 80) },
    scroll,
    getProps: () => ({ name, treshold: 48, onVisibilityChange }),
  })
  return { view: scroll.current, scrollTo, place }
}

it('scrolls the page in front to its own anchor', async () => {
  const anchors = createAnchors()
  const [behind, front, other] = [createPage(), createPage(), createPage()]
  anchors.attach({ name: 'security', view: front.view, isInFront: () => true })
  // Attached after the front page, so taking merely the latest page of that name would fail the
  // test.
  anchors.attach({ name: 'security', view: behind.view, isInFront: () => false })
  anchors.attach({ name: 'form', view: other.view, isInFront: () => true })
  for (const page of [other, behind, front]) anchors.add(page.place('amount', 1000))
  await anchors.scrollTo('security', { name: 'amount' })
  await anchors.scrollTo('security', { name: 'nobody' })
  // The anchor lies 1100 - 100 = 1000 into the page, and the margin of 16 above it leaves 984. The
  // unknown name adds no call.
  expect(front.scrollTo.mock.calls).toEqual([[{ y: 984, animated: true }]])
  expect(behind.scrollTo).not.toHaveBeenCalled()
  expect(other.scrollTo).not.toHaveBeenCalled()
})

// The page shows 100 to 700 of the window. At 500 the anchor covers 600 to 680, so all 80 points
// show; at 560 it covers 660 to 740, and the 40 that show are fewer than the 48 asked for.
it.each([
  [500, 0],
  [560, 1],
])('leaves an anchor at %d, of which enough shows, where it is', async (y, calls) => {
  const anchors = createAnchors()
  const page = createPage()
  anchors.attach({ name: 'form', view: page.view, isInFront: () => true })
  anchors.add(page.place('amount', y))
  await anchors.scrollTo('form', { name: 'amount', shouldScrollOnlyInvisible: true })
  expect(page.scrollTo).toHaveBeenCalledTimes(calls)
})

it('tells once when an anchor leaves the view', async () => {
  const anchors = createAnchors()
  // Scrolled by 700, the anchor covers 0 to 80, above the page's top at 100.
  const page = createPage(700)
  const tell = jest.fn()
  const anchor = page.place('chart', 600, tell)
  anchors.add(anchor)
  await anchors.check(anchor)
  // The first check told because `isVisible` was still undefined; this one finds the same false
  // and stays silent.
  await anchors.check(anchor)
  expect(tell.mock.calls).toEqual([[false]])
})

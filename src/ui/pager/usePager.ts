import { useState } from 'react'

/**
 * The way through steps of which only those exist as pages that the client has reached. Steps may come and go: a page
 * behind one that was never reached goes too, and when the step on show goes, the one that has its place is shown.
 */
export const usePager = <Name extends string | number>(steps: readonly Name[], startIndex = 0) => {
  const startAt = (index: number) => ({ index, page: steps[index], reached: steps.slice(0, index + 1) })
  const [way, setWay] = useState(startAt(startIndex))

  const found = way.page === undefined ? -1 : steps.indexOf(way.page)
  const index = found < 0 ? Math.max(Math.min(way.index, steps.length - 1), 0) : found
  const end = steps.findIndex((name, place) => place > index && !way.reached.includes(name))
  const pages = end < 0 ? steps : steps.slice(0, end)

  /** Beyond either end nothing happens. */
  const goTo = (to: number) => {
    if (to < 0 || to >= steps.length) return
    setWay({ index: to, page: steps[to], reached: steps.slice(0, Math.max(to + 1, pages.length)) })
  }

  return {
    /** For `Pager`. */
    paging: { pages, page: steps[index], onPageChange: (name: Name) => goTo(steps.indexOf(name)) },
    index,
    isFirst: index === 0,
    isLast: index >= steps.length - 1,
    goTo,
    /** From the page that is drawn: two calls in one tick turn one page. */
    goNext: () => goTo(index + 1),
    goBack: () => goTo(index - 1),
    /** Shows this page, and forgets all behind it. */
    restart: (at = startIndex) => setWay(startAt(at)),
  }
}

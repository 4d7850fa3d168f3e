import { useState } from 'react'

/**
 * Leads through steps, of which only those that the client has reached exist as pages. Steps may come and go: pages
 * after a step that was never reached are dropped, and if the shown step goes, the one that takes its place is shown.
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
    /** Counts from the page that is drawn, so two calls in one tick turn only one page. */
    goNext: () => goTo(index + 1),
    goBack: () => goTo(index - 1),
    /** Shows this page, and forgets all behind it. */
    restart: (at = startIndex) => setWay(startAt(at)),
  }
}

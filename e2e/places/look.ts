import { loadYoga } from 'yoga-layout/load'
import { createComparison } from './compare'
import { describeMoves } from './describe'

declare global {
  interface Window {
    /** What would stand elsewhere on a phone, in words. Empty for a page that has been looked at. */
    __lookAsPhone?: () => string[]
    __tellOfPhone?: (lines: string[]) => void
  }
}

/** More would only follow from these. */
const mostLines = 3

const getScreen = () => {
  const views = (window.__log ?? []).filter(({ name }) => name === 'screen_view')
  return (views.at(-1)?.data as { screen_name?: string } | undefined)?.screen_name ?? location.pathname
}

// Runs in the page. Both layouts come from one moment, so that it doesn't matter what moves or loads.
loadYoga().then((yoga) => {
  const findMoves = createComparison(yoga)
  const known = new Set<string>()
  window.__lookAsPhone = () => {
    const page = document.getElementById('root')
    if (!page) return []
    const content = `${page.getElementsByTagName('*').length} ${page.textContent}`
    if (known.has(content)) return []
    known.add(content)
    return describeMoves(findMoves(page))
      .slice(0, mostLines)
      .map((line) => `${getScreen()}: ${line}`)
  }
})

// A client presses what has come to rest, and each press may leave the page.
window.addEventListener(
  'pointerdown',
  () => {
    const lines = window.__lookAsPhone?.() ?? []
    if (lines.length > 0) window.__tellOfPhone?.(lines)
  },
  true,
)

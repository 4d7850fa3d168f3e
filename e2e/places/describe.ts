import type { Move } from './compare'
import { tolerance } from './compare'

/** What a change is called when it is positive, and when it is negative. */
const directions = { left: ['further right', 'further left'], top: ['lower', 'higher'] } as const
const sizes = { width: 'wide', height: 'high' } as const

/** Whether it draws something, not only holds what does. */
const isDrawn = ({ view, browser }: Move) => {
  const { element, children } = view
  if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false
  if (browser.width <= 1 || browser.height <= 1) return false
  if (children.length === 0 && (element.textContent || element.matches('svg, img, input, textarea')))
    return true
  const { backgroundColor, borderTopWidth, borderBottomWidth, boxShadow } = getComputedStyle(element)
  const hasBorder = Number.parseFloat(borderTopWidth) + Number.parseFloat(borderBottomWidth) > 0
  return !/, 0\)$/.test(backgroundColor) || hasBorder || boxShadow !== 'none'
}

/** What a screen reader alone finds stands in a view of one point. */
const isForReading = ({ view }: Move) => {
  for (let { parentElement: around } = view.element; around; around = around.parentElement)
    if (around.clientWidth <= 1 && getComputedStyle(around).overflowX === 'hidden') return true
  return false
}

const getWords = (element: Element) =>
  // biome-ignore lint/performance/useDomNodeTextContent: that would run the words of neighbours together
  (element.getAttribute('aria-label') || (element as HTMLElement).innerText || '').replace(/\s+/g, ' ').trim()

/** By what one sees of it, or of what it stands in, and by its `testID`. */
const name = (element: Element) => {
  let named: Element | null = element
  while (named && !getWords(named)) named = named.parentElement
  const words = named ? getWords(named) : ''
  const quote = `"${words.length > 50 ? `${words.slice(0, 50)}…` : words}"`
  const testID = element.closest('[data-testid]')?.getAttribute('data-testid')
  return `${named === element ? quote : `what is drawn in ${quote}`}${testID ? ` (testID "${testID}")` : ''}`
}

const describe = ({ view, browser, phone }: Move) => {
  const changes: string[] = []
  for (const side of ['width', 'height'] as const)
    if (Math.abs(phone[side] - browser[side]) > tolerance)
      changes.push(`is ${Math.round(phone[side])} points ${sizes[side]}, not ${Math.round(browser[side])}`)
  for (const side of ['left', 'top'] as const) {
    const distance = Math.round(phone[side] - browser[side])
    if (Math.abs(distance) > tolerance)
      changes.push(`stands ${Math.abs(distance)} points ${directions[side][distance > 0 ? 0 : 1]}`)
  }
  return `${name(view.element)} ${changes.join(' and ')}`
}

const growth = ({ browser, phone }: Move) =>
  Math.max(phone.width - browser.width, phone.height - browser.height)

/** In words, the likely cause first: what takes more room moves the rest. */
export const describeMoves = (moves: Move[]) => {
  const seen = moves.filter((move) => isDrawn(move) && !isForReading(move))
  const outer = seen.filter(({ view }) =>
    seen.every((other) => other.view === view || !other.view.element.contains(view.element)),
  )
  return outer.sort((one, other) => growth(other) - growth(one)).map(describe)
}

interface Way {
  /** The steps that apply, and the one on show until it is left. */
  steps: string[]
  /** The steps that exist as pages. */
  pages: string[]
  /** The one on show; undefined when there are no steps. */
  page: string | undefined
  /** The last page that a swipe can reach: a swipe can't pass a page whose changes aren't saved. */
  reach: string | undefined
}

interface Course {
  /** The names of all steps, in their order. */
  order: string[]
  /** Those that apply at this moment. */
  getApplying: () => string[]
}

/**
 * Which pages exist, and which is shown. Kept outside React's state: a step stores its work, reports and submits in
 * one tick, often from a handler that was drawn long ago.
 */
export const createWizard = ({ order, getApplying }: Course) => {
  const listeners = new Set<() => void>()
  const accepted = new Set<string>()
  const edited = new Set<string>()
  const first = getApplying()
  let way: Way = { steps: first, pages: first.slice(0, 1), page: first[0], reach: first[0] }

  /** Shows the wanted page. The other pages stay only up to the first place at which the steps have changed. */
  const show = (wanted: string | undefined, kept = way.pages) => {
    const applying = getApplying()
    const page = applying.length > 0 ? (wanted ?? applying[0]) : undefined
    const steps = order.filter((name) => name === page || applying.includes(name))
    const end = steps.findIndex((name, place) => name !== way.steps[place] || name !== kept[place])
    const pages = steps.filter((name, place) => end < 0 || place < end || name === page)
    for (const marks of [accepted, edited])
      for (const name of marks) if (!pages.includes(name)) marks.delete(name)
    const next = { steps, pages, page, reach: pages.find((name) => edited.has(name)) ?? pages.at(-1) }
    if (JSON.stringify(next) === JSON.stringify(way)) return
    way = next
    for (const listener of listeners) listener()
  }

  const followSteps = () => show(way.page)

  const report = (name: string, isValid: boolean) => {
    const place = way.pages.indexOf(name)
    if (place < 0) return
    if (isValid) {
      accepted.add(name)
      return
    }
    accepted.delete(name)
    const kept = way.pages.slice(0, place + 1)
    show(kept.find((page) => page === way.page) ?? name, kept)
  }

  const edit = (name: string) => {
    if (name !== way.page) return
    edited.add(name)
    followSteps()
  }

  /** Turns to the next page, or to an earlier step that is still open. "finished": there is neither. */
  const submit = (name: string): 'ignored' | 'turned' | 'finished' => {
    followSteps()
    if (name !== way.page || !accepted.has(name)) return 'ignored'
    edited.delete(name)
    const shown = way.steps.indexOf(name)
    const next = way.steps.find((step, place) => place > shown || !accepted.has(step))
    if (next === undefined) return 'finished'
    show(next)
    return 'turned'
  }

  /** Shows a page, if it exists and a swipe can reach it. */
  const turnTo = (name: string) => {
    const place = way.pages.indexOf(name)
    if (place >= 0 && place <= way.pages.indexOf(way.reach ?? '')) show(name)
  }

  const subscribe = (listener: () => void) => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }

  return { getWay: () => way, subscribe, followSteps, report, edit, submit, turnTo }
}

import { format } from 'node:util'

// Jest itself fails a journey on an unhandled rejection and on an error in a timer.

const faults = new Set<string>()

/** For what would be wrong on a phone, though nothing throws here. */
export const noteFault = (...what: unknown[]) => {
  faults.add(format(...what))
}

/** The faults so far, which then no longer fail the journey: for one that causes them on purpose. */
export const takeFaults = () => {
  const taken = [...faults]
  faults.clear()
  return taken
}

export const failOnFaults = () => {
  if (faults.size) throw new Error(`On a phone this goes wrong:\n\n${takeFaults().join('\n\n')}`)
}

import type { AddressDraft } from '@/components'
import { isUKAddress, isWholeAddress } from '@/components'

// A history begins with the current address; each further one came before it.

const coverMonths = 36
const mostAddresses = 4

const countMonths = (history: AddressDraft[]) =>
  history.reduce((total, { months_at_address }) => total + (months_at_address || 0), 0)

/** Without the addresses from before the last three years. */
export const trimToCover = (history: AddressDraft[]) =>
  history.filter((_, index) => countMonths(history.slice(0, index)) < coverMonths)

export const needsEarlierAddress = (history: AddressDraft[]) =>
  countMonths(history) < coverMonths && history.length < mostAddresses

/** The current address needs its time too: `toSentHistory` would leave it out and make a former one the current. */
export const isValidHistory = (history: AddressDraft[]) => {
  const [current] = history
  if (!current || !isUKAddress(current) || !history.every(isWholeAddress)) return false
  return Boolean(current.months_at_address && history.at(-1)?.months_at_address)
}

export const toSentHistory = (history: AddressDraft[]) =>
  history
    .filter(({ months_at_address }) => months_at_address)
    .map((address, index) => ({ ...address, is_current: index === 0 }))

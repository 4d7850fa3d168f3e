import type { Frequency } from '@/api'

interface FrequencyItem {
  id: Frequency
  name: string
  /** Follows an amount. */
  period: string
}

const monthly: FrequencyItem = { id: 'MONTHLY', name: 'Monthly', period: 'a month' }

/** How often a savings plan pays, in the order of the pickers. */
export const frequencyItems: FrequencyItem[] = [
  { id: 'WEEKLY', name: 'Weekly', period: 'a week' },
  { id: 'FORTNIGHT', name: 'Fortnightly', period: 'every 2 weeks' },
  monthly,
]

/** A direct debit names no frequency: it pays monthly. */
const find = (id?: string | null) => frequencyItems.find((item) => item.id === id) ?? monthly

export const frequencyName = (id?: string | null) => find(id).name

export const frequencyPeriod = (id?: string | null) => find(id).period

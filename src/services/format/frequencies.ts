import type { Frequency } from '@/api'

interface FrequencyItem {
  id: Frequency
  name: string
  /** Written after an amount: "£50 a month". */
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

/** The least that a plan pays each time, in pounds. */
export const getPlanMinimum = (frequency?: string | null) => (frequency === 'MONTHLY' ? 50 : 20)

/** The days on which a weekly or fortnightly plan can start. The records carry the id as a number. */
export const weekDays = [
  { id: '1', name: 'Monday' },
  { id: '2', name: 'Tuesday' },
  { id: '3', name: 'Wednesday' },
  { id: '4', name: 'Thursday' },
  { id: '5', name: 'Friday' },
]

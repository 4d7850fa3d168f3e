import { differenceInDays } from 'date-fns/differenceInDays'
import type { ClientBankAccount } from '@/api'

const restingDays = 30

/** Undefined when another account may be nominated; else the whole days since the last nomination. */
export const getNominationLimit = (nominated: ClientBankAccount | null, now = new Date()) => {
  if (!nominated?.manually_nominated_dt) return undefined
  // The phone's clock may be behind the platform's.
  const daysFromNomination = Math.max(differenceInDays(now, nominated.manually_nominated_dt), 0)
  return daysFromNomination <= restingDays ? { daysFromNomination } : undefined
}

export type NominationLimit = ReturnType<typeof getNominationLimit>

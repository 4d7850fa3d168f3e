import { useState } from 'react'
import { formatNumber } from '@/services'
import type { AddressDraft } from './addressDraft'

export type Time = Required<Pick<AddressDraft, 'years' | 'months' | 'months_at_address'>>

/** A point ends the entry, and stays in the field: without it the 5 of "1.5" would make 15. */
const toEntry = (typed: string) => {
  const [whole, ...fractions] = typed.split(/[.,]/)
  return formatNumber(whole) + (fractions.length > 0 ? '.' : '')
}

const toCount = (entry: string) => Number.parseInt(entry, 10) || 0

const getEntries = ({ months_at_address: total }: AddressDraft) =>
  total ? { years: String(Math.floor(total / 12)), months: String(total % 12) } : { years: '', months: '' }

/** The two fields start from the address, which is read once. Only the client's own changes are reported. */
export const useTimeAtAddress = (address: AddressDraft, onSelectTimeAtAddress: (time: Time) => void) => {
  const [entries, setEntries] = useState(() => getEntries(address))

  const getField = (part: keyof typeof entries, max: number) => ({
    value: entries[part],
    isError: toCount(entries[part]) > max,
    errorText: `Max value is ${max}`,
    onChangeText: (typed: string) => {
      const changed = { ...entries, [part]: toEntry(typed) }
      const [years, months] = [toCount(changed.years), toCount(changed.months)]
      setEntries(changed)
      onSelectTimeAtAddress({ years, months, months_at_address: years * 12 + months })
    },
    onBlur: () => setEntries((held) => ({ ...held, [part]: held[part].replace('.', '') })),
  })

  return { getField }
}

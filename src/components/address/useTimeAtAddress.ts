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

type Entries = Record<'years' | 'months', string>

const getEntries = ({ months_at_address: total }: AddressDraft): Entries =>
  total ? { years: String(Math.floor(total / 12)), months: String(total % 12) } : { years: '', months: '' }

/** The two fields show the address's own time until the client types one. Only that is reported. */
export const useTimeAtAddress = (address: AddressDraft, onSelectTimeAtAddress: (time: Time) => void) => {
  const [typed, setTyped] = useState<Entries>()
  // An address that has taken the place of the typed one brings its own.
  const entries = (address.years !== undefined && typed) || getEntries(address)

  const getField = (part: keyof Entries, max: number) => ({
    value: entries[part],
    isError: toCount(entries[part]) > max,
    errorText: `Max value is ${max}`,
    onChangeText: (text: string) => {
      const changed = { ...entries, [part]: toEntry(text) }
      const [years, months] = [toCount(changed.years), toCount(changed.months)]
      setTyped(changed)
      onSelectTimeAtAddress({ years, months, months_at_address: years * 12 + months })
    },
    onBlur: () => setTyped((held) => held && { ...held, [part]: held[part].replace('.', '') }),
  })

  return { getField }
}

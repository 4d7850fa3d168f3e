/*
 * Asks whether this tax year's contributions move too, and keeps the answer in
 * `transfer_current_year` as "YES" or "NO".
 */
import { useController } from 'react-hook-form'
import { RadioField } from '@/fields'
import { taxYear } from '@/services'
import { Question } from '../../form/Question'
import type { ISAFieldProps } from '../isaForm'

export const TransferCurrentYearField = ({ control }: ISAFieldProps) => {
  const {
    field: { value, onChange },
  } = useController({ control, name: 'transfer_current_year' })
  // Both radios share one value and one setter; `initialValue` tells them apart.
  const option = { value, onChangeText: onChange }
  // The year in which the tax year starts: 2024 reads as "(2024-2025)".
  const start = taxYear()
  return (
    <Question
      text={`Do you want to transfer ISA contributions from the current tax year (${start}-${start + 1})?`}
    >
      <RadioField {...option} initialValue="NO" label="No, don’t transfer this year’s contributions" />
      <RadioField {...option} initialValue="YES" label="Yes, transfer all of my current tax year ISA" />
    </Question>
  )
}

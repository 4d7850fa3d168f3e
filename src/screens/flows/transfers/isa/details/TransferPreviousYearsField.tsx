/*
 * Asks whether none, all or part of the earlier years' contributions move, and keeps "NO", "ALL"
 * or "PART" in `transfer_previous_years`. The amount for "PART" is a separate form value,
 * `previous_years_amount`, which its own `TextField` reads and writes.
 */
import { useController } from 'react-hook-form'
import { RadioField } from '@/fields'
import { Statements } from '../../../declarations/Statements'
import { Question } from '../../form/Question'
import { TextField } from '../../form/TextField'
import type { ISAFieldProps } from '../isaForm'

export const TransferPreviousYearsField = ({ control }: ISAFieldProps) => {
  const {
    field: { value, onChange },
  } = useController({ control, name: 'transfer_previous_years' })
  const option = { value, onChangeText: onChange }
  // The amount is drawn only for "PART". It is given no visible label, so `accessibilityLabel` is
  // what names it for a screen reader.
  return (
    <Statements>
      <Question text="Do you want to transfer ISA contributions from previous tax years?">
        <RadioField {...option} initialValue="NO" label="No, don’t transfer any previous years" />
        <RadioField {...option} initialValue="ALL" label="Yes, transfer all of my previous tax years’ ISA" />
        <RadioField
          {...option}
          initialValue="PART"
          label="Yes, transfer part of my previous tax years’ ISA"
        />
      </Question>
      {value === 'PART' && (
        <TextField
          control={control}
          name="previous_years_amount"
          isMoney
          size="big"
          accessibilityLabel="Amount from previous tax years"
        />
      )}
    </Statements>
  )
}

/*
 * Asks for the type of transfer and, if it is partial, about the current and the previous tax
 * years. The three answers are watched here both to choose what is drawn and to clear the
 * `transfer_details` message, which belongs to them together and not to a single input.
 */
import { useEffect } from 'react'
import type { UseFormClearErrors } from 'react-hook-form'
import { useWatch } from 'react-hook-form'
import { Typography } from '@/theme'
import { Anchor, Heading } from '@/ui'
import { Statements } from '../../../declarations/Statements'
import { FieldMessage } from '../../form/FieldMessage'
import type { ISAFieldProps, ISAForm } from '../isaForm'
import { TransferCurrentYearField } from './TransferCurrentYearField'
import { TransferPreviousYearsField } from './TransferPreviousYearsField'
import { TransferTypeField } from './TransferTypeField'

type TransferDetailsProps = ISAFieldProps & { clearErrors: UseFormClearErrors<ISAForm> }

/** How much of the ISA moves. */
export const TransferDetails = ({ control, clearErrors }: TransferDetailsProps) => {
  // The values come in the order of `name`, so the two lists must be changed together.
  const [type, currentYear, previousYears] = useWatch({
    control,
    name: ['transfer_type', 'transfer_current_year', 'transfer_previous_years'],
  })
  // This error means that the answers would move nothing, so any change of them clears it.
  useEffect(() => clearErrors('transfer_details'), [type, currentYear, previousYears])
  // The "transfer-details" anchor holds the heading, which is drawn for every type, whereas the
  // anchors of the two questions exist only while the type is "PARTIAL".
  return (
    <Statements>
      <Anchor name="transfer-details">
        <Heading>Transfer details</Heading>
      </Anchor>
      <TransferTypeField control={control} />
      {type === 'PARTIAL' && (
        <>
          <FieldMessage control={control} name="transfer_details" />
          <Anchor name="transfer-current-year">
            <TransferCurrentYearField control={control} />
          </Anchor>
          <Anchor name="transfer-previous-years">
            <TransferPreviousYearsField control={control} />
          </Anchor>
        </>
      )}
      <Typography size={14}>
        Please note that the value of the ISA you are transferring may change with the markets.
      </Typography>
    </Statements>
  )
}

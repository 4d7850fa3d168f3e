/*
 * Asks whether the whole ISA or a part of it is to move, and keeps the answer in the form's
 * `transfer_type`. A fault on that field marks the picker, and the message below it finds the same
 * field by its name.
 */
import { useController } from 'react-hook-form'
import { View } from 'react-native'
import { VariantField } from '@/fields'
import { Typography } from '@/theme'
import { FieldMessage } from '../../form/FieldMessage'
import type { ISAFieldProps } from '../isaForm'

const question = 'How much of your ISA with this provider would you like to transfer?'

/**
 * The ids are the form's own values of `transfer_type`. The checks and the request compare with
 * them literally, so an id changed here has to change in `ISAForm` too.
 */
const variants = [
  { id: 'FULL', name: 'All of my ISA with this provider' },
  { id: 'PARTIAL', name: 'Part of my ISA with this provider' },
]

export const TransferTypeField = ({ control }: ISAFieldProps) => {
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ control, name: 'transfer_type' })
  return (
    <>
      <Typography size={14} weight="semibold">
        {question}
      </Typography>
      <View>
        <VariantField
          accessibilityLabel={question}
          placeholder="Please select an option"
          variants={variants}
          chosenId={value}
          onSelect={onChange}
          isError={Boolean(error)}
          sheetProps={{ height: 'CONTENT_HEIGHT' }}
          testID="transfer-type"
        />
        <FieldMessage control={control} name="transfer_type" />
      </View>
    </>
  )
}

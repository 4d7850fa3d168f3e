import { useRef } from 'react'
import { useController } from 'react-hook-form'
import { View } from 'react-native'
import { SelectField } from '@/fields'
import type { BottomSheetHandle } from '@/sheets'
import { VariantsSheet } from '@/sheets'
import { Typography } from '@/theme'
import { FieldMessage } from '../../form/FieldMessage'
import type { ISAFieldProps } from '../isaForm'

const question = 'How much of your ISA with this provider would you like to transfer?'

const variants = [
  { id: 'FULL', name: 'All of my ISA with this provider' },
  { id: 'PARTIAL', name: 'Part of my ISA with this provider' },
]

export const TransferTypeField = ({ control }: ISAFieldProps) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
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
        <SelectField
          accessibilityLabel={question}
          placeholder="Please select an option"
          value={variants.find(({ id }) => id === value)?.name ?? ''}
          isError={Boolean(error)}
          onPress={() => sheetRef.current?.present()}
          testID="transfer-type"
        />
        <FieldMessage control={control} name="transfer_type" />
      </View>
      <VariantsSheet
        ref={sheetRef}
        height="CONTENT_HEIGHT"
        variants={variants}
        onSelect={({ id }) => onChange(id)}
      />
    </>
  )
}

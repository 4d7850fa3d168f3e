import { useRef } from 'react'
import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { Keyboard } from 'react-native'
import { SelectField } from '@/fields'
import type { BottomSheetHandle, Variant } from '@/sheets'
import { VariantsSheet } from '@/sheets'
import type { PlanForm } from '../usePlanForm'

interface ChoiceFieldProps {
  control: Control<PlanForm>
  name: 'frequency' | 'start_day_week'
  label: string
  sheetTitle: string
  hintText?: string
  variants: Variant[]
  isFixed?: boolean
}

export const required = 'This field is required'

/** One of a few, chosen in a sheet. */
export const ChoiceField = ({ control, name, sheetTitle, variants, isFixed, ...rest }: ChoiceFieldProps) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ name, control, rules: { required } })

  const handlePress = () => {
    Keyboard.dismiss()
    sheetRef.current?.present()
  }
  return (
    <>
      <SelectField
        {...rest}
        value={variants.find(({ id }) => id === value)?.name ?? ''}
        isError={Boolean(error)}
        errorText={error?.message}
        editable={!isFixed}
        onPress={handlePress}
      />
      <VariantsSheet
        ref={sheetRef}
        title={sheetTitle}
        rightPartText="Close"
        height="CONTENT_HEIGHT"
        variants={variants}
        onSelect={({ id }) => onChange(id)}
      />
    </>
  )
}

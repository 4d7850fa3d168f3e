import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { VariantField } from '@/fields'
import type { Variant } from '@/sheets'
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

/** A field whose few options are chosen in a sheet. */
export const ChoiceField = ({ control, name, sheetTitle, variants, isFixed, ...rest }: ChoiceFieldProps) => {
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ name, control, rules: { required } })

  return (
    <VariantField
      {...rest}
      variants={variants}
      chosenId={value}
      onSelect={onChange}
      isError={Boolean(error)}
      errorText={error?.message}
      editable={!isFixed}
      sheetProps={{ title: sheetTitle, rightPartText: 'Close', height: 'CONTENT_HEIGHT' }}
    />
  )
}

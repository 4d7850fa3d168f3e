import type { Control, FieldValues } from 'react-hook-form'
import { useWatch } from 'react-hook-form'
import { useOnChange } from '@/hooks'
import type { StepProps } from './StepProps'

/** Tells the wizard of every change in a step's form. */
export const useEditReport = <Form extends FieldValues>(
  control: Control<Form>,
  onEdit: StepProps['onEdit'],
) => useOnChange(JSON.stringify(useWatch({ control })), onEdit)

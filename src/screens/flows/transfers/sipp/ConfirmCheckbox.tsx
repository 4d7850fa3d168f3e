/*
 * Ties the consent to the disclaimer and the declaration to the pension form's `agree_to_terms`.
 * The form owns the value, and a fault on it both marks the box and reaches the message, which is
 * given as unseen.
 */
import { useController } from 'react-hook-form'
import { CheckboxField } from '@/fields'
import { FieldMessage } from '../form/FieldMessage'
import type { SIPPFieldProps } from './sippForm'

export const ConfirmCheckbox = ({ control }: SIPPFieldProps) => {
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ control, name: 'agree_to_terms' })
  return (
    <>
      <FieldMessage control={control} name="agree_to_terms" isUnseen />
      <CheckboxField
        label="I understand and agree with the terms provided in both the disclaimer and declaration"
        value={value}
        isError={Boolean(error)}
        onValueChange={onChange}
      />
    </>
  )
}

import { useEffect, useRef } from 'react'
import type { Control, FieldPath, FieldValues, UseFormClearErrors } from 'react-hook-form'
import { useWatch } from 'react-hook-form'

type Form<Values extends FieldValues, Submitted> = {
  /** Names of the watched fields. */
  fields: FieldPath<Values>[]
  control: Control<Values, unknown, Submitted>
  clearErrors: UseFormClearErrors<Values>
}

/** An error goes as soon as its field is edited; it comes back with the next submit. */
export const useInputErrorClear = <Values extends FieldValues, Submitted = Values>({
  fields,
  control,
  clearErrors,
}: Form<Values, Submitted>) => {
  const values: unknown[] = useWatch({ control, name: fields })
  const lastValues = useRef(values)
  useEffect(() => {
    fields.forEach((field, index) => {
      // Only where there is an error: clearing redraws everything that shows the form's errors.
      if (values[index] !== lastValues.current[index] && control.getFieldState(field).invalid)
        clearErrors(field)
    })
    lastValues.current = values
  }, [...values])
}

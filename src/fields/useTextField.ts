import type { FieldPath, FieldValues, UseControllerProps } from 'react-hook-form'
import { useController } from 'react-hook-form'

/** Ties a text field to its value in a form, and shows what is wrong with it. */
export const useTextField = <Form extends FieldValues, Name extends FieldPath<Form>, Submitted = Form>(
  props: UseControllerProps<Form, Name, Submitted>,
) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState: { error },
  } = useController(props)
  return {
    ref,
    value,
    onChangeText: onChange,
    onBlur,
    isError: Boolean(error),
    errorText: error?.message,
  }
}

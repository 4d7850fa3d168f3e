import type { DefaultValues, FieldPath, FieldValues } from 'react-hook-form'
import { useForm } from 'react-hook-form'
import { useInputErrorClear } from './inputField/useInputErrorClear'

interface Options {
  /** When a field is checked, besides at the submit. */
  mode?: 'onSubmit' | 'onBlur'
  shouldFocusError?: boolean
}

/** A form that is never checked while the client types: an error goes as soon as its field is edited. */
export const useCheckedForm = <Values extends FieldValues>(
  initial: Values,
  { mode = 'onSubmit', shouldFocusError = true }: Options = {},
) => {
  const form = useForm<Values>({
    defaultValues: initial as DefaultValues<Values>,
    mode,
    reValidateMode: mode,
    shouldFocusError,
  })
  const { control, clearErrors } = form
  useInputErrorClear({ fields: Object.keys(initial) as FieldPath<Values>[], control, clearErrors })
  return form
}

import type { FieldErrors, FieldValues, Resolver } from 'react-hook-form'

/** What is wrong with each field, if anything. The first message is the one that the client is led to. */
export type Messages<Form> = { [Name in keyof Form]?: string | false }

export const toResolver =
  <Form extends FieldValues>(check: (values: Form) => Messages<Form>): Resolver<Form> =>
  (values) => {
    const errors = Object.entries(check(values))
      .filter(([, message]) => message)
      .map(([name, message]) => [name, { type: 'validate', message }])
    return errors.length > 0 ? { values: {}, errors: Object.fromEntries(errors) } : { values, errors: {} }
  }

export const getFirstFault = <Form extends FieldValues>(errors: FieldErrors<Form>) =>
  Object.keys(errors)[0] as keyof Form

/** Checked on Submit alone. The form itself leads to the first message, without raising the keyboard. */
export const checkedOnSubmit = {
  mode: 'onSubmit',
  reValidateMode: 'onSubmit',
  shouldFocusError: false,
} as const

import type { FieldValues } from 'react-hook-form'
import { useInputErrorClear } from '@/fields'

/** A component of its own, since whoever watches the fields is drawn again with every key. */
export const ErrorClearing = <Form extends FieldValues>(
  props: Parameters<typeof useInputErrorClear<Form>>[0],
) => {
  useInputErrorClear(props)
  return null
}

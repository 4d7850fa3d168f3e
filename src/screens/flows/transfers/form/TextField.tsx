import type { ReactNode } from 'react'
import type { Control, FieldPath, FieldValues } from 'react-hook-form'
import { View } from 'react-native'
import type { InputFieldProps } from '@/fields'
import { InputField, MoneyInputField, useTextField } from '@/fields'
import { FieldMessage } from './FieldMessage'

type TextFieldProps<Form extends FieldValues> = Omit<InputFieldProps, 'ref' | 'children'> & {
  control: Control<Form>
  name: FieldPath<Form>
  /** Pounds and pence. */
  isMoney?: boolean
  /** Stands in place of the field's message. */
  message?: ReactNode
}

/** A typed answer with its message. Nothing but this is drawn again while the client types. */
export const TextField = <Form extends FieldValues>({
  control,
  name,
  isMoney = false,
  message,
  ...rest
}: TextFieldProps<Form>) => {
  const { value, onChangeText, onBlur, isError } = useTextField({ control, name })
  const props = { ...rest, value: value ?? '', onChangeText, onBlur, isError }
  return (
    <View>
      {isMoney ? <MoneyInputField isFloat {...props} /> : <InputField {...props} />}
      <FieldMessage control={control} name={name}>
        {message}
      </FieldMessage>
    </View>
  )
}

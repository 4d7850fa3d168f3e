import type { Control, UseControllerProps } from 'react-hook-form'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { InputField, MoneyInputField, useCheckedForm, useTextField } from '@/fields'
import { Metrics } from '@/theme'

/** Both are digits only. */
interface FiguresForm {
  amount: string
  age: string
}

interface FieldProps {
  control: Control<FiguresForm>
  /** The question: the field has no label of its own. */
  label: string
  testID?: string
}

const { grid } = Metrics

const styles = StyleSheet.create({
  amount: { maxWidth: '100%', alignSelf: 'center' },
  age: { width: grid * 49, alignSelf: 'center' },
})

/** Checks the fields that are drawn, and only on "Continue". */
export const useFiguresForm = (initial = '') => {
  const { control, handleSubmit } = useCheckedForm<FiguresForm>({ amount: initial, age: initial })
  return { control, handleSubmit }
}

export const AmountField = ({
  control,
  label,
  testID,
  rules = { required: 'Can’t be empty' },
}: FieldProps & Pick<UseControllerProps<FiguresForm, 'amount'>, 'rules'>) => {
  const field = useTextField({ name: 'amount', control, rules })
  const width = grid * 56 * Math.max(1, useWindowDimensions().fontScale)
  return (
    <MoneyInputField
      {...field}
      accessibilityLabel={label}
      size="big"
      style={[styles.amount, { width }]}
      testID={testID}
    />
  )
}

const ageRules = {
  required: 'Age can’t be empty',
  min: { value: 18, message: 'You must be at least 18 years old' },
  max: { value: 99, message: 'You must be no more than 99 years old' },
}

export const AgeField = ({ control, label, testID }: FieldProps) => {
  const { onChangeText, ...field } = useTextField({ name: 'age', control, rules: ageRules })
  return (
    <InputField
      {...field}
      accessibilityLabel={label}
      size="big"
      keyboardType="number-pad"
      onChangeText={(text) => onChangeText(text.replace(/\D/g, ''))}
      style={styles.age}
      testID={testID}
    />
  )
}

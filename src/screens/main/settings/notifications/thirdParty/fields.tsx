/*
 * Binds the two inputs of the third party form to react-hook-form, each by its name in
 * ThirdPartyForm. Their rules live here, so the form checks them only once these fields are
 * mounted.
 */
import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { CheckboxField, EmailInputField, emailRules, useTextField } from '@/fields'
import type { ThirdPartyForm } from './useThirdPartyNotificationScreen'

interface FieldProps {
  control: Control<ThirdPartyForm>
}

const styles = StyleSheet.create({ consent: { alignItems: 'flex-start' } })

export const ThirdPartyEmailField = ({ control }: FieldProps) => {
  const field = useTextField({ name: 'email', control, rules: emailRules() })
  return <EmailInputField {...field} label="Third party email" />
}

/**
 * For a checkbox, required rejects false as well as a missing value, so consent has to be ticked.
 * A failure marks the box through isError; the message isn't drawn here.
 */
export const ConfirmCheckbox = ({ control }: FieldProps) => {
  const {
    field: { value, onChange },
    fieldState: { invalid },
  } = useController({
    name: 'is_confirm',
    control,
    rules: { required: 'You need to agree to the checkbox to proceed' },
  })
  return (
    <CheckboxField
      label="By providing trade notifications to third parties you consent to us sharing your data in line with our privacy policy"
      value={value}
      onValueChange={onChange}
      isError={invalid}
      style={styles.consent}
    />
  )
}

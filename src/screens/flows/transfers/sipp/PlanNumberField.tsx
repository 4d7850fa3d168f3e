/*
 * Draws the plan number input of the SIPP form and, when validation returned the
 * `planNumberNotFree` marker, gives it a text with a contact link instead of leaving the bare
 * marker as the message.
 */
import { useFormState } from 'react-hook-form'
import { Text } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import { TextLink } from '@/ui'
import { TextField } from '../form/TextField'
import type { SIPPFieldProps } from './sippForm'
import { planNumberNotFree } from './sippForm'

export const PlanNumberField = ({ control }: SIPPFieldProps) => {
  const { handleHelpCentreRequestAsync } = useBrimvaleLinks()
  // Subscribes to this field's errors alone. Any other error leaves `message` undefined, so only
  // the marker brings in the text with the link.
  const { errors } = useFormState({ control, name: 'plan_number' })
  const submittedAlready = (
    <Text>
      It looks like a transfer for this SIPP has already been submitted. Please{' '}
      <TextLink lineHeight="small" onPress={handleHelpCentreRequestAsync}>
        contact us
      </TextLink>{' '}
      if you have questions or need to make changes to your existing transfer
    </Text>
  )
  return (
    <TextField
      control={control}
      name="plan_number"
      label="Pension reference number"
      autoCorrect={false}
      spellCheck={false}
      autoComplete="off"
      textContentType="none"
      message={errors.plan_number?.message === planNumberNotFree ? submittedAlready : undefined}
    />
  )
}

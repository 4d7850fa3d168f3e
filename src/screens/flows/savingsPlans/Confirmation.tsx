/*
 * Draws one tick box with the statements that it confirms, and ties it to is_confirm in the plan's
 * form. The box keeps no state of its own: its value and its error come from the form. The first
 * statement, with its links to the terms, is fixed, and the caller adds the others as children.
 */
import type { ReactNode } from 'react'
import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { CheckboxField } from '@/fields'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Anchor, TextLink, UnorderedTypography } from '@/ui'
import type { PlanForm } from './usePlanForm'

interface ConfirmationProps {
  control: Control<PlanForm>
  /** For how much and how long the order stands, where the terms say so. */
  duration?: string
  /** The statements after the instruction to invest. */
  children: ReactNode
}

const { grid } = Metrics

const styles = StyleSheet.create({ statements: { marginLeft: grid * 2, gap: grid * 2 } })

/** The tick box for a plan, above the statements that the client agrees to. */
export const Confirmation = ({ control, duration = '', children }: ConfirmationProps) => {
  // The required rule fails on false as well as on a missing value, so a box that was ticked and
  // cleared again stops the form like an untouched one.
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({
    name: 'is_confirm',
    control,
    rules: { required: 'You need to agree to the checkbox to proceed' },
  })
  const { handlePressOnAutoInvestTerms, handlePressOnTerms, handlePressOnOrderExecutionPolicy } =
    useBrimvaleLinks()
  // The duration stands directly before "until", so a text passed in must end with a space; the
  // empty default leaves the sentence whole.
  return (
    <Anchor name="confirm">
      <CheckboxField
        label="I confirm that:"
        value={value}
        onValueChange={onChange}
        isError={Boolean(error)}
        testID="confirm-field"
      />
      <View style={styles.statements}>
        <UnorderedTypography size={12}>
          I am instructing Brimvale to turn on{' '}
          <TextLink size={12} onPress={handlePressOnAutoInvestTerms}>
            AutoInvest
          </TextLink>{' '}
          to create a recurring order in the selected ETFs (or to my cash portfolio) {duration}until such time
          that I cancel the order in accordance with our{' '}
          <TextLink size={12} onPress={handlePressOnTerms}>
            Terms and Conditions
          </TextLink>{' '}
          and{' '}
          <TextLink size={12} onPress={handlePressOnOrderExecutionPolicy}>
            Order Execution Policy
          </TextLink>
          ;
        </UnorderedTypography>
        {children}
      </View>
    </Anchor>
  )
}

import type { Control } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import {
  dayOfMonthHint,
  dayOfMonthRules,
  InputField,
  MoneyInputField,
  planAmountRules,
  useTextField,
} from '@/fields'
import { formatOrdinal, getPlanMinimum } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography, useTheme } from '@/theme'
import { TextLink, Touchable, UnorderedTypography } from '@/ui'
import { Confirmation } from '../Confirmation'
import type { PlanForm } from '../usePlanForm'

interface FieldProps {
  control: Control<PlanForm>
  /** Set from the press on: the next screen shows what was in the fields then. */
  isFixed?: boolean
}

interface PaymentDayFieldProps extends FieldProps {
  /** The day of the plan that the portfolio already has. */
  planDay?: number
  onStop: () => void
}

const { grid } = Metrics

const maxAmount = 5000

const styles = StyleSheet.create({ stop: { alignSelf: 'flex-end', marginTop: grid } })

export const formatPaymentDay = (day: number | string) => `${formatOrdinal(Number(day))} of each month`

export const MonthlyInvestmentField = ({ control, isFixed }: FieldProps) => {
  const rules = planAmountRules(getPlanMinimum('MONTHLY'), maxAmount)
  const field = useTextField({ name: 'amount', control, rules })
  return (
    <MoneyInputField
      {...field}
      label="Monthly investment"
      isFloat
      editable={!isFixed}
      testID="monthly-investment-field"
    />
  )
}

export const PaymentDayField = ({ control, isFixed, planDay, onStop }: PaymentDayFieldProps) => {
  const { contentOnBackgroundPrimary } = useTheme().theme.colors
  const rules = planDay === undefined ? dayOfMonthRules() : { required: false, validate: () => true }
  const field = useTextField({ name: 'day_of_month', control, rules })
  const names = { label: 'Monthly payment day', testID: 'payment-day-field' }
  if (planDay === undefined)
    return (
      <InputField
        {...field}
        {...names}
        keyboardType="numeric"
        editable={!isFixed}
        hintText={dayOfMonthHint}
      />
    )
  return (
    <View>
      <InputField {...names} value={formatPaymentDay(planDay)} disabled />
      <Touchable hitSlop={{ top: grid * 3, bottom: grid * 4 }} onPress={onStop} style={styles.stop}>
        <Typography size={12} style={{ color: contentOnBackgroundPrimary }}>
          Stop monthly payment
        </Typography>
      </Touchable>
    </View>
  )
}

export const ConfirmCheckbox = ({ control }: FieldProps) => {
  const { handlePressOnTerms, handlePressOnPrivacyPolicy } = useBrimvaleLinks()
  return (
    <Confirmation control={control}>
      <UnorderedTypography size={12}>
        I am authorised to make Direct Debits on this account;
      </UnorderedTypography>
      <UnorderedTypography size={12}>
        I agree to{' '}
        <TextLink size={12} onPress={handlePressOnTerms}>
          Terms and Conditions
        </TextLink>
        ;
      </UnorderedTypography>
      <UnorderedTypography size={12}>
        Have read and understood our{' '}
        <TextLink size={12} onPress={handlePressOnPrivacyPolicy}>
          Privacy Policy
        </TextLink>
        , which tells you how we use your information to provide our services and how we’ll communicate with
        you.
      </UnorderedTypography>
    </Confirmation>
  )
}

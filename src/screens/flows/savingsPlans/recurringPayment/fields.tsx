/*
 * Holds the inputs of the form for a plan by open banking, each working on the one PlanForm
 * control passed in. The frequency steers two others, which watch it: it picks the input for the
 * payment day and the minimum for the amount. The confirmation lists the terms the client agrees
 * to, with the receiving account read from the endpoints in use.
 */
import type { Control } from 'react-hook-form'
import { useWatch } from 'react-hook-form'
import {
  dayOfMonthHint,
  dayOfMonthRules,
  InputField,
  MoneyInputField,
  planAmountRules,
  useTextField,
} from '@/fields'
import { frequencyItems, getEndpoints, getPlanMinimum, weekDays } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import { Anchor, TextLink, UnorderedTypography } from '@/ui'
import { Confirmation } from '../Confirmation'
import type { PlanForm } from '../usePlanForm'
import { ChoiceField, required } from './ChoiceField'
import { ProviderLinks } from './ProviderLinks'

interface FieldProps {
  /**
   * Must be the same control for all the fields of a form, or the day and the amount wouldn't see
   * the frequency chosen in another field.
   */
  control: Control<PlanForm>
  /** Set while the plan is being sent: the fields must keep showing it, because no later screen does. */
  isFixed?: boolean
}

/**
 * An empty frequency means that nothing is chosen yet; PaymentDayField then shows nothing.
 */
export const FrequencyField = ({ control, isFixed }: FieldProps) => (
  <ChoiceField
    control={control}
    name="frequency"
    isFixed={isFixed}
    label="Select frequency"
    sheetTitle="Select frequency"
    variants={frequencyItems}
  />
)

/**
 * A component of its own, so that its field hook runs only while the plan is monthly.
 */
const DayOfMonthField = ({ control, isFixed }: FieldProps) => {
  const field = useTextField({ name: 'day_of_month', control, rules: dayOfMonthRules(required) })
  return (
    <InputField
      {...field}
      label="Monthly payment day"
      keyboardType="numeric"
      editable={!isFixed}
      hintText={dayOfMonthHint}
    />
  )
}

/** The field that the frequency doesn't use keeps its value, and isn't checked while it is away. */
export const PaymentDayField = ({ control, isFixed }: FieldProps) => {
  // Watched, not read once, so another choice swaps the input at once: 'MONTHLY' asks for a day of
  // the month, 'FORTNIGHT' for a weekday with a hint.
  const frequency = useWatch({ control, name: 'frequency' })
  // The anchor is missing too in this case, so the form can't scroll to it;
  // useRecurringPaymentSetup lists the frequency's anchor before those of the days.
  if (!frequency) return null
  return (
    <Anchor name="payment-day">
      {frequency === 'MONTHLY' ? (
        <DayOfMonthField control={control} isFixed={isFixed} />
      ) : (
        <ChoiceField
          control={control}
          name="start_day_week"
          isFixed={isFixed}
          label="Start day"
          sheetTitle="Choose a day"
          hintText={
            frequency === 'FORTNIGHT'
              ? 'The first payment will be made on the next selected weekday'
              : undefined
          }
          variants={weekDays}
        />
      )}
    </Anchor>
  )
}

export const AmountField = ({ control, isFixed }: FieldProps) => {
  const frequency = useWatch({ control, name: 'frequency' })
  // The minimum is looked up by frequency on each render, so the rules follow a change of it.
  // Before a choice the empty frequency is passed on as it is.
  const field = useTextField({ name: 'amount', control, rules: planAmountRules(getPlanMinimum(frequency)) })
  return <MoneyInputField {...field} label="Amount" isFloat editable={!isFixed} />
}

export const ConfirmCheckbox = ({ control }: FieldProps) => {
  const { handlePressOnPrivacyPolicy } = useBrimvaleLinks()
  const { accountNumber, sortCode } = getEndpoints().clientMoney
  return (
    <Confirmation
      control={control}
      duration="for the amount and frequency stated above and for the duration of 10 years or "
    >
      <UnorderedTypography size={12}>
        {`I am permitting TrueLayer to initiate payments from my Nominated bank account to Brimvale Client Money General (${accountNumber} ${sortCode});`}
      </UnorderedTypography>
      <UnorderedTypography size={12}>
        I agree to Truelayer <ProviderLinks />
        {';'}
      </UnorderedTypography>
      <UnorderedTypography size={12}>
        I agree to Brimvale{' '}
        <TextLink size={12} onPress={handlePressOnPrivacyPolicy}>
          Privacy Policy
        </TextLink>
        ;
      </UnorderedTypography>
      <UnorderedTypography size={12}>
        Instant bank transfers are subject to payment limits and secure open banking authorisation. These can
        vary between banks.
      </UnorderedTypography>
    </Confirmation>
  )
}

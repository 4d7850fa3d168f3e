/*
 * Holds the bodies of the quick start steps. Apart from the promo page, each one passes its answer
 * to `useStepAnswer`, which tracks it, writes it to the draft and continues. Frequency and weekday
 * are answered by pressing a card, so their pages have no Continue button; date and amount are
 * typed into a form that starts from the draft and is submitted with Continue.
 */
import {
  dayOfMonthHint,
  dayOfMonthRules,
  InputField,
  MoneyInputField,
  planAmountRules,
  useAmountForm,
  useCheckedForm,
  useTextField,
} from '@/fields'
import { useAppSelector } from '@/hooks'
import { frequencyItems, getPlanMinimum, weekDays } from '@/services'
import { FrequencyLabels, PromoTitle } from '@/sheets'
import { getDraftQuickStart } from '@/store'
import { PlanDescription } from '../savingsPlan/PlanDescription'
import { CardButton } from './CardButton'
import { StepPage } from './StepPage'
import type { StepProps } from './useStepAnswer'
import { useStepAnswer } from './useStepAnswer'

/**
 * Shared by the two typed steps. It is spread after `field`, so its values win where both set the
 * same prop.
 */
const bigField = {
  size: 'big',
  inBottomSheet: true,
  onColorBackground: true,
  submitBehavior: 'submit',
} as const

/**
 * There is nothing to answer here, so `onContinue` is passed on directly, with no event and no
 * change to the draft.
 */
export const Promo = ({ onContinue }: StepProps) => (
  <StepPage onContinue={onContinue}>
    <PromoTitle>{'Set up \n Savings plan'}</PromoTitle>
    <FrequencyLabels />
    <PlanDescription />
  </StepPage>
)

export const Frequency = (props: StepProps) => {
  const answer = useStepAnswer('sp_promoflow_frequency_choosed', props)
  return (
    <StepPage>
      {frequencyItems.map(({ id, name }) => (
        <CardButton key={id} title={name} onPress={() => answer({ frequency: id }, { frequency: id })} />
      ))}
    </StepPage>
  )
}

/**
 * A weekday clears `day_of_month`, as `ChooseDate` clears the weekday. The progress and the
 * analytics prefer the day of the month, so an old one left behind would hide this answer.
 */
export const ChooseDay = (props: StepProps) => {
  const answer = useStepAnswer('sp_promoflow_day_choosed', props)
  return (
    <StepPage>
      {weekDays.map(({ id, name }) => (
        <CardButton
          key={id}
          title={name}
          onPress={() => answer({ day: id }, { start_day_week: Number(id), day_of_month: null })}
        />
      ))}
    </StepPage>
  )
}

export const ChooseDate = (props: StepProps) => {
  const answer = useStepAnswer('sp_promoflow_day_choosed', props)
  const { day_of_month } = useAppSelector(getDraftQuickStart)
  // The form holds text, so a stored 15 starts as "15" and a missing day as an empty field.
  const { control, handleSubmit } = useCheckedForm({ day: String(day_of_month ?? '') })
  const field = useTextField({ name: 'day', control, rules: dayOfMonthRules() })
  // `handleSubmit` returns a function, hence the second call. The answer is taken from the values
  // it passes on.
  const handleContinue = () =>
    handleSubmit(({ day }) => answer({ day }, { day_of_month: day, start_day_week: null }))()
  return (
    <StepPage onContinue={handleContinue}>
      <InputField
        {...field}
        {...bigField}
        label="Monthly payment day"
        keyboardType="numeric"
        hintText={dayOfMonthHint}
      />
    </StepPage>
  )
}

export const Amount = (props: StepProps) => {
  const answer = useStepAnswer('sp_promoflow_amount_submitted', props)
  const draft = useAppSelector(getDraftQuickStart)
  const { control, handleSubmit } = useAmountForm(draft.amount ?? '')
  // The minimum follows the draft's frequency, so going back to change the frequency also changes
  // the rule and the hint.
  const rules = planAmountRules(getPlanMinimum(draft.frequency))
  const field = useTextField({ name: 'amount', control, rules })
  const handleContinue = () => handleSubmit(({ amount }) => answer({ amount }, { amount }))()
  // This answer is the last, and completing the plan may take a while. The button shows that it is
  // loading and the field is locked, so the amount cannot change during the save.
  return (
    <StepPage onContinue={handleContinue} isBusy={props.isSaving}>
      <MoneyInputField
        {...field}
        {...bigField}
        label="Amount"
        hintText={rules.required}
        editable={!props.isSaving}
      />
    </StepPage>
  )
}

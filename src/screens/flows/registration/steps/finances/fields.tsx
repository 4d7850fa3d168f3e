import type { Control } from 'react-hook-form'
import { InputField, useTextField, VariantField } from '@/fields'
import { useAppSelector } from '@/hooks'
import { getDictionaryValue } from '@/store'
import type { FinancesForm } from './useFinancialInformation'
import { explanations } from './useFinancialInformation'

interface FieldProps {
  control: Control<FinancesForm>
}

interface ChoiceFieldProps extends FieldProps {
  name: keyof FinancesForm
  options: 'wealth_sources' | 'employment_statuses'
  label: string
  required: string
  testID: string
}

const ChoiceField = ({ control, name, options, label, required, testID }: ChoiceFieldProps) => {
  const variants = useAppSelector((state) => getDictionaryValue(state, options, []))
  const { value, onChangeText, isError, errorText } = useTextField({ name, control, rules: { required } })
  return (
    <VariantField
      label={label}
      variants={variants}
      chosenId={value}
      onSelect={onChangeText}
      isError={isError}
      errorText={errorText}
      testID={testID}
    />
  )
}

export const SourceOfWealthField = ({ control }: FieldProps) => (
  <ChoiceField
    control={control}
    name="sourceOfWealth"
    options="wealth_sources"
    label="Source of wealth"
    required="Source of wealth can’t be empty"
    testID="source-wealth-field"
  />
)

export const EmploymentStatusField = ({ control }: FieldProps) => (
  <ChoiceField
    control={control}
    name="employmentStatus"
    options="employment_statuses"
    label="Employment status"
    required="Employment status can’t be empty"
    testID="employment-status-field"
  />
)

const maxLength = 50

const otherSourceRules = {
  maxLength: { value: maxLength, message: `Message must not exceed ${maxLength} characters` },
  validate: (text: string, { sourceOfWealth }: FinancesForm) =>
    Boolean(text.trim()) || (explanations[sourceOfWealth]?.required ?? true),
}

export const OtherSourceField = ({ control, sourceOfWealth }: FieldProps & { sourceOfWealth: string }) => {
  const field = useTextField({ name: 'otherWealthSource', control, rules: otherSourceRules })
  const explanation = explanations[sourceOfWealth]
  return explanation ? <InputField {...field} label={explanation.label} /> : null
}

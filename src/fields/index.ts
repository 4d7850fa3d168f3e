export { CheckboxField } from './CheckboxField'
export { CountryField } from './CountryField'
export { EmailInputField } from './EmailInputField'
export type { InputFieldProps } from './inputField/InputField'
export { InputField } from './inputField/InputField'
export { useInputErrorClear } from './inputField/useInputErrorClear'
export { MoneyInputField } from './money/MoneyInputField'
export { finishAmount } from './money/moneyText'
export type { AmountForm } from './money/useAmountForm'
export { useAmountForm } from './money/useAmountForm'
export { PasswordInputField } from './PasswordInputField'
export { PressableField } from './PressableField'
export { PercentField } from './percent/PercentField'
export { InternationalPhoneInputField } from './phone/InternationalPhoneInputField'
export { dayOfMonthHint, dayOfMonthRules, planAmountRules } from './planRules'
export { RadioField } from './RadioField'
export {
  amountRules,
  emailRegex,
  emailRules,
  passwordLengthRule,
  passwordRequiredRule,
  passwordValidateRules,
  phoneRules,
} from './rules'
export { SelectField } from './SelectField'
export type { SearchFieldHandle } from './search/SearchField'
export { SearchField } from './search/SearchField'
export { useCheckedForm } from './useCheckedForm'
export { useTextField } from './useTextField'
export { VariantField } from './VariantField'

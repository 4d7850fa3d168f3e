/*
 * Draws the fields for the insurance number, the national identifier and the passport number. All
 * three share one component, which takes its label from the countries chosen and hides itself when
 * there is none. Each caller adds its own check, which is given the label for its message. The
 * insurance field also opens a help sheet.
 */
import { useRef } from 'react'
import type { Control } from 'react-hook-form'
import { Keyboard, View } from 'react-native'
import type { InputFieldProps } from '@/fields'
import { InputField, useTextField } from '@/fields'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet } from '@/sheets'
import { Typography, useTheme } from '@/theme'
import { Icon } from '@/ui'
import { formStyles } from '../formStyles'
import type { Identifier, TaxForm } from './taxRules'
import { getAskedIdentifiers, hasCorrectNIN } from './taxRules'

interface FieldProps {
  control: Control<TaxForm>
  /** What the page began with. */
  initial: TaxForm
  /**
   * A name without a label here is not asked for.
   */
  asked: ReturnType<typeof getAskedIdentifiers>
}

type IdentifierFieldProps = FieldProps &
  InputFieldProps & { name: Identifier; check: (typed: string | undefined, label: string) => true | string }

/** Drawn and checked only while its number is asked for. A stored number is kept as it is, or typed anew. */
const IdentifierField = ({ control, initial, asked, name, check, ...rest }: IdentifierFieldProps) => {
  // Works the label out from the form being validated, not from the last render. A number that the
  // countries no longer call for passes, so a hidden field can't block the step.
  const validate = (typed: string | undefined, form: TaxForm) => {
    const label = getAskedIdentifiers(form)[name]
    return !label || check(typed, label)
  }
  // Must stay above the early return: hooks have to run in the same order on each render, whether
  // or not the field is drawn.
  const { value = '', onChangeText, ...field } = useTextField({ name, control, rules: { validate } })
  // Once drawn, the field is emptied on focus if it still holds the initial value, so a stored
  // number is replaced whole and not edited in part.
  if (!asked[name]) return null
  return (
    <InputField
      {...field}
      {...rest}
      label={asked[name]}
      value={value}
      autoCapitalize="characters"
      autoCorrect={false}
      onChangeText={onChangeText}
      onFocus={() => value === initial[name] && onChangeText('')}
    />
  )
}

const helpTitle = 'What is ‘National Insurance number’?'

const drawHelp = () => (
  <View style={formStyles.fields}>
    <Typography size={14}>
      National Insurance or TIN number is unique to you and insures the correct National Insurance and tax is
      recorded against your name. Every National Insurance number is different. It's made up of letters and
      numbers like this: AB 12 34 56 C.
    </Typography>
    <Typography size={14}>
      You can find your National Insurance number on your payslip, P60 or letters about tax, pensions and
      benefits. If you live outside the UK, we will require your tax identification number (TIN). If you are
      unsure, please contact us through the Help Centre.
    </Typography>
  </View>
)

export const NationalInsuranceNumberField = (props: FieldProps) => {
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  const helpRef = useRef<BottomSheetHandle>(null)
  const stored = props.initial.national_insurance_number
  const check = (typed?: string) => {
    if (!typed) return 'National Insurance number can’t be empty'
    // The stored number passes even if it doesn't fit the pattern, so an untouched field is
    // accepted. Anything else must fit, as 'ab 12 34 56 c' does once its spaces are removed.
    return typed === stored || hasCorrectNIN(typed) || 'Please enter a valid National Insurance number'
  }
  const showHelp = () => {
    // Puts the keyboard away before the sheet is presented, so that the two don't compete for the
    // screen.
    Keyboard.dismiss()
    helpRef.current?.present()
  }
  return (
    <>
      <IdentifierField
        {...props}
        name="national_insurance_number"
        check={check}
        rightIcon={<Icon size={24} source="info" tintColor={contentOnBackgroundAdditional} />}
        rightIconLabel={helpTitle}
        onPressRightIcon={showHelp}
        testID="insurance-number-field"
      />
      <HelperSheet ref={helpRef} title={helpTitle} content={drawHelp} />
    </>
  )
}

/**
 * Blanks alone count as empty. For an Italian the message begins with 'Fiscal code (Codice
 * fiscale)', the label from nicTitles.
 */
const checkFilled = (typed: string | undefined, label: string) =>
  Boolean(typed?.trim()) || `${label} can't be empty`

/** At most one of the two is asked for. */
export const NationalIdentityCodeField = (props: FieldProps) => (
  <>
    <IdentifierField {...props} name="national_client_identifier" check={checkFilled} />
    <IdentifierField {...props} name="passport_number" check={checkFilled} />
  </>
)

import { useState } from 'react'
import type { Control } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { InputField, InternationalPhoneInputField, phoneRules, RadioField, useTextField } from '@/fields'
import { useAppSelector } from '@/hooks'
import { formatByPattern } from '@/services'
import { getDictionaryValue } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { SpokenTypography, TextButton } from '@/ui'
import { birthdayPattern, checkBirthday, latinLetter } from './personRules'
import type { PersonForm } from './usePersonalInformation'

interface FieldProps {
  control: Control<PersonForm>
}

/** `stored` is what the page began with. It is taken as it is, until the client asks to change it. */
type PrefilledProps = FieldProps & { stored?: string }

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    labelled: { gap: grid * 2 },
    label: { color: colors.contentOnBackgroundAdditional },
    labelRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: grid * 8 },
    error: { color: colors.statusError },
  })

const Label = ({ title }: { title: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <Typography size={14} lineHeight="small" style={styles.label}>
      {title}
    </Typography>
  )
}

export const GenderField = ({ control }: FieldProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const genders = useAppSelector((state) => getDictionaryValue(state, 'genders', []))
  const rules = { required: 'Gender should be specified' }
  const { value, onChangeText, errorText } = useTextField({ name: 'gender', control, rules })
  return (
    <View style={styles.labelled}>
      <Label title="Gender" />
      <View accessibilityRole="radiogroup" accessibilityLabel="Gender" style={styles.options}>
        {genders.map(({ id, name }) => (
          <RadioField key={id} label={name} initialValue={id} value={value} onChangeText={onChangeText} />
        ))}
      </View>
      {Boolean(errorText) && (
        <SpokenTypography size={14} lineHeight="small" style={styles.error}>
          {errorText}
        </SpokenTypography>
      )}
    </View>
  )
}

export const FirstNameField = ({ control }: FieldProps) => {
  const rules = { required: 'First name can’t be empty', pattern: latinLetter }
  const { value = '', ...field } = useTextField({ name: 'first_name', control, rules })
  return (
    <InputField
      {...field}
      value={value}
      label="First name"
      autoCorrect={false}
      autoComplete="given-name"
      testID="first-name-field"
    />
  )
}

export const MiddleNameField = ({ control }: FieldProps) => {
  const { value = '', ...field } = useTextField({
    name: 'middle_name',
    control,
    rules: { pattern: latinLetter },
  })
  return <InputField {...field} value={value} label="Middle name" hintText="Optional" autoCorrect={false} />
}

export const LastNameField = ({ control }: FieldProps) => {
  const rules = { required: 'Last name can’t be empty', pattern: latinLetter }
  const { value = '', ...field } = useTextField({ name: 'last_name', control, rules })
  return (
    <InputField {...field} value={value} label="Last name" autoCorrect={false} testID="last-name-field" />
  )
}

export const BirthdayField = ({ control, stored }: PrefilledProps) => {
  // The platform writes a day in a way that can't be typed here.
  const isStored = (text?: string) => Boolean(stored) && text === stored
  const rules = { validate: (text?: string) => isStored(text) || checkBirthday(text) }
  const { value = '', onChangeText, ...field } = useTextField({ name: 'birthday', control, rules })
  return (
    <InputField
      {...field}
      value={value}
      label="Date of birth"
      hintText="DD/MM/YYYY"
      autoCorrect={false}
      keyboardType="number-pad"
      onFocus={() => isStored(value) && onChangeText('')}
      onChangeText={(text) => onChangeText(formatByPattern(text.replace(/\D/g, ''), birthdayPattern))}
      testID="birthday-field"
    />
  )
}

const PhoneInput = ({ control }: FieldProps) => {
  const rules = { required: 'Phone can’t be empty', ...phoneRules() }
  return <InternationalPhoneInputField {...useTextField({ name: 'phone', control, rules })} />
}

export const PhoneNumberField = ({ control, stored, verified }: PrefilledProps & { verified?: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const [isPrefilled, setIsPrefilled] = useState(Boolean(stored))
  if (verified !== undefined) return <InputField label="Phone number" value={verified} disabled />
  return (
    <View style={styles.labelled}>
      <View style={styles.labelRow}>
        <Label title="Phone number" />
        {isPrefilled && <TextButton title="Change phone" onPress={() => setIsPrefilled(false)} />}
      </View>
      {isPrefilled ? (
        <InputField accessibilityLabel="Phone number" value={stored} disabled />
      ) : (
        <PhoneInput control={control} />
      )}
    </View>
  )
}

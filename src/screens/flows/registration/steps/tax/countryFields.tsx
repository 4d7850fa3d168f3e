/*
 * Draws the country fields of the tax form: a list of citizenships that can grow and shrink, and
 * one tax residence. Each is a single controlled value, so a choice goes through onChange into the
 * form, and the new value comes back to redraw the fields. A country that counts as the USA fails
 * validation without a message, and the warning with its help link is drawn beneath that field.
 */
import type { Control } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import { CountryField } from '@/fields'
import { hasTaxResidenceFromUSA } from '@/services'
import { useBrimvaleLinks } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, TextLink, Touchable } from '@/ui'
import { formStyles } from '../formStyles'
import type { TaxForm } from './taxRules'
import { unchosen } from './taxRules'

interface FieldProps {
  control: Control<TaxForm>
}

interface CitizenshipCountryProps {
  /**
   * Is `unchosen`, 0, for an entry that has no country yet.
   */
  countryId: number
  errorText?: string
  onSelect: (countryId: number) => void
  /** The first entry can't be removed. */
  onRemove?: () => void
}

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    warning: { marginTop: grid * 2, color: colors.statusError },
    add: {
      alignSelf: 'flex-start',
      minHeight: grid * 11,
      justifyContent: 'center',
      marginVertical: -grid * 3,
    },
    addTitle: { color: colors.contentOnBackgroundPrimary },
  })

/** The rule has no message: the warning stands in its place. */
const isTaxResidenceNotFromUSA = (countryId?: number) => !hasTaxResidenceFromUSA(countryId)

/**
 * Split around the link's words, because the same sentence is both drawn with a link inside it and
 * announced as one string.
 */
const [advice, promise] = [
  'Please contact us through the ',
  ", and we'll help you continue creating an account with us.",
]

const USAWarning = () => {
  const styles = useStyleSheet(styleSheetCreator)
  const { handleHelpCentreAsync } = useBrimvaleLinks()
  useAnnouncement(`${advice}Help Centre${promise}`)
  return (
    <Typography size={14} role="status" style={styles.warning}>
      {advice}
      <TextLink onPress={handleHelpCentreAsync}>Help Centre</TextLink>
      {promise}
    </Typography>
  )
}

/**
 * Without onRemove there is neither a trash icon nor a handler for it.
 */
const CitizenshipCountry = ({ countryId, errorText, onSelect, onRemove }: CitizenshipCountryProps) => {
  const { contentOnBackgroundAdditional } = useTheme().theme.colors
  return (
    <View>
      <CountryField
        label="Your citizenship"
        countryId={countryId}
        isError={Boolean(errorText)}
        errorText={errorText}
        onSelectCountry={({ country_id }) => onSelect(country_id)}
        rightIcon={onRemove && <Icon size={24} source="trash" tintColor={contentOnBackgroundAdditional} />}
        rightIconLabel="Remove citizenship"
        onPressRightIcon={onRemove}
        testID="citizenship-country-field"
      />
      {hasTaxResidenceFromUSA(countryId) && <USAWarning />}
    </View>
  )
}

const citizenshipRules = {
  validate: {
    // Only the first entry must be filled: [0, 3175395] fails, while [3175395, 0] passes and the
    // empty entry is left out when nationalities are gathered for sending.
    isNotNil: ([first]: number[]) => first !== unchosen || 'Your citizenship country can`t be empty',
    // One such country at any place in the list makes the whole field invalid.
    isTaxResidenceNotFromUSA: (ids: number[]) => ids.every(isTaxResidenceNotFromUSA),
  },
}

export const CitizenshipFields = ({ control }: FieldProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The whole list is one form value, so adding, changing and removing each pass a new array to
  // onChange and leave the old one untouched.
  const {
    field: { value: ids, onChange },
    fieldState: { error },
  } = useController({ name: 'citizenship', control, rules: citizenshipRules })
  // The message for an empty choice shows at the first entry alone. The add button is hidden while
  // the last entry is empty, so [3175395, 0] can't grow until its second country is chosen.
  return (
    <View style={formStyles.fields}>
      {ids.map((id, index) => (
        <CitizenshipCountry
          // biome-ignore lint/suspicious/noArrayIndexKey: one country may stand twice, and an entry keeps nothing
          key={index}
          countryId={id}
          errorText={index === 0 && id === unchosen ? error?.message : undefined}
          onSelect={(chosen) => onChange(ids.map((each, place) => (place === index ? chosen : each)))}
          onRemove={index > 0 ? () => onChange(ids.filter((_, place) => place !== index)) : undefined}
        />
      ))}
      {ids.at(-1) !== unchosen && (
        <Touchable onPress={() => onChange([...ids, unchosen])} style={styles.add}>
          <Typography size={12} style={styles.addTitle}>
            + Add another citizenship
          </Typography>
        </Touchable>
      )}
    </View>
  )
}

/**
 * An undefined residence stops at `required` with its text; the USA gets past that and stops at
 * `validate` with an empty message.
 */
const residenceRules = {
  required: 'Tax residence country can`t be empty',
  validate: { isTaxResidenceNotFromUSA },
}

export const TaxResidenceCountryField = ({ control }: FieldProps) => {
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ name: 'residence_id', control, rules: residenceRules })
  // Since the error state follows the message, the field itself isn't marked for the USA; the
  // warning below it explains why the step can't go on.
  return (
    <>
      <CountryField
        label="Tax residence country"
        hintText="Country of residence for tax purposes"
        countryId={value}
        isError={Boolean(error?.message)}
        errorText={error?.message}
        onSelectCountry={({ country_id }) => onChange(country_id)}
        testID="tax-residence-country-field"
      />
      {hasTaxResidenceFromUSA(value) && <USAWarning />}
    </>
  )
}

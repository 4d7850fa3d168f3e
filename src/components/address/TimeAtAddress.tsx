/*
 * Draws the years and months side by side; their text, error state and handlers come from
 * `getField`. Typing in either field reports both counts and the total in months to the parent.
 * The parent has to pass them back in `address`, because the hook shows the typed text only while
 * `address.years` is set.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { InputFieldProps } from '../../fields/inputField/InputField'
import { InputField } from '../../fields/inputField/InputField'
import type { AddressDraft } from './addressDraft'
import { maxMonths, maxYears } from './addressDraft'
import type { Time } from './useTimeAtAddress'
import { useTimeAtAddress } from './useTimeAtAddress'

interface TimeAtAddressProps {
  address: AddressDraft
  onSelectTimeAtAddress: (time: Time) => void
  /**
   * Only adds the hint under the months. The hint waits until a time has been typed: untouched,
   * `years` and `months` are undefined, not 0. Typing 0 in one field while the other is empty
   * reports both as 0, and the hint appears.
   */
  isRequired?: boolean
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    caption: { marginBottom: grid * 3, color: colors.contentOnBackgroundAdditional },
    row: { flexDirection: 'row', gap: margin },
    half: { flex: 1 },
  })

/**
 * The props after the spread win over the same ones in `field`. Three characters leave room for
 * two digits and the point that `toEntry` keeps, as in "12.".
 */
const YearField = (field: InputFieldProps) => (
  <InputField {...field} label="Years" keyboardType="numeric" maxLength={3} testID="year-field" />
)

/**
 * Two characters let 12 be typed, which is above `maxMonths` and is marked as an error; a full
 * year belongs in the other field.
 */
const MonthField = (field: InputFieldProps) => (
  <InputField {...field} label="Months" keyboardType="numeric" maxLength={2} testID="month-field" />
)

/** How long the client has lived at an address, in whole years and months. */
export const TimeAtAddress = ({ address, onSelectTimeAtAddress, isRequired = false }: TimeAtAddressProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { getField } = useTimeAtAddress(address, onSelectTimeAtAddress)
  return (
    <View>
      <Typography size={14} lineHeight="small" style={styles.caption}>
        Time at this address:
      </Typography>
      <View style={styles.row}>
        <View style={styles.half}>
          <YearField {...getField('years', maxYears)} />
        </View>
        <View style={styles.half}>
          <MonthField
            {...getField('months', maxMonths)}
            hintText={isRequired && address.years === 0 && address.months === 0 ? 'At least 1' : undefined}
          />
        </View>
      </View>
    </View>
  )
}

/*
 * Joins a button for the dial code, the sheet it opens and a field for the national number into
 * one form field. The form's value is split once, at the start; from then on the parts keep their
 * own state, and each change is put together again with the current dial code and reported. A
 * country chosen in the sheet reaches the number field as a prop, which makes that field report
 * its digits anew.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import type { InputFieldProps } from '../inputField/InputField'
import { SelectField } from '../SelectField'
import { readPhone, toInternational } from './countries'
import { DialCodeSheet } from './DialCodeSheet'
import { PhoneInputField } from './PhoneInputField'
import { useDialCodes } from './useDialCodes'

const { grid } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, gap: grid * 3 },
  dialCode: { width: grid * (Metrics.isSmallDevice ? 26 : 32) },
  number: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
})

/** The form keeps one text: "+", the dial code and the national digits. */
export const InternationalPhoneInputField = ({
  value,
  onChangeText,
  disabled = false,
  style,
  ...rest
}: InputFieldProps) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Read at the first drawing only: "+447700900456" gives "gb" and "7700900456". A value that the
  // form sets later doesn't reach the fields.
  const [start] = useState(() => readPhone(value))
  const { countryCode, setCountryCode, dialCode } = useDialCodes(start.iso2)
  return (
    <>
      <View style={[styles.row, style]}>
        <SelectField
          accessibilityLabel="Country code"
          value={`+${dialCode}`}
          onPress={() => !disabled && sheetRef.current?.present()}
          style={styles.dialCode}
          testID="dial-code"
        />
        <View style={styles.number}>
          <PhoneInputField
            accessibilityLabel={rest.label || 'Phone number'}
            {...rest}
            country={countryCode}
            disabled={disabled}
            value={start.number}
            onChangeText={(digits) => onChangeText?.(toInternational(digits, dialCode))}
            testID="phone-field"
          />
        </View>
      </View>
      <DialCodeSheet ref={sheetRef} onSelectCountryCode={setCountryCode} />
    </>
  )
}

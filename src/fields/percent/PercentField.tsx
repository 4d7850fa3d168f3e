/*
 * Shows a percentage between a minus and a plus button, with the number itself open to typing. The
 * value belongs to the owner: keys and steps go to `usePercentField`, which bounds them and calls
 * `onChange`, and the number that comes back decides what shows and which button is disabled.
 * While the field is focused at 0 its text is empty, though the value stays 0.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { TextInput } from '@/device'
import type { Theme } from '@/theme'
import { getLineHeight, Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { StepButton } from './StepButton'
import { usePercentField } from './usePercentField'

type PercentFieldProps = {
  /** From 0 to 100. */
  value: number
  /**
   * Gets a whole number from 0 to 100, and 0 when the text is emptied. A step that changes nothing
   * doesn't call it, but typing does so even if the number stays the same.
   */
  onChange: (value: number) => void
  accessibilityLabel?: string
  /**
   * The buttons add "-minus" and "-plus" to it.
   */
  testID?: string
}

const { grid } = Metrics

/**
 * Room for one digit before the device's letter size is applied. "100" gets 3 * 9 + 2 = 29, or
 * 43.5 at a scale of 1.5; an empty text still counts as one digit, so there is room for the
 * cursor.
 */
const digitWidth = 9

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    box: {
      minWidth: grid * 24,
      minHeight: grid * 10,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: grid,
      borderWidth: 2,
      borderRadius: grid * 2,
      backgroundColor: colors.background,
    },
    number: { flexDirection: 'row', alignItems: 'center' },
    input: {
      padding: 0,
      fontFamily: 'Roboto_400Regular',
      fontSize: 16,
      lineHeight: getLineHeight(16, 'small'),
      textAlign: 'right',
      color: colors.contentOnBackground,
    },
  })

/** A whole percentage, typed or stepped. */
export const PercentField = ({
  value,
  onChange,
  accessibilityLabel = 'Percent',
  testID = 'percent-field',
}: PercentFieldProps) => {
  const { isDark, colors } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  const { inputRef, maxPercents, borderColor, text, ...handlers } = usePercentField({ value, onChange })
  // Just as wide as its digits, so that they stand in the middle with the sign.
  const width = (Math.max(1, text.length) * digitWidth + 2) * useWindowDimensions().fontScale
  // A value with decimals can still reach both ends: minus takes 0.5 to 0, plus takes 99.5 to 100.
  return (
    <View style={[styles.box, { borderColor }]}>
      <StepButton
        icon="minus"
        disabled={value <= 0}
        onStep={handlers.handleMinus}
        testID={`${testID}-minus`}
      />
      <View style={styles.number}>
        <TextInput
          ref={inputRef}
          accessibilityLabel={accessibilityLabel}
          cursorColor={colors.primary}
          hitSlop={12}
          keyboardAppearance={isDark ? 'dark' : 'light'}
          keyboardType="numeric"
          returnKeyType="done"
          value={text}
          onFocus={handlers.handleFocus}
          onBlur={handlers.handleBlur}
          onChangeText={handlers.handleChangePercent}
          style={[styles.input, { width }]}
          testID={testID}
        />
        <Typography lineHeight="small">%</Typography>
      </View>
      <StepButton
        icon="plus"
        disabled={value >= maxPercents}
        onStep={handlers.handlePlus}
        testID={`${testID}-plus`}
      />
    </View>
  )
}

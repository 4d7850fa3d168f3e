/*
 * Offers a "Learn more" row that opens a bottom sheet with a fixed explanation of the projection
 * chart. The row and the sheet are joined by a ref, so opening needs no state and no new drawing.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { HelperSheet } from '@/sheets'
import { Metrics, Typography, useTheme } from '@/theme'
import { Icon, Touchable } from '@/ui'

const { grid } = Metrics

/**
 * `alignSelf` keeps the touchable as wide as its content, so a press on the empty space beside it
 * does nothing.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: grid,
    minHeight: grid * 11,
  },
})

/**
 * The five chances must add up to 100%: 50 + 20 + 20 + 5 + 5. A change to one band needs a change
 * to another. Each entry becomes a paragraph, with an empty line between them.
 */
const explanation = [
  '‘Expected’ (green): there is a 50% chance that the value of your investment will fall within this range (the most likely outcome).',
  '‘Good’ (blue): there is a 20% chance that the value of your investment will end up in this range.',
  '‘Bad’ (grey): there is a 20% chance that the value of your investment will end up in this range.',
  '‘Exceptional’: there is only a 5% chance that the value of your investment will end up above the funnel shown on the chart.',
  '‘Worst’: there is a 5% chance that the value of your investment will end up below the funnel shown on the chart (down to zero).',
  'We recommend not to rely on outcomes in the ‘Good range’ and above for your financial planning.',
  'Please seek financial advice if you cannot find on this chart potential outcomes that fit your financial goals.',
].join('\n\n')

/** Explains the bands of the projection. */
export const LearnMore = () => {
  const { contentOnBackgroundPrimary: color } = useTheme().theme.colors
  // The ref is null until the sheet is mounted, hence the `?.` at the press.
  const sheetRef = useRef<BottomSheetHandle>(null)
  return (
    <>
      <Touchable
        accessibilityLabel="Learn more"
        onPress={() => sheetRef.current?.present()}
        style={styles.row}
      >
        <Typography size={14} style={{ color }}>
          Learn more
        </Typography>
        <Icon size={24} source="question" tintColor={color} />
      </Touchable>
      <HelperSheet ref={sheetRef} content={explanation} />
    </>
  )
}

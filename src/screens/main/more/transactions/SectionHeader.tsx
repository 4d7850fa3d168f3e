/*
 * Draws the heading of a section, with a total at the right if there is one. The title may shrink,
 * so a long one wraps instead of pushing the total off the screen.
 */
import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Heading, PoundsWithPence } from '@/ui'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
      gap: margin,
      paddingHorizontal: margin,
      paddingTop: margin,
      paddingBottom: grid * 2,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    title: { flexShrink: 1 },
    caption: { color: colors.contentOnBackgroundMinor },
  })

/**
 * `total` is compared with `null` so that a missing amount, `null` or undefined, hides the block
 * while a total of zero is still shown. `accessible` joins the caption and the amount into one
 * element, so a screen reader reads them together.
 */
export const SectionHeader = ({ title, total }: { title: string; total?: Decimal }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.header}>
      <Heading size={18} style={styles.title}>
        {title}
      </Heading>
      {total != null && (
        <View accessible testID="total">
          <Typography size={12} lineHeight="small" align="right" style={styles.caption}>
            Total
          </Typography>
          <PoundsWithPence
            amount={total}
            weight="semibold"
            lineHeight="small"
            align="right"
            smallPence={false}
          />
        </View>
      )}
    </View>
  )
}

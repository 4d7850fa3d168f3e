/*
 * Draws one step as a row: on the left a rail with the number in a circle and a line below it, on
 * the right the text. Rows set directly under each other join into one unbroken rail.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

interface ReferralStepProps {
  number: number
  /**
   * Leaves out the line, as no step follows.
   */
  isLast?: boolean
  children: ReactNode
}

const { grid, margin } = Metrics

/**
 * The space between steps is the text's bottom padding, which makes the row taller and the line,
 * with `flex: 1`, longer. A gap between rows would cut the rail.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: margin },
    rail: { alignItems: 'center' },
    circle: {
      minWidth: grid * 8,
      minHeight: grid * 8,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: grid * 8,
      borderColor: colors.primary,
      backgroundColor: colors.background,
    },
    number: { color: colors.primary },
    line: { flex: 1, width: 2, backgroundColor: colors.primary },
    text: { flex: 1, paddingTop: grid, paddingBottom: grid * 6 },
  })

export const ReferralStep = ({ number, isLast = false, children }: ReferralStepProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.row} testID="referral-step">
      <View style={styles.rail}>
        <View style={styles.circle}>
          <Typography size={20} weight="semibold" lineHeight="small" style={styles.number}>
            {number}
          </Typography>
        </View>
        {!isLast && <View style={styles.line} />}
      </View>
      <Typography style={styles.text}>{children}</Typography>
    </View>
  )
}

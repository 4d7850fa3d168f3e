import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'

const styles = StyleSheet.create({ group: { gap: Metrics.grid * 2 } })

/** A question over its options, which screen readers take as one group. */
export const Question = ({
  text,
  size = 14,
  children,
}: {
  text: string
  size?: number
  children: ReactNode
}) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={text} style={styles.group}>
    <Typography size={size} weight="semibold">
      {text}
    </Typography>
    {children}
  </View>
)

/*
 * Draws a percentage as the filled part of a rounded track, whose `flex-end` alignment holds the
 * fill at the end edge.
 */
import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'

type PercentageBarProps = ViewProps & { value: number; color?: string }

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    track: {
      height: grid,
      borderRadius: grid,
      overflow: 'hidden',
      alignItems: 'flex-end',
      backgroundColor: colors.primarySurface10,
    },
  })

/** A bar that fills from right to left. */
export const PercentageBar = ({ value, color, style, ...rest }: PercentageBarProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // A value of 150 fills 100%, and 0.2 still shows 4 points; zero and below draw no fill. The
  // track is a column, so `flexGrow` stretches the height.
  return (
    <View {...rest} style={[styles.track, style]}>
      {value > 0 && (
        <View
          style={{ width: `${Math.min(value, 100)}%`, minWidth: 4, flexGrow: 1, backgroundColor: color }}
        />
      )}
    </View>
  )
}

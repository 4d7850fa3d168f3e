/*
 * Draws a title on a parallelogram filled with `tintColor`. The caller's style goes to the upright
 * outer row, and only the box inside it is slanted.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

const { grid } = Metrics

/**
 * The title's 20deg cancels the box's -20deg, so the letters stand upright: change both angles
 * together. The heights are minimums, so larger text makes the badge grow.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { minHeight: 22, flexDirection: 'row', alignItems: 'center', paddingHorizontal: grid },
    box: {
      minHeight: 22,
      justifyContent: 'center',
      paddingHorizontal: grid * 2,
      transform: [{ skewX: '-20deg' }],
    },
    title: { color: colors.contentOnColor, transform: [{ skewX: '20deg' }] },
  })

type MarkerProps = { title: string; tintColor: string; style?: StyleProp<ViewStyle> }

/** A slanted badge: "New", "Recommended". */
export const Marker = ({ title, tintColor, style }: MarkerProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.box, { backgroundColor: tintColor }]}>
        <Typography size={14} lineHeight="small" weight="semibold" style={styles.title}>
          {title}
        </Typography>
      </View>
    </View>
  )
}

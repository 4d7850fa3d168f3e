/*
 * Wraps its children in a pressable rounded card with a coloured strip down the left edge. The
 * outer view carries the shadow or the border, and the inner one clips the content to the corners.
 * One view couldn't do both, since on iOS `overflow: 'hidden'` would cut off its own shadow.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { PressableScale } from '../../ui/PressableScale'

type ManageTypeCardProps = ComponentProps<typeof PressableScale> & {
  /** Of the strip that tells who manages the portfolio. */
  color?: string
  /** A thin border in place of the shadow. */
  isFlat?: boolean
}

const { grid } = Metrics

/**
 * iOS draws the shadow from the `shadow*` values, Android from `elevation`.
 */
const styleSheetCreator = ({ colors, isDark }: Theme) =>
  StyleSheet.create({
    card: {
      width: '100%',
      borderRadius: grid * 2.5,
      backgroundColor: colors.cardBackground,
    },
    flat: { borderWidth: 1, borderColor: colors.border },
    raised: {
      shadowColor: colors.shadow,
      shadowOffset: { width: 0, height: 6 },
      shadowRadius: grid * 4,
      shadowOpacity: isDark ? 0.48 : 0.1,
      elevation: 6,
    },
    content: { width: '100%', borderRadius: grid * 2.5, overflow: 'hidden' },
    strip: { position: 'absolute', top: 0, bottom: 0, left: 0, width: grid },
  })

/** The frame of whatever stands for one portfolio. */
export const ManageTypeCard = ({ children, color, isFlat = false, style, ...rest }: ManageTypeCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The strip comes after the children so that it lies over them, and being absolute it takes no
  // room from them.
  return (
    <PressableScale {...rest} style={style}>
      <View style={[styles.card, isFlat ? styles.flat : styles.raised]}>
        <View style={styles.content}>
          {children}
          <View style={[styles.strip, { backgroundColor: color }]} />
        </View>
      </View>
    </PressableScale>
  )
}

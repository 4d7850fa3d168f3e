import type { ViewProps } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { useKeyboardState } from 'react-native-keyboard-controller'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { FooterFade } from './FooterFade'

type FooterProps = ViewProps & {
  type?: 'block' | 'card' | 'transparent' | 'paper'
  /** Keeps clear of the device's own bar. */
  safeBottom?: boolean
  /** For a transparent footer over texts: the page fades out under it. */
  hasFade?: boolean
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors, isDark }: Theme) =>
  StyleSheet.create({
    container: {
      flexDirection: 'column',
      justifyContent: 'flex-start',
      paddingHorizontal: margin,
      gap: grid * 3,
    },
    block: { paddingTop: margin, backgroundColor: colors.background },
    paper: { paddingTop: 0, backgroundColor: colors.background },
    card: {
      width: '100%',
      paddingTop: margin,
      backgroundColor: colors.background,
      borderTopLeftRadius: grid * 4,
      borderTopRightRadius: grid * 4,
      // On black no shadow shows, so a line marks the edge.
      borderTopWidth: isDark ? 1 : 0,
      borderColor: colors.border,
      shadowColor: colors.shadow,
      shadowOffset: { width: 0, height: -3 },
      shadowRadius: grid * 4,
      shadowOpacity: isDark ? 0.48 : 0.1,
      elevation: 6,
    },
    transparent: { position: 'absolute', bottom: 0, left: 0, right: 0, pointerEvents: 'box-none' },
    faded: { paddingTop: margin },
  })

/** The actions at the bottom of a screen. */
export const Footer = ({
  type = 'block',
  safeBottom = true,
  hasFade = false,
  style,
  children,
  ...rest
}: FooterProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { bottom } = useSafeAreaInsets()
  const isKeyboardShown = useKeyboardState(({ isVisible }) => isVisible)
  const paddingBottom = isKeyboardShown || !safeBottom ? margin : bottom + margin
  return (
    <View
      {...rest}
      style={[styles.container, styles[type], hasFade && styles.faded, { paddingBottom }, style]}
    >
      {hasFade && <FooterFade />}
      {children}
    </View>
  )
}

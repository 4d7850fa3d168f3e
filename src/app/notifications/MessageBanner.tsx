/*
 * Draws one strip of text whose `type` picks the background.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

export interface MessageBannerProps {
  type: 'success' | 'danger' | 'info'
  /**
   * Without it the strip is still drawn, but has no words: `ToastBanner` wipes a message that way.
   */
  message?: string
}

/**
 * The keys `success`, `danger` and `info` must match the values of `type`, since `styles[type]`
 * looks them up.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    banner: { width: '100%', padding: Metrics.margin },
    success: { backgroundColor: colors.statusSuccess },
    danger: { backgroundColor: colors.statusError },
    info: { backgroundColor: colors.statusNeutral },
    text: { color: colors.contentOnColor },
  })

export const MessageBanner = ({ type, message }: MessageBannerProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { top } = useSafeAreaInsets()
  return (
    <View
      accessibilityRole="alert"
      style={[styles.banner, styles[type], { paddingTop: top + Metrics.margin }]}
    >
      <Typography lineHeight="medium" align="center" style={styles.text}>
        {message}
      </Typography>
    </View>
  )
}

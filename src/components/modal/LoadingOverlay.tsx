/*
 * Puts a spinner and a title on a themed background that covers the app, by drawing
 * FullScreenModal while `visible` is true. The content stays at opacity 0 for 250 ms and then
 * fades in over 100 ms, so a shorter wait shows only the background. No `onBack` is handed over,
 * so going back does nothing meanwhile.
 */
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Spinner } from '../../ui/Spinner'
import { FullScreenModal } from './FullScreenModal'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: { backgroundColor: colors.background },
    content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.margin },
    title: { marginTop: Metrics.grid * 6, color: colors.secondary },
  })

// Waits until the background has faded in.
const appear = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 100,
  animationDelay: 250,
  animationFillMode: 'backwards',
} as const

/** Hides the whole app while something runs that the client must not interrupt. */
export const LoadingOverlay = ({ visible = false, title = '' }: { visible?: boolean; title?: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Dropping the modal from the tree is what closes its layer.
  if (!visible) return null
  return (
    <FullScreenModal style={styles.screen}>
      <Animated.View
        accessible
        accessibilityRole="progressbar"
        accessibilityLabel={title || 'Loading'}
        style={[styles.content, appear]}
      >
        <Spinner />
        <Typography align="center" style={styles.title}>
          {title}
        </Typography>
      </Animated.View>
    </FullScreenModal>
  )
}

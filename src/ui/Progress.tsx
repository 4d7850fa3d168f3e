import { Animated, StyleSheet, View } from 'react-native'
import { Metrics, useTheme } from '@/theme'

type ProgressProps = {
  /** A fraction of the whole, which the owner drives. */
  completion: Animated.Value | Animated.AnimatedInterpolation<number>
  /** A fraction that is done from the start. */
  initialOffset?: number
}

const { grid, window } = Metrics

const styles = StyleSheet.create({
  track: { flexDirection: 'row', height: grid, overflow: 'hidden' },
  bar: { width: window.width, height: grid, marginLeft: -window.width },
})

/** A thin bar across the screen. */
export const Progress = ({ completion, initialOffset = 0 }: ProgressProps) => {
  const { theme } = useTheme()
  const translateX = Animated.multiply(Animated.add(completion, initialOffset), window.width)
  return (
    <View accessibilityRole="progressbar" style={styles.track}>
      <Animated.View
        style={[styles.bar, { backgroundColor: theme.colors.secondary, transform: [{ translateX }] }]}
      />
    </View>
  )
}

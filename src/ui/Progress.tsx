import { Animated, StyleSheet, View } from 'react-native'
import { Metrics, useTheme } from '@/theme'
import { Announcement } from './Announcement'

type ProgressProps = {
  /** A fraction of the whole, which the owner drives. */
  completion: Animated.Value | Animated.AnimatedInterpolation<number>
  /** A fraction that is done from the start. */
  initialOffset?: number
  /** Where the client is, such as "Step 3 of 9". Screen readers tell each change. */
  label?: string
}

const { grid, window } = Metrics

const styles = StyleSheet.create({
  track: { flexDirection: 'row', height: grid, overflow: 'hidden' },
  bar: { width: window.width, height: grid, marginLeft: -window.width },
})

/** A thin bar across the screen. */
export const Progress = ({ completion, initialOffset = 0, label }: ProgressProps) => {
  const { theme } = useTheme()
  const translateX = Animated.multiply(Animated.add(completion, initialOffset), window.width)
  return (
    <>
      <View
        accessible={Boolean(label)}
        accessibilityRole="progressbar"
        accessibilityLabel={label}
        style={styles.track}
      >
        <Animated.View
          style={[styles.bar, { backgroundColor: theme.colors.secondary, transform: [{ translateX }] }]}
        />
      </View>
      {label !== undefined && <Announcement text={label} />}
    </>
  )
}

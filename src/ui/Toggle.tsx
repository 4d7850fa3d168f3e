/*
 * Draws an on/off switch and reports its presses. `Toggle` brings the press target, the role and
 * the state for screen readers; `ToggleTrack` draws the track and slides the knob, and can stand
 * alone in a row that handles the press itself. Both take their measures from `sizes`, so the
 * target and the drawing cover the same area.
 */
import { ActivityIndicator, Animated, StyleSheet } from 'react-native'
import { useTheme } from '@/theme'
import type { TouchableProps } from './Touchable'
import { Touchable } from './Touchable'
import { useTimedValue } from './useTimedValue'

/**
 * `hitSlop` fills the target up to 44 points: 32 + 6 + 6 for the big one, 18 + 13 + 13 by 36 + 4 +
 * 4 for the small one. The height equals the knob plus its padding on both sides, so a change to
 * one needs the others changed as well.
 */
const sizes = {
  big: { width: 52, height: 32, padding: 2, knob: 28, hitSlop: { top: 6, bottom: 6 } },
  small: { width: 36, height: 18, padding: 3, knob: 12, hitSlop: { top: 13, bottom: 13, left: 4, right: 4 } },
}

type ToggleProps = Pick<TouchableProps, 'accessibilityLabel' | 'disabled' | 'testID'> & {
  toggled?: boolean
  onToggle?: () => unknown
  /** Of the track when it is on. */
  color?: string
  size?: keyof typeof sizes
  /** Shows that a change is being saved. For a big one. */
  loading?: boolean
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', alignItems: 'center' },
  disabled: { opacity: 0.5 },
})

/** Draws only: the row around it takes the press. */
export const ToggleTrack = ({
  toggled,
  color,
  size = 'big',
  loading,
}: Pick<ToggleProps, 'toggled' | 'color' | 'size' | 'loading'>) => {
  const { colors } = useTheme().theme
  // One value, 0 for off and 1 for on, drives both the knob and the colour, so they move together.
  const position = useTimedValue(toggled ? 1 : 0, { duration: 300, isLayout: true })
  const { width, height, padding, knob } = sizes[size]
  // The way left for the knob between the paddings: 52 - 28 - 4 = 20 for the big one, 36 - 12 - 6
  // = 18 for the small one.
  const travel = width - knob - 2 * padding
  const trackColor = position.interpolate({
    inputRange: [0, 1],
    outputRange: [colors.border, color ?? colors.secondary],
  })
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, travel] })
  return (
    <Animated.View
      style={[
        styles.track,
        { width, height, padding, borderRadius: height / 2, backgroundColor: trackColor },
      ]}
    >
      <Animated.View
        style={{
          width: knob,
          height: knob,
          justifyContent: 'center',
          borderRadius: knob / 2,
          backgroundColor: colors.toggleCircleColor,
          transform: [{ translateX }],
        }}
      >
        {loading && <ActivityIndicator color={colors.primary} />}
      </Animated.View>
    </Animated.View>
  )
}

/** Keeps no state: it moves when its owner passes back the new `toggled`. */
export const Toggle = ({ toggled = false, onToggle, color, size = 'big', loading, ...rest }: ToggleProps) => {
  const { width, height, hitSlop } = sizes[size]
  // `loading` does not stop presses; an owner that wants none meanwhile must also pass `disabled`.
  // Left undefined, it makes `Touchable` tell no busy state at all.
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityState={{ checked: toggled, disabled: Boolean(rest.disabled), busy: loading }}
      hitSlop={hitSlop}
      {...rest}
      onPress={() => onToggle?.()}
      style={[{ width, height }, rest.disabled && styles.disabled]}
    >
      <ToggleTrack toggled={toggled} color={color} size={size} loading={loading} />
    </Touchable>
  )
}

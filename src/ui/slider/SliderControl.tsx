import type { SliderProps as NativeSliderProps } from '@react-native-community/slider'
import NativeSlider from '@react-native-community/slider'
import { useRef } from 'react'
import type { ViewProps, ViewStyle } from 'react-native'
import { Platform, StyleSheet, View } from 'react-native'
import { activity } from '@/device'
import { Metrics, useTheme } from '@/theme'

export type SliderControlProps = Pick<
  NativeSliderProps,
  'minimumTrackTintColor' | 'maximumTrackTintColor' | 'disabled' | 'testID'
> & {
  value: number
  minimumValue: number
  maximumValue: number
  /** The thumb can't pass the limits. */
  lowerLimit?: number
  upperLimit?: number
  /** What the slider sets, for screen readers. */
  label: string
  /** What screen readers say in place of the position: "15 years". */
  valueText: string
  /** Every new value, also while the thumb is held. */
  onValueChange?: (value: number) => void
  /** The value that stays: the thumb was let go, or a key has moved it. */
  onSlidingComplete?: (value: number) => void
}

export const thumbSize = Metrics.grid * 6

const styles = StyleSheet.create({
  // A finger that moves sideways belongs to the thumb, not to a pager around it.
  control: Platform.OS === 'web' ? ({ touchAction: 'pan-y', userSelect: 'none' } as ViewStyle) : {},
  native: {
    height: Metrics.grid * 11,
    // Each platform stops the thumb's centre at another distance from the ends; here it is half a thumb.
    marginHorizontal: Platform.select({ web: 2, android: -4, default: 0 }),
  },
})

const actions = [{ name: 'increment' }, { name: 'decrement' }]

const keySteps: Record<string, number | undefined> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
}

/**
 * The platform's slider over whole numbers. That one can speak only numbers and takes no keys in a browser, so the
 * view around it does both.
 */
export const SliderControl = ({
  value,
  minimumValue,
  maximumValue,
  lowerLimit = minimumValue,
  upperLimit = maximumValue,
  label,
  valueText,
  disabled = false,
  onValueChange,
  onSlidingComplete,
  ...rest
}: SliderControlProps) => {
  const { primary } = useTheme().theme.colors
  const isHeld = useRef(false)

  const limit = (wanted: number) => Math.min(Math.max(Math.round(wanted), lowerLimit), upperLimit)
  const settle = (wanted: number) => {
    if (disabled) return
    const next = limit(wanted)
    if (next !== value) onValueChange?.(next)
    onSlidingComplete?.(next)
  }
  const handleStart = () => {
    isHeld.current = true
  }
  // A keyboard attached to a phone moves the thumb without `onSlidingStart`: then each value is one that stays.
  const handleChange = (next: number) => (isHeld.current ? onValueChange?.(limit(next)) : settle(next))
  const handleComplete = (next: number) => {
    isHeld.current = false
    settle(next)
  }
  const handleKeyDown = (event: { key: string; preventDefault: () => void }) => {
    const step = keySteps[event.key]
    if (step === undefined) return
    event.preventDefault()
    settle(value + step)
  }
  const keys =
    Platform.OS === 'web' && ({ tabIndex: disabled ? -1 : 0, onKeyDown: handleKeyDown } as ViewProps)

  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-disabled={disabled}
      aria-valuemin={lowerLimit}
      aria-valuemax={upperLimit}
      aria-valuenow={value}
      aria-valuetext={valueText}
      accessibilityActions={actions}
      onAccessibilityAction={activity.guard(({ nativeEvent }) =>
        settle(value + (nativeEvent.actionName === 'increment' ? 1 : -1)),
      )}
      {...keys}
      style={styles.control}
    >
      <View aria-hidden>
        <NativeSlider
          // A new slider for new limits: phones ignore a limit that lies beyond the other one's old value.
          key={`${lowerLimit} ${upperLimit}`}
          {...{ value, minimumValue, maximumValue, lowerLimit, upperLimit, disabled }}
          step={1}
          tapToSeek
          thumbSize={thumbSize}
          thumbTintColor={primary}
          {...rest}
          onSlidingStart={handleStart}
          onValueChange={(next) => activity.heardBy(handleChange)(next)}
          onSlidingComplete={handleComplete}
          style={styles.native}
        />
      </View>
    </View>
  )
}

/*
 * Draws a track and ticks of its own and lays `SliderControl` over them, whose own track is made
 * transparent. Both have to agree on where a value lies: the thumb's centre stops half a thumb
 * from either end, so the measures here derive from `thumbSize`. Without a range to choose from,
 * the ticks go and the control is disabled.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import type { SliderControlProps } from './SliderControl'
import { SliderControl, thumbSize } from './SliderControl'

type SliderProps = SliderControlProps & {
  /** The ticks that are drawn taller, counted from 0. */
  selectedMarks?: number[]
}

const { grid } = Metrics

/**
 * `allowed` starts out one thumb wide, so that it covers the whole thumb at both limits; `ticks`
 * is drawn in by half a thumb, so that each tick lies under the thumb's centre.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    track: {
      position: 'absolute',
      top: grid * 5,
      left: 0,
      right: 0,
      height: grid,
      flexDirection: 'row',
      borderRadius: grid / 2,
      overflow: 'hidden',
      backgroundColor: colors.minor,
    },
    allowed: { flexBasis: thumbSize, backgroundColor: colors.primary },
    ticks: {
      position: 'absolute',
      top: grid * 9,
      left: thumbSize / 2,
      right: thumbSize / 2,
      flexDirection: 'row',
      justifyContent: 'space-between',
    },
    tick: { width: 1, height: grid, backgroundColor: colors.contentOnBackgroundMuted },
    selectedTick: { height: grid * 1.5 },
  })

/** A slider with a tick for every position, whose track is grey beyond its limits. */
export const Slider = ({ selectedMarks = [], ...control }: SliderProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { minimumValue: min, maximumValue: max, lowerLimit = min, upperLimit = max } = control
  // False also for a maximum below the minimum, which could otherwise ask for an array of negative
  // length.
  const hasChoice = max > min
  // The phone's slider needs a range even if there is only one value.
  const shut = !hasChoice && { maximumValue: min + 1, lowerLimit: min, upperLimit: min + 1, disabled: true }
  // The three parts share what the track has left beside one thumb. From 0 to 9 with limits 2 and
  // 4 they grow by 2, 2 and 5. `shut` is spread after `control`, as it must override the caller's
  // range and `disabled`.
  return (
    <View>
      <View style={styles.track}>
        {hasChoice && <View style={{ flexGrow: lowerLimit - min }} />}
        <View style={[styles.allowed, { flexGrow: hasChoice ? upperLimit - lowerLimit : 1 }]} />
        {hasChoice && <View style={{ flexGrow: max - upperLimit }} />}
      </View>
      {hasChoice && (
        <View style={styles.ticks}>
          {[...Array(max - min + 1).keys()].map((mark) => (
            <View
              key={mark}
              testID="slider-tick"
              style={[styles.tick, selectedMarks.includes(mark) && styles.selectedTick]}
            />
          ))}
        </View>
      )}
      <SliderControl
        minimumTrackTintColor="transparent"
        maximumTrackTintColor="transparent"
        {...control}
        {...shut}
      />
    </View>
  )
}

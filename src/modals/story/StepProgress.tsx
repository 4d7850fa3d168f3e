import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'

interface StepProgressProps {
  count: number
  index: number
  isActiveStory: boolean
  isPaused: boolean
  colors: { track: string; fill: string }
  /** The step's time is up. */
  onComplete: () => void
}

type RunningFillProps = Pick<StepProgressProps, 'isPaused' | 'onComplete'> & { width: number; color: string }

/** Milliseconds. */
const stepTime = 15_000

const { grid, window } = Metrics

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: grid * 2,
    marginHorizontal: grid * 3,
  },
  bar: { height: grid / 2, overflow: 'hidden' },
  fill: { flex: 1 },
})

/** Keeps the time of one step. That begins when it is drawn, and ends with it. */
const RunningFill = ({ width, color, isPaused, onComplete }: RunningFillProps) => {
  const [translateX] = useState(() => new Animated.Value(-width))
  const timeLeft = useRef(stepTime)
  const complete = useEffectEvent(onComplete)
  useEffect(() => {
    if (isPaused) return
    const duration = Math.max(0, timeLeft.current)
    const startedAt = performance.now()
    const timer = setTimeout(() => complete(), duration)
    const useNativeDriver = Platform.OS !== 'web'
    const filling = Animated.timing(translateX, {
      toValue: 0,
      duration,
      easing: Easing.linear,
      useNativeDriver,
    })
    filling.start()
    return () => {
      clearTimeout(timer)
      filling.stop()
      timeLeft.current = duration - (performance.now() - startedAt)
    }
  }, [isPaused, translateX])
  return <Animated.View style={[styles.fill, { backgroundColor: color, transform: [{ translateX }] }]} />
}

/** One bar for each step of a story: those behind are full, that of the step on show fills. */
export const StepProgress = ({ count, index, isActiveStory, colors, ...timing }: StepProgressProps) => {
  const width = Math.floor((window.width - grid * 6 - grid * (count - 1)) / count)
  const places = Array.from({ length: count }, (_, place) => place)
  return (
    <View accessible role="img" aria-label={`Step ${index + 1} of ${count}`} style={styles.row}>
      {places.map((place) => (
        <View key={place} style={[styles.bar, { width, backgroundColor: colors.track }]}>
          {place < index && <View style={[styles.fill, { backgroundColor: colors.fill }]} />}
          {place === index && isActiveStory && <RunningFill width={width} color={colors.fill} {...timing} />}
        </View>
      ))}
    </View>
  )
}

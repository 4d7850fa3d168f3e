import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

const duration = 750 // ms

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  strip: { position: 'absolute', top: 0, left: 0, right: 0 },
  hidden: { opacity: 0 },
})

/** The digits on the way from one to another, both included. */
const getWay = (from: number, to: number) => {
  const step = from < to ? 1 : -1
  return Array.from({ length: Math.abs(to - from) + 1 }, (_, index) => from + index * step)
}

/**
 * A digit that rolls to its next value. Before and after, it is plain text: whatever becomes of the
 * animation, the right digit stands there.
 */
export const RollingDigit = ({ digit, ...text }: TypographyProps & { digit: string }) => {
  const [last, setLast] = useState(digit)
  const [way, setWay] = useState<number[]>()
  if (last !== digit) {
    setLast(digit)
    setWay(getWay(Number(last), Number(digit)))
  }
  useEffect(() => {
    if (!way) return
    const timer = setTimeout(() => setWay(undefined), duration)
    return () => clearTimeout(timer)
  }, [way])

  const roll = way && {
    animationName: {
      from: { transform: [{ translateY: '0%' as const }] },
      to: { transform: [{ translateY: `${-100 * (1 - 1 / way.length)}%` as const }] },
    },
    animationDuration: duration,
    animationTimingFunction: 'ease-out' as const,
    animationFillMode: 'forwards' as const,
  }
  return (
    <View style={styles.window}>
      <Typography {...text} style={way && styles.hidden}>
        {digit}
      </Typography>
      {way && (
        <Animated.View style={[styles.strip, roll]}>
          <Typography {...text}>{way.join('\n')}</Typography>
        </Animated.View>
      )}
    </View>
  )
}

/*
 * Makes the offsets and the opacity of the bonus screen and runs two animations on them: a bobbing
 * that lasts as long as the screen, and a reveal that starts once the bonus is claimed. With
 * reduced motion neither runs, and the values are created at their final state.
 */
import { useEffect, useState } from 'react'
import { Animated, Platform } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'

/** Points above its place at which a thing is out of sight. */
const farAbove = -1500

/**
 * The native driver isn't available in a browser, so there the values are moved from JavaScript.
 */
const move = (value: Animated.Value, toValue: number, duration = 500, delay = 0) =>
  Animated.timing(value, { toValue, duration, delay, useNativeDriver: Platform.OS !== 'web' })

/** Offsets in points, downwards, and one opacity; without motion they stand where the reveal ends. */
const createValues = (isStill: boolean) => {
  const between = (start: number, end: number) => new Animated.Value(isStill ? end : start)
  return {
    animatedNewBonus: new Animated.Value(0),
    animatedBoxUp: between(100, farAbove),
    animatedClaimedBonus: between(100, 0),
    animatedTitle: between(farAbove, 0),
    animatedValueOpacity: between(0, 1),
    animatedButton: between(1000, 0),
  }
}

export type ClaimBonusAnimation = ReturnType<typeof createValues>

export const useClaimBonusAnimation = ({ isClaimed }: { isClaimed: boolean }) => {
  const isStill = useReducedMotion()
  // Kept in state so that renders reuse the same values; new ones would lose the running
  // animations.
  const [values] = useState(() => createValues(isStill))

  useEffect(() => {
    if (isStill) return
    const { animatedNewBonus } = values
    const bob = Animated.loop(Animated.sequence([move(animatedNewBonus, 8), move(animatedNewBonus, 0)]))
    bob.start()
    return () => bob.stop()
  }, [isStill, values])

  useEffect(() => {
    if (isStill || !isClaimed) return
    // The steps follow one another: 400 ms for box and lid to rise, three steps of 250 + 500 ms,
    // then 500 ms for the button, 3150 ms in total.
    const reveal = Animated.sequence([
      Animated.parallel([move(values.animatedBoxUp, 30, 400), move(values.animatedClaimedBonus, 0, 400)]),
      move(values.animatedBoxUp, farAbove, 500, 250),
      move(values.animatedTitle, 0, 500, 250),
      move(values.animatedValueOpacity, 1, 500, 250),
      move(values.animatedButton, 0),
    ])
    reveal.start()
    return () => reveal.stop()
  }, [isStill, isClaimed, values])

  return values
}

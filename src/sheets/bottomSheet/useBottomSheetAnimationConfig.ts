import { ANIMATION_CONFIGS } from '@gorhom/bottom-sheet'
import { useState } from 'react'
import { ReduceMotion, useReducedMotion } from 'react-native-reanimated'

/** Without its movement a sheet wouldn't appear at all, so it also moves on a device that asks for less motion. */
export const useBottomSheetAnimationConfig = () => {
  const isReduced = useReducedMotion()
  const [animationConfig] = useState(() =>
    isReduced ? { ...ANIMATION_CONFIGS, reduceMotion: ReduceMotion.Never } : undefined,
  )
  return { animationConfig }
}

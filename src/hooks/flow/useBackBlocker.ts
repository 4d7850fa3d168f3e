import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { back } from '@/device'

/**
 * For a screen that can only be left by its own controls: the back button does nothing while the screen is shown, or
 * calls `onBack`, and the stack that holds the screen can't be swiped away.
 */
export const useBackBlocker = (enabled = true, onBack?: () => void) => {
  const isFocused = useIsFocused()
  const navigation = useNavigation()

  const handleBack = useEffectEvent(() => {
    onBack?.()
    return true
  })
  useEffect(() => (enabled && isFocused ? back.add(() => handleBack()) : undefined), [enabled, isFocused])

  // A screen that lies below another has no say in the swipe.
  useEffect(() => {
    if (isFocused) navigation.getParent()?.setOptions({ gestureEnabled: !enabled })
  }, [enabled, isFocused])
  useEffect(() => () => navigation.getParent()?.setOptions({ gestureEnabled: true }), [])
}

import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { back } from '@/device'

/**
 * For a screen that is left by its own controls only: the back button does nothing while it is shown, and the
 * stack that it stands in can't be swiped away. With `onBack` the button does that instead.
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

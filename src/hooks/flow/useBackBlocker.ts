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

  useEffect(() => {
    const stack = navigation.getParent()
    stack?.setOptions({ gestureEnabled: !enabled })
    return () => stack?.setOptions({ gestureEnabled: true })
  }, [])
}

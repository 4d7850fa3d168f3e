import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { back } from '@/device'

/**
 * For a screen that can only be left by its own controls: the back button does nothing while the screen is shown, or
 * calls `onBack`, and no swipe leads away from it.
 */
export const useBackBlocker = (enabled = true, onBack?: () => void) => {
  const isFocused = useIsFocused()
  const navigation = useNavigation()

  const handleBack = useEffectEvent(() => {
    onBack?.()
    return true
  })
  useEffect(() => (enabled && isFocused ? back.add(() => handleBack()) : undefined), [enabled, isFocused])

  // An iPhone offers a swipe to the screen's own stack first, which takes it unless the screen lies at its bottom.
  useEffect(() => {
    if (!enabled) return undefined
    navigation.setOptions({ gestureEnabled: false })
    return () => navigation.setOptions({ gestureEnabled: true })
  }, [enabled])

  // Then the stack around that takes it, and leaves all the screens inside. One that lies below another has no say.
  useEffect(() => {
    if (isFocused) navigation.getParent()?.setOptions({ gestureEnabled: !enabled })
  }, [enabled, isFocused])
  useEffect(() => () => navigation.getParent()?.setOptions({ gestureEnabled: true }), [])
}

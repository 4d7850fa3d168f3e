import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { back } from '@/device'

const ignore = () => true

/**
 * For a screen that is left by its own controls only: the back button does nothing while it is shown, and the
 * stack that it stands in can't be swiped away.
 */
export const useBackBlocker = (enabled = true) => {
  const isFocused = useIsFocused()
  const navigation = useNavigation()

  useEffect(() => (enabled && isFocused ? back.add(ignore) : undefined), [enabled, isFocused])

  useEffect(() => {
    const stack = navigation.getParent()
    stack?.setOptions({ gestureEnabled: !enabled })
    return () => stack?.setOptions({ gestureEnabled: true })
  }, [])
}

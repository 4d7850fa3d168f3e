import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Whether the screen is read out to the client. */
export const useScreenReader = () => {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    AccessibilityInfo.isScreenReaderEnabled().then(setIsOn, () => {})
    const listener = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn)
    return () => listener.remove()
  }, [])
  return isOn
}

import { useEffect, useState } from 'react'
import { PushNotificationService } from '@/hooks'

/** Empty until it is read, and on a phone that has none. */
export const usePushToken = () => {
  const [token, setToken] = useState('')
  useEffect(() => {
    PushNotificationService.getPushTokenAsync().then((read) => setToken(read ?? ''))
  }, [])
  return token
}

import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { isRecent } from '@/services'

/**
 * Acts when the app comes back after so long that it would lock. Every field that holds a secret is emptied then, as
 * somebody else may have found the phone. Not at each return: the client may fetch the secret from another app.
 */
export const useAfterAbsence = (act: () => void) => {
  const handleReturn = useEffectEvent(act)
  useEffect(() => {
    let leftAt: number | undefined
    const moves = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = leftAt ?? Date.now()
      if (state !== 'active') return
      if (leftAt !== undefined && !isRecent(leftAt)) handleReturn()
      leftAt = undefined
    })
    return () => moves.remove()
  }, [])
}

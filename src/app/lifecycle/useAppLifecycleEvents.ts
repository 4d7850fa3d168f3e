import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'
import { scenes } from '@/device'
import { useAppActivation } from './useAppActivation'
import { useAppInitialization } from './useAppInitialization'

/** Ties the app to the life of its process: start, return to the foreground, and leaving it. */
export const useAppLifecycleEvents = (flush: () => void) => {
  const { initialize } = useAppInitialization()
  const { activate, blur } = useAppActivation()
  const isStarted = useRef(false)

  useEffect(() => {
    // React runs effects twice in development; the app starts once.
    if (isStarted.current) return
    isStarted.current = true
    if (initialize()) activate({ activationType: 'cold' })
    // The client may have left the app while the lock was being drawn, when nothing listened for it yet.
    if (AppState.currentState === 'background') blur()
  }, [])

  // Whoever looks at another app, or at a dialog of the phone, doesn't see what comes up here.
  useEffect(() => {
    let lookBack = () => {}
    const subscription = AppState.addEventListener('change', (state) => {
      lookBack()
      if (state !== 'active') lookBack = scenes.lookAway()
    })
    return () => subscription.remove()
  }, [])

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') activate({ activationType: 'hot' })
      if (state !== 'background') return
      blur()
      flush()
    })
    return () => subscription.remove()
  }, [activate, blur, flush])
}

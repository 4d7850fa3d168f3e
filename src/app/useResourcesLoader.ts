import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold'
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular'
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium'
import { loadAsync } from 'expo-font'
import { useEffect, useState } from 'react'
import { crash } from '@/device'
import { AppSyncService, BiometricAuthService, wait } from '@/services'

/** Milliseconds after which the app starts in the device's own font. */
const longestFontLoad = 3000

const loadFonts = () =>
  Promise.race([loadAsync({ Roboto_400Regular, Roboto_500Medium, Poppins_700Bold }), wait(longestFontLoad)])

const load = async () => {
  AppSyncService.initialize()
  // The app also works without them.
  await Promise.all([
    BiometricAuthService.initialize().catch(crash.captureException),
    loadFonts().catch(crash.captureException),
  ])
}

let loading: Promise<void> | undefined

/**
 * Loads the fonts and the phone's biometric options. Called early, so that they load while the stored state is read.
 */
export const loadResources = () => {
  loading ??= load()
  return loading
}

export const useResourcesLoader = () => {
  const [isResourcesLoaded, setResourcesLoaded] = useState(false)
  useEffect(() => {
    loadResources().then(() => setResourcesLoaded(true))
  }, [])
  return { isResourcesLoaded }
}

import type { ReactNode } from 'react'
import { useEffect } from 'react'
import { crash, splash } from '@/device'
import { useResourcesLoader } from './useResourcesLoader'

/** Keeps the splash screen up until the app can be drawn as it should look. */
export const LoaderContainer = ({ children }: { children: ReactNode }) => {
  const { isResourcesLoaded } = useResourcesLoader()
  useEffect(() => {
    if (isResourcesLoaded) splash.hide().catch(crash.captureException)
  }, [isResourcesLoaded])
  return isResourcesLoaded ? children : null
}

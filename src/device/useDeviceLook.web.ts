import { useSyncExternalStore } from 'react'
import type { useDeviceLook as phone } from './useDeviceLook'

// A new query each time: Chromium fires no event on a query whose change has been read already.
const askForDark = () => globalThis.matchMedia?.('(prefers-color-scheme: dark)')

const subscribe = (onChange: () => void) => {
  const query = askForDark()
  query?.addEventListener('change', onChange)
  return () => query?.removeEventListener('change', onChange)
}

/** `useColorScheme` of the browser build misses a change that comes while the app is first drawn. */
export const useDeviceLook: typeof phone = () =>
  useSyncExternalStore(subscribe, () => (askForDark()?.matches ? 'dark' : 'light'))

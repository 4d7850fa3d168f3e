import type { showLook as phone } from './showLook'

/** For `index.html`, which can't wait for the stored state. */
const note = (look: string) => {
  try {
    if (look) localStorage.setItem('look', look)
    else localStorage.removeItem('look')
  } catch {
    // Refused by the browser's settings. Then the page starts in the device's look.
  }
}

export const showLook: typeof phone = (choice) => {
  if (!globalThis.document) return
  const look = choice === 'system' ? '' : choice
  document.documentElement.style.colorScheme = look
  note(look)
  // The bar of a phone's browser.
  for (const color of document.querySelectorAll<HTMLMetaElement>('meta[name=theme-color]'))
    color.media = look ? (color.id === look ? 'all' : 'not all') : `(prefers-color-scheme: ${color.id})`
}

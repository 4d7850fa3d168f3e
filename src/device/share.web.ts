import { clipboard } from './clipboard'
import { log } from './log'
import type { share as phone } from './share'

/** Where the browser can't share, the link is copied. */
export const share: typeof phone = async ({ link, title }) => {
  log.add('share', title, link)
  const { navigator } = globalThis
  try {
    if (navigator?.share) {
      await navigator.share({ title, url: link })
      return 'offered'
    }
    await clipboard.copy(link)
    return 'copied'
  } catch (error) {
    // The client has closed the share sheet.
    return (error as Error).name === 'AbortError' ? 'offered' : 'failed'
  }
}

import { clipboard } from './clipboard'
import { log } from './log'
import type { share as phone } from './share'

/** Where the browser can't share, the link is copied. */
export const share: typeof phone = async ({ link, title }) => {
  log.add('share', title, link)
  const { navigator } = globalThis
  await (navigator?.share ? navigator.share({ title, url: link }) : clipboard.copy(link)).catch(() => {})
}

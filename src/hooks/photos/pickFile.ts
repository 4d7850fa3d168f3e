import { crash, pickers } from '@/device'
import { NotificationService, session } from '@/services'
import { askSystem } from './askSystem'

/** Gives the file's address; nothing when the client cancels, or after the toast of a failure. */
export const pickFile = async (kind: 'image' | 'squareImage' | 'pdf') => {
  const isSignedOut = session.watch()
  try {
    const uri = await askSystem(() =>
      kind === 'pdf' ? pickers.pickPdf() : pickers.pickImage({ isSquare: kind === 'squareImage' }),
    )
    if (isSignedOut()) return undefined
    // Only now: whoever leaves the app while the document is on its way has left it, and meets the lock.
    return uri && kind === 'pdf' ? await pickers.fetchPdf(uri, isSignedOut) : uri
  } catch (error) {
    if (isSignedOut()) return undefined
    NotificationService.showError(
      kind === 'pdf' ? 'Unable to load selected document' : 'Unable to load selected image',
    )
    crash.captureException(error)
    return undefined
  }
}

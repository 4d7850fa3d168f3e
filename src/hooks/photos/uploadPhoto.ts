import type { IOResult } from '@/api'
import { attempt, defaultErrorMessage, forgotten, unusable } from '@/api'
import type { PhotoSize } from '@/device'
import { getResizedPhotoUri } from '@/device'
import { NotificationService, session } from '@/services'

interface PhotoUpload {
  /** 1024 pixels wide when not given. */
  size?: PhotoSize
  /** False: no toast for a photo that can't be resized, the caller shows its own mark. */
  showError?: boolean
}

/** Shrinks a photo to a JPEG and hands that to `send`. One that can't be resized is a failed upload. */
export const uploadPhoto = async <Result>(
  uri: string,
  send: (fileUri: string) => Promise<IOResult<Result>>,
  { size, showError = true }: PhotoUpload = {},
): Promise<IOResult<Result>> => {
  const isSignedOut = session.watch()
  const fileUri = await attempt(() => getResizedPhotoUri(uri, size))
  if (isSignedOut()) return { error: forgotten }
  if (fileUri) return send(fileUri)
  if (showError) NotificationService.showError(defaultErrorMessage)
  return { error: unusable }
}

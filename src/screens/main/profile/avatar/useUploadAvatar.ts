/*
 * Uploads a picked square image, or nothing if none was picked; `handleContinue` just goes back,
 * uploaded or not.
 */
import { pickFile, uploadPhoto, useClientIO } from '@/hooks'
import { goBack } from '@/services'

export const useUploadAvatar = () => {
  const { isIO, uploadAvatarIO } = useClientIO()

  const uploadAvatar = async () => {
    const uri = await pickFile('squareImage')
    if (uri) await uploadPhoto(uri, uploadAvatarIO)
  }

  return { isIO, uploadAvatar, handleContinue: goBack }
}

import { useEffect, useRef, useState } from 'react'
import { attempt } from '@/api'
import type { CameraHandle } from '@/device'
import { Alert, requestCameraPermission } from '@/device'
import { askSystem } from '@/hooks'
import { getSettingsAnswers } from '@/services'

export interface CameraUse {
  isVisible: boolean
  /** Called when the client goes back, before `onTakePhoto`, and when the camera may not be used. */
  onClose: () => void
  onTakePhoto: (uri: string) => unknown
}

export const useCamera = ({ isVisible, onClose, onTakePhoto }: CameraUse) => {
  const cameraRef = useRef<CameraHandle>(null)
  const [hasPermission, setHasPermission] = useState(false)

  useEffect(() => {
    if (!isVisible) return
    let isWanted = true
    attempt(() => askSystem(requestCameraPermission)).then((permission) => {
      if (!isWanted) return
      if (permission?.granted) return setHasPermission(true)
      if (permission)
        Alert.alert(
          'Sorry, we need camera permissions to make this work!',
          undefined,
          permission.canAskAgain ? undefined : getSettingsAnswers(),
        )
      // Closed also when asking has failed: a camera that counts as open couldn't be opened again.
      onClose()
    })
    return () => {
      isWanted = false
    }
  }, [isVisible])

  const handleTakePhoto = async () => {
    const uri = await attempt(() => cameraRef.current?.takePhoto())
    // The client may have gone back meanwhile.
    if (!uri || !cameraRef.current) return
    onClose()
    await onTakePhoto(uri)
  }

  return { cameraRef, hasPermission, handleTakePhoto }
}

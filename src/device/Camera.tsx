import { Camera, CameraView } from 'expo-camera'
import type { Ref } from 'react'
import { useImperativeHandle, useRef, useState } from 'react'
import { Platform, StyleSheet } from 'react-native'

export enum CameraType {
  front = 'front',
  back = 'back',
}

export interface CameraHandle {
  /** The address of one still; nothing while the camera is starting. */
  takePhoto: () => Promise<string | undefined>
}

/** Asks the client for permission, unless they have answered before. Who has refused for good can't be asked again. */
export const requestCameraPermission = async () => {
  const { granted, canAskAgain } = await Camera.requestCameraPermissionsAsync()
  return { granted, canAskAgain }
}

interface CameraPreviewProps {
  ref?: Ref<CameraHandle>
  type?: CameraType
  /** For a photo of something small that fills the picture. */
  isCloseUp?: boolean
}

/**
 * On the scale of the package, where it makes things about twice as large. The main lens of later iPhones is sharp from
 * some 20 cm on, and a card fills the picture at 13.
 */
const closeUpZoom = Platform.OS === 'ios' ? 0.15 : undefined

/**
 * The camera's live picture, also in a browser. Don't set a `ratio`: only without one the camera focuses by itself and
 * the picture fills its parent.
 */
export const CameraPreview = ({ ref, type, isCloseUp = false }: CameraPreviewProps) => {
  // iOS chooses the picture's format last, and only then is clear how far that can be zoomed.
  const [isReady, setIsReady] = useState(false)
  const view = useRef<CameraView>(null)
  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      // Asked too soon, Android never answers, and an iPhone can end the app.
      if (!isReady) return
      return (await view.current?.takePictureAsync({ skipProcessing: true, imageType: 'jpg' }))?.uri
    },
  }))
  return (
    <CameraView
      ref={view}
      facing={type}
      zoom={isCloseUp && isReady ? closeUpZoom : undefined}
      onCameraReady={() => setIsReady(true)}
      style={StyleSheet.absoluteFill}
    />
  )
}

import { Camera, CameraView } from 'expo-camera'
import type { Ref } from 'react'
import { useImperativeHandle, useRef } from 'react'
import { StyleSheet } from 'react-native'

export enum CameraType {
  front = 'front',
  back = 'back',
}

export interface CameraHandle {
  /** The address of one still. Fails while the preview isn't ready. */
  takePhoto: () => Promise<string | undefined>
}

/** Asks the client for permission, unless they have answered before. */
export const requestCameraPermission = async () => (await Camera.requestCameraPermissionsAsync()).granted

/**
 * The camera's live picture, also in a browser. Don't set a `ratio`: only without one the camera focuses by itself and
 * the picture fills its parent.
 */
export const CameraPreview = ({ ref, type }: { ref?: Ref<CameraHandle>; type?: CameraType }) => {
  const view = useRef<CameraView>(null)
  useImperativeHandle(ref, () => ({
    takePhoto: async () =>
      (await view.current?.takePictureAsync({ skipProcessing: true, imageType: 'jpg' }))?.uri,
  }))
  return <CameraView ref={view} facing={type} style={StyleSheet.absoluteFill} />
}

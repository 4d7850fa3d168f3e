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

/** Asks the client, unless that was answered before. */
export const requestCameraPermission = async () => (await Camera.requestCameraPermissionsAsync()).granted

/**
 * The camera's picture, also in a browser. It focuses by itself and fills its parent, cut at the sides: as long as
 * it is given no `ratio`.
 */
export const CameraPreview = ({ ref, type }: { ref?: Ref<CameraHandle>; type?: CameraType }) => {
  const view = useRef<CameraView>(null)
  useImperativeHandle(ref, () => ({
    takePhoto: async () =>
      (await view.current?.takePictureAsync({ skipProcessing: true, imageType: 'jpg' }))?.uri,
  }))
  return <CameraView ref={view} facing={type} style={StyleSheet.absoluteFill} />
}

/*
 * Turns three flags into a spoken label and a picture of the same state. The label is both
 * announced when it changes and set on the box for screen readers that reach it later.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import { Metrics } from '@/theme'
import { Picture } from './Picture'
import { Uploading } from './Uploading'

type UploadStatusProps = {
  isUploading: boolean
  isUploaded: boolean
  isFailed: boolean
  /** The document's picture. */
  children: ReactNode
}

/**
 * `Uploading` computes the same side, so the wheel takes the picture's place without moving
 * anything around it.
 */
const side = Metrics.grid * 18

const styles = StyleSheet.create({ box: { width: side, height: side } })

/** How the upload of a document stands: a wheel in place of its picture, then a mark over it. */
export const UploadStatus = ({ isUploading, isUploaded, isFailed, children }: UploadStatusProps) => {
  // The first flag that is set decides. With none set the label is undefined, and the box is then
  // not one accessible element, so its children can be reached on their own.
  const label =
    (isUploading && 'Uploading') || (isUploaded && 'Uploaded') || (isFailed && 'Upload failed') || undefined
  useAnnouncement(label)
  return (
    <View role="status" accessible={Boolean(label)} accessibilityLabel={label} style={styles.box}>
      {isUploading ? <Uploading /> : children}
      {(isUploaded || isFailed) && (
        <Picture
          source={
            isFailed
              ? 'screens.flows.registration.uploading.photoFailed'
              : 'screens.flows.registration.uploading.photoUploaded'
          }
          contentFit="contain"
          style={[StyleSheet.absoluteFill, styles.box]}
        />
      )}
    </View>
  )
}

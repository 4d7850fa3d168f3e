/*
 * Shows the upload wheel by putting a picture inside `Rotating`.
 */
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Picture } from './Picture'
import { Rotating } from './Rotating'

/**
 * Must stay equal to `side` in `UploadStatus`, whose box it fills.
 */
const side = Metrics.grid * 18

const styles = StyleSheet.create({ box: { width: side, height: side } })

export const Uploading = () => (
  <Rotating style={styles.box}>
    <Picture source="screens.flows.registration.uploading.update" contentFit="contain" style={styles.box} />
  </Rotating>
)

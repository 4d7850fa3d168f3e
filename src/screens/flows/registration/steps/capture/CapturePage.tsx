/*
 * Takes a photo and has it reviewed. Without a photo the page shows the request and its button;
 * once there is one, the review takes their place. The camera is a modal beside both, so it can
 * open over either. The capture object holds the photo and the visibility of the camera, and this
 * page keeps no state of its own.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { CameraModal } from '@/components'
import type { CameraType } from '@/device'
import { Metrics, Typography, useTheme } from '@/theme'
import { Button, Footer, Heading, Icon } from '@/ui'
import type { OverlayProps } from './overlays'
import { PhotoReview } from './PhotoReview'
import type { Capture } from './useCapture'

export interface CaptureTexts {
  /** These two show until there is a photo. */
  title: string
  hint: string
  /** In the camera. */
  label: string
}

/**
 * The texts for the request and the camera come with the inherited props; the review has its own
 * title and, if given, a piece of advice.
 */
interface CapturePageProps extends CaptureTexts {
  capture: Capture
  reviewTitle: string
  advice?: string
  camera?: CameraType
  isCloseUp?: boolean
  /**
   * A component and not an element, because it is drawn in two ways: with `isCamera` in the
   * camera, and without it around the review of the photo.
   */
  Overlay: ComponentType<OverlayProps>
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  title: { marginTop: margin, marginHorizontal: margin },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: grid * 24, height: grid * 24 },
})

/** Asks for a photo, and then shows it. */
export const CapturePage = ({
  capture,
  title,
  hint,
  label,
  reviewTitle,
  advice,
  camera,
  isCloseUp,
  Overlay,
}: CapturePageProps) => {
  // Null stands for no photo. The request shows for exactly null and the review for a truthy
  // photo, so another empty value would show neither.
  const { photo, isCameraVisible, showCamera, closeCamera, handleTakePhoto } = capture
  const { colors } = useTheme().theme
  return (
    <>
      {photo === null && (
        <>
          <Heading align="center" style={styles.title}>
            {title}
          </Heading>
          <View style={styles.middle}>
            <Icon size={24} source="camera" tintColor={colors.primary} style={styles.icon} />
          </View>
          <Footer>
            <Typography size={14} align="center">
              {hint}
            </Typography>
            <Button title="Take photo" block onPress={showCamera} />
          </Footer>
        </>
      )}
      {Boolean(photo) && (
        <PhotoReview capture={capture} title={reviewTitle} advice={advice}>
          <Overlay />
        </PhotoReview>
      )}
      <CameraModal
        isVisible={isCameraVisible}
        type={camera}
        isCloseUp={isCloseUp}
        label={label}
        onClose={closeCamera}
        onTakePhoto={handleTakePhoto}
      >
        <Overlay isCamera />
      </CameraModal>
    </>
  )
}

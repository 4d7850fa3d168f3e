import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Footer, Heading, SpokenTypography } from '@/ui'
import { OverlayMetrics } from './overlays'
import type { Capture } from './useCapture'

interface PhotoReviewProps {
  capture: Capture
  title: string
  advice?: string
  /** The frame. */
  children: ReactNode
}

const { grid, margin, headerHeight, window } = Metrics

/** On such a phone, two buttons above each other would cover the lower edge of a face. */
const isShortDevice = window.height < 715

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, overflow: 'hidden' },
    screen: { position: 'absolute', left: 0, right: 0, height: window.height },
    heading: {
      minHeight: OverlayMetrics.topOffset - grid,
      justifyContent: 'center',
      paddingHorizontal: margin,
    },
    buttons: { flexDirection: isShortDevice ? 'row' : 'column', gap: grid * 3 },
    button: { flex: isShortDevice ? 1 : undefined },
    fault: { color: colors.statusError },
  })

/** The photo in the frame in which it was taken, to be sent or taken again. */
export const PhotoReview = ({ capture, title, advice, children }: PhotoReviewProps) => {
  const {
    photo,
    isIO,
    detectionErrorMessage: fault,
    showCamera,
    handleUnreadablePhoto,
    handleContinue,
  } = capture
  const styles = useStyleSheet(styleSheetCreator)
  // Laid out as the camera was: from the top of the screen, which is above the header and the progress line.
  const top = -(useSafeAreaInsets().top + headerHeight + grid)
  return (
    <>
      <View style={styles.page}>
        <View style={[styles.screen, { top }]}>
          <Image
            testID="captured-photo"
            source={photo}
            cachePolicy="none"
            contentFit="cover"
            onError={handleUnreadablePhoto}
            style={StyleSheet.absoluteFill}
          />
          {children}
        </View>
        <View style={styles.heading}>
          <Heading align="center">{title}</Heading>
        </View>
      </View>
      <Footer>
        {fault !== undefined && (
          <SpokenTypography role="alert" align="center" style={styles.fault}>
            {fault}
          </SpokenTypography>
        )}
        {advice !== undefined && (
          <Typography size={14} align="center">
            {advice}
          </Typography>
        )}
        <View style={styles.buttons}>
          <Button
            title="Redo"
            type="secondary"
            block
            disabled={isIO}
            onPress={showCamera}
            style={styles.button}
          />
          <Button
            title="Continue"
            block
            disabled={isIO || fault !== undefined}
            loading={isIO}
            onPress={handleContinue}
            style={styles.button}
          />
        </View>
      </Footer>
    </>
  )
}

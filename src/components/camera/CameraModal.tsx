import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CameraType } from '@/device'
import { CameraPreview } from '@/device'
import type { Theme } from '@/theme'
import { LightTheme, Metrics, ThemeContext, Typography, useStyleSheet, useTheme } from '@/theme'
import { Layout } from '../../ui/Layout'
import { PressableScale } from '../../ui/PressableScale'
import { Header } from '../header/Header'
import { FullScreenModal } from '../modal/FullScreenModal'
import type { CameraUse } from './useCamera'
import { useCamera } from './useCamera'

type CameraModalProps = CameraUse & {
  /** The rear camera when not given. */
  type?: CameraType
  isCloseUp?: boolean
  label?: string
  /** Lies over the camera's picture: a frame, an oval. */
  children?: ReactNode
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    // Until the camera has a picture, the controls need something to stand out from.
    page: { backgroundColor: colors.contentOnBackgroundMinor },
    overlay: { position: 'absolute', inset: 0, pointerEvents: 'none' },
    free: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: grid * 2 },
    label: { color: colors.contentOnColor },
    shutter: {
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: grid * 19,
      height: grid * 19,
      marginVertical: margin * 2,
      borderRadius: grid * 10,
      borderWidth: 3,
      borderColor: colors.background,
    },
    disc: {
      width: margin * 4,
      height: margin * 4,
      borderRadius: margin * 2,
      backgroundColor: colors.background,
    },
  })

/** The app's camera: it asks for the permission, and hands over one still. */
export const CameraModal = ({ type, isCloseUp, label, children, ...use }: CameraModalProps) => {
  const { cameraRef, hasPermission, handleTakePhoto } = useCamera(use)
  const styles = useStyleSheet(styleSheetCreator, 'light')
  const { setTheme } = useTheme()
  if (!use.isVisible || !hasPermission) return null
  return (
    <FullScreenModal onBack={use.onClose}>
      {/* What the camera sees is no lighter in the dark look: white stands out from it in both. */}
      <ThemeContext value={{ theme: LightTheme, setTheme }}>
        <Layout safeTop safeBottom style={styles.page} testID="camera">
          <CameraPreview ref={cameraRef} type={type} isCloseUp={isCloseUp} />
          <View style={styles.overlay}>{children}</View>
          <Header
            hasBackButton
            headerTransparent
            safeTop={false}
            tintColor={LightTheme.colors.background}
            onLeftPartClick={use.onClose}
          />
          <View style={styles.free}>
            <Typography align="center" lineHeight="small" style={styles.label}>
              {label}
            </Typography>
          </View>
          <PressableScale accessibilityLabel="Take photo" onPress={handleTakePhoto} style={styles.shutter}>
            <View style={styles.disc} />
          </PressableScale>
        </Layout>
      </ThemeContext>
    </FullScreenModal>
  )
}

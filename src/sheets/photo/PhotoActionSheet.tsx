/*
 * Offers up to three sources and brings them together in one place: the camera, the gallery and,
 * if allowed, PDF files all end in handOver. That passes the file's uri to the caller and closes
 * the sheet, or does nothing if there is no uri. The camera is a modal beside the sheet, shown by
 * local state; the other two wait for the system's picker.
 */
import type { Ref } from 'react'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { pickFile } from '@/hooks'
import type { IconName } from '@/theme'
import { Metrics, Typography, useTheme } from '@/theme'
import { CameraModal } from '../../components/camera/CameraModal'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'

type PhotoActionSheetProps = {
  ref?: Ref<BottomSheetHandle>
  /**
   * Its result is ignored: the sheet closes without waiting for an upload started here, so the
   * caller has to handle a failure itself. For a PDF isImage is false.
   */
  onPhoto: (uri: string, isImage: boolean) => unknown
  /** Offers PDF files too. */
  uploadFileEnabled?: boolean
}

/**
 * The handler may return a promise, as pick does; nothing waits for it.
 */
type SourceProps = { title: string; icon: IconName<24>; onPress: () => unknown }

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: margin, minHeight: grid * 12 },
})

/**
 * One row of the sheet: an icon and a title that are pressed as a whole.
 */
const Source = ({ title, icon, onPress }: SourceProps) => {
  const { theme } = useTheme()
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Icon size={24} source={icon} tintColor={theme.colors.primary} />
      <Typography size={16}>{title}</Typography>
    </Touchable>
  )
}

/** Asks where a picture or a document comes from. It stays open until there is one. */
export const PhotoActionSheet = ({ ref, onPhoto, uploadFileEnabled = false }: PhotoActionSheetProps) => {
  const sheetRef = useSheetRef(ref)
  const { footerBottomInset } = useBottomSheetFooter()
  // Turned off by the camera's onClose alone; handing over a photo doesn't touch it.
  const [isCameraVisible, setIsCameraVisible] = useState(false)

  const handOver = (uri: string | undefined, isImage: boolean) => {
    // Covers undefined and an empty uri alike. The sheet stays, so the client can try another
    // source.
    if (!uri) return
    // The caller is told first. If it throws at once, the dismissal is skipped and the sheet
    // remains.
    onPhoto(uri, isImage)
    sheetRef.current?.dismiss()
  }
  // The kind asked for decides isImage, not the file that comes back: "image" gives true and "pdf"
  // gives false.
  const pick = async (kind: 'image' | 'pdf') => handOver(await pickFile(kind), kind === 'image')

  // The camera sits outside the sheet, so it isn't part of the content that sets the sheet's
  // height.
  return (
    <>
      <BottomSheet ref={sheetRef} height="CONTENT_HEIGHT">
        <View style={{ padding: margin, paddingBottom: footerBottomInset }}>
          <Source title="Take a photo" icon="camera" onPress={() => setIsCameraVisible(true)} />
          <Source title="Choose from gallery" icon="gallery" onPress={() => pick('image')} />
          {uploadFileEnabled && (
            <Source title="Choose from files" icon="folder" onPress={() => pick('pdf')} />
          )}
        </View>
      </BottomSheet>
      <CameraModal
        isVisible={isCameraVisible}
        onClose={() => setIsCameraVisible(false)}
        onTakePhoto={(uri) => handOver(uri, true)}
      />
    </>
  )
}

import type { ReactNode } from 'react'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { PhotoActionSheet } from '@/sheets'
import type { PicturePath, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Picture, UploadStatus } from '@/ui'

interface DocumentPanelProps {
  title: string
  description: ReactNode
  picture: PicturePath
  isUploading: boolean
  isUploaded: boolean
  onPhoto: (uri: string) => unknown
  testID: string
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    panel: {
      gap: grid * 3,
      padding: margin,
      borderWidth: 1,
      borderRadius: grid * 3,
      borderColor: colors.border,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: margin },
    text: { flex: 1, alignItems: 'flex-start', gap: grid * 3 },
    picture: { width: grid * 18, height: grid * 18 },
  })

export const DocumentPanel = ({
  title,
  description,
  picture,
  onPhoto,
  testID,
  ...status
}: DocumentPanelProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  return (
    <View style={styles.panel} testID={testID}>
      <Typography accessibilityRole="header" size={20} lineHeight="small">
        {title}
      </Typography>
      <View style={styles.row}>
        <View style={styles.text}>
          <Typography size={14}>{description}</Typography>
          <Button title="Upload" type="outline" size="small" onPress={() => sheetRef.current?.present()} />
        </View>
        <UploadStatus {...status} isFailed={false}>
          <Picture source={picture} contentFit="contain" style={styles.picture} />
        </UploadStatus>
      </View>
      <PhotoActionSheet ref={sheetRef} onPhoto={onPhoto} />
    </View>
  )
}

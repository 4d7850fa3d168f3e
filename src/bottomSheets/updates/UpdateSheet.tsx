/*
 * The common look of the update offers, with both answers supplied by the caller. "Maybe later"
 * calls nothing but `dismiss`, and the sheet's `onDismiss` then reports it, so that button and
 * other ways of closing share one path. Calling `onUpdateLater` from the button as well would
 * report the same answer twice.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, Heading } from '@/ui'

export interface UpdateSheetRef {
  ref: RefObject<BottomSheetHandle | null>
}

type UpdateSheetProps = UpdateSheetRef & {
  /**
   * The result is ignored, so an async function fits; it has to handle its own errors. Pressing
   * the button doesn't dismiss the sheet here.
   */
  onUpdateNow: () => unknown
  /** Called by "Maybe later", and when the sheet is closed in another way. */
  onUpdateLater: () => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  texts: { gap: margin, paddingTop: grid * 8, paddingBottom: margin, paddingHorizontal: margin },
})

export const UpdateSheet = ({ ref, onUpdateNow, onUpdateLater }: UpdateSheetProps) => (
  <BottomSheet ref={ref} isUnasked height="CONTENT_HEIGHT" onDismiss={onUpdateLater}>
    <View style={styles.texts}>
      <Heading align="center" lineHeight="medium">
        App update available
      </Heading>
      <Typography lineHeight="small" align="center">
        Get the latest version!
      </Typography>
    </View>
    <Footer>
      <Button title="Update now" block onPress={onUpdateNow} />
      <Button title="Maybe later" type="text" block onPress={() => ref.current?.dismiss()} />
    </Footer>
  </BottomSheet>
)

/*
 * Puts a question between the client and turning marketing off. The change is sent only on "Yes",
 * and the parent opens the sheet through the ref it passes in.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { useNotificationIO } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useSheetRef } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer, Heading } from '@/ui'

const { margin } = Metrics

const styles = StyleSheet.create({ question: { padding: margin } })

/** Asks before marketing messages are turned off. */
export const NotificationsAlertSheet = ({ ref }: { ref: Ref<BottomSheetHandle> }) => {
  const sheetRef = useSheetRef(ref)
  const { isIO, updateNotificationIO } = useNotificationIO()

  const dismiss = () => sheetRef.current?.dismiss()
  // On an error the sheet stays open, so the client can try again. "Yes" is disabled while the
  // request runs, but "No" is not: it closes the sheet without cancelling a request already sent.
  const turnOff = async () => {
    const { error } = await updateNotificationIO({ type: 'PROMO', enabled: false })
    if (!error) dismiss()
  }
  return (
    <BottomSheet ref={sheetRef} height="CONTENT_HEIGHT">
      <Heading align="center" style={styles.question}>
        Are you sure you want to turn off notifications about Brimvale features and services?
      </Heading>
      <Footer>
        <Button title="No" type="outline" block onPress={dismiss} />
        <Button title="Yes" block loading={isIO} disabled={isIO} onPress={turnOff} />
      </Footer>
    </BottomSheet>
  )
}

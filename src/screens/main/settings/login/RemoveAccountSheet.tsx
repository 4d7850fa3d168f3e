/*
 * Explains that removal is by request and hands the client's email to the link that sends it.
 * Nothing is removed from here. The parent opens the sheet through ref, while Cancel closes it
 * through the local sheetRef.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBrimvaleLinks, useSheetRef } from '@/sheets'
import { getClient } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, Heading, Icon } from '@/ui'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: margin, paddingTop: grid * 8, paddingHorizontal: margin },
  footer: { paddingTop: grid * 6 },
})

/** An account is removed by the help desk, on a request through its form. */
export const RemoveAccountSheet = ({ ref }: { ref: Ref<BottomSheetHandle> }) => {
  // Ties the parent's ref to one this component can use itself; without it Cancel would have no
  // handle of its own to dismiss.
  const sheetRef = useSheetRef(ref)
  // A client without an email yields an empty string, so the handler is given a string in either
  // case.
  const email = useAppSelector(getClient).email ?? ''
  const { handlePressOnRemoveAccount } = useBrimvaleLinks()
  return (
    <BottomSheet ref={sheetRef} height="CONTENT_HEIGHT">
      <View style={styles.message}>
        <Icon size={80} source="warning" />
        <Heading align="center">Remove my account</Heading>
        <Typography align="center">
          If you would like us to remove your account from our system please send us a request by clicking the
          button below.
        </Typography>
      </View>
      <Footer style={styles.footer}>
        <Button title="Send request" block onPress={() => handlePressOnRemoveAccount({ email })} />
        <Button title="Cancel" type="text" block onPress={() => sheetRef.current?.dismiss()} />
      </Footer>
    </BottomSheet>
  )
}

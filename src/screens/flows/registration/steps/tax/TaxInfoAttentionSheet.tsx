/*
 * Draws a warning with two ways out, going back to the form or continuing with the tax residence
 * as it stands. Both dismiss the sheet, but only continuing calls the parent. The parent holds the
 * ref.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useSheetRef } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Footer, Heading } from '@/ui'

interface TaxInfoAttentionSheetProps {
  ref?: Ref<BottomSheetHandle>
  /**
   * May return a promise: the result is handed back to the button's press handler unchanged.
   */
  handleContinue: () => unknown
}

const { margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    message: { padding: margin, gap: margin },
    text: { color: colors.contentOnBackgroundAdditional },
  })

/** Asks before a tax residence is saved that rules out an ISA or a pension. */
export const TaxInfoAttentionSheet = ({ ref, handleContinue }: TaxInfoAttentionSheetProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useSheetRef(ref)
  // Does nothing while the ref holds no sheet.
  const close = () => sheetRef.current?.dismiss()
  // Dismisses first, so the sheet is told to leave before the parent's work starts, not once it
  // has ended.
  const goOn = () => {
    close()
    return handleContinue()
  }
  return (
    <BottomSheet ref={sheetRef} height="CONTENT_HEIGHT">
      <View style={styles.message}>
        <Heading align="center">Your tax residence</Heading>
        <Typography size={14} align="center" style={styles.text}>
          You have told us you are not a UK tax resident. If this is the case, you can only open a general
          investment account. Please go back to correct your tax residence or continue to complete your
          personal information.
        </Typography>
      </View>
      <Footer>
        <Button title="Go back" block onPress={close} />
        <Button title="Continue" type="outline" block onPress={goOn} testID="confirm-tax-residence" />
      </Footer>
    </BottomSheet>
  )
}

/*
 * Draws the sheet around a one-field form: the e-mail field in the body and the save button in the
 * footer. The hook owns the form and the saving, while this component owns the sheet's ref and
 * passes it on, so that the hook can close the sheet once the save is through.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { EmailField } from '@/fields/EmailField'
import { Metrics } from '@/theme'
import { Button } from '@/ui/Button'
import { Footer } from '@/ui/Footer'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { useEditEmailSheet } from './useEditEmailSheet'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ body: { paddingHorizontal: margin, paddingTop: grid * 10 } })

/** Changes the client's e-mail address. What was typed stays when the sheet closes. */
export const EditEmailSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  // One ref for two users: the caller opens the sheet with it, and the hook dismisses it.
  const bottomSheetRef = useSheetRef(ref)
  // The control ties the field to the hook's form; isSaving turns the button into its loading
  // state while a save runs.
  const { control, isSaving, handleSave } = useEditEmailSheet({ bottomSheetRef })
  return (
    <BottomSheet
      ref={bottomSheetRef}
      headerProps={{ title: 'Change email address', hasCancel: true }}
      footer={
        <Footer type="paper">
          <Button title="Save changes" block loading={isSaving} onPress={handleSave} />
        </Footer>
      }
    >
      <View style={styles.body}>
        <EmailField control={control} />
      </View>
    </BottomSheet>
  )
}

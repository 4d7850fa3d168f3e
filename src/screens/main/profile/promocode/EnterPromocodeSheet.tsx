/*
 * Bottom sheet for entering a promo code. `isAvailable` switches body and footer together: either
 * the field with its Activate button, or the text about the applied code with no footer.
 * `PromocodeRow` renders the sheet in both of its states, so it stays mounted once the code is
 * applied.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheetFooter } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer } from '@/ui'
import { PromocodeApplied } from './PromocodeApplied'
import { PromocodeField } from './PromocodeField'
import { useEnterPromocodeSheet } from './useEnterPromocodeSheet'

const { margin } = Metrics

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', padding: margin },
})

/**
 * The ref goes straight to `BottomSheet`, which lets the parent open it with `present()`.
 */
export const EnterPromocodeSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  const { isLoading, isAvailable, appliedText, control, handleActivate, handleDismiss } =
    useEnterPromocodeSheet()
  // Used as the body's bottom margin, so that the centred content keeps clear of the footer.
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheet
      ref={ref}
      headerProps={{ title: 'Enter your promo code', hasCancel: true, rightPartText: 'Close' }}
      onDismiss={handleDismiss}
      footer={
        isAvailable ? (
          <Footer type="paper">
            <Button
              title="Activate code"
              block
              loading={isLoading}
              disabled={isLoading}
              onPress={handleActivate}
            />
          </Footer>
        ) : undefined
      }
    >
      <View style={[styles.body, { marginBottom: contentMarginBottom }]}>
        {isAvailable ? <PromocodeField control={control} /> : <PromocodeApplied text={appliedText} />}
      </View>
    </BottomSheet>
  )
}

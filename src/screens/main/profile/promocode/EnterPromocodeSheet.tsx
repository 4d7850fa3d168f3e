import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, useBottomSheetFooter, useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, Heading, Icon, TextLink } from '@/ui'
import { PromocodeField } from './PromocodeField'
import { useEnterPromocodeSheet } from './useEnterPromocodeSheet'

const { margin } = Metrics

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', padding: margin },
  success: { alignItems: 'center', gap: margin },
})

export const EnterPromocodeSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  const { isLoading, isAvailable, appliedText, control, handleActivate, handleDismiss } =
    useEnterPromocodeSheet()
  const { handlePressOnTermsVariableBonus } = useBrimvaleLinks()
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
        {isAvailable ? (
          <PromocodeField control={control} />
        ) : (
          <View role="status" style={styles.success}>
            <Icon size={64} source="success" />
            <Heading size={32} align="center">
              Congratulations!
            </Heading>
            <Typography size={14} align="center">
              {appliedText} <TextLink onPress={handlePressOnTermsVariableBonus}>Ts&Cs apply</TextLink>.
            </Typography>
          </View>
        )}
      </View>
    </BottomSheet>
  )
}

import { BottomSheetFlatList } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Equity } from '@/api'
import { pluralize, toFinite } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import { HoldingCard } from '../../components/holding/HoldingCard'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'

interface HoldingListSheetProps {
  ref?: Ref<BottomSheetHandle>
  values: Equity[]
  /** Compares the saved target weight with the new one. */
  review?: boolean
  onHoldingPress?: (id: number, type: 'HOLDING') => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  content: { padding: margin, gap: grid * 3 },
  empty: { marginTop: margin * 2 },
})

const NoHoldings = () => (
  <View style={styles.empty}>
    <Typography align="center">No holdings found.</Typography>
    <Typography align="center">Please try a different search</Typography>
  </View>
)

/** The companies behind the ETFs, all of them. */
export const HoldingListSheet = ({ ref, values, review = false, onHoldingPress }: HoldingListSheetProps) => {
  const sheetRef = useSheetRef(ref)
  const { violet } = useTheme().theme.colors
  const { footerBottomInset } = useBottomSheetFooter()

  const handlePress = (id: number) => {
    sheetRef.current?.dismiss()
    onHoldingPress?.(id, 'HOLDING')
  }
  return (
    <BottomSheet ref={sheetRef} headerProps={{ hasCancel: true }}>
      <BottomSheetFlatList
        data={values}
        keyExtractor={({ id }: Equity) => `holding-${id}`}
        renderItem={({ item }: { item: Equity }) => (
          <HoldingCard
            name={item.name}
            logo={item.logo}
            isEmptyLogoVisible
            color={violet}
            actual={toFinite(review ? item.current_target_weight : item.actual_weight)}
            target={toFinite(item.target_weight)}
            review={review}
            onPress={onHoldingPress && (() => handlePress(item.id))}
          />
        )}
        ListHeaderComponent={
          values.length ? <Typography size={14}>{pluralize(values.length, 'holding')}</Typography> : null
        }
        ListEmptyComponent={NoHoldings}
        contentContainerStyle={[styles.content, { paddingBottom: footerBottomInset }]}
      />
    </BottomSheet>
  )
}

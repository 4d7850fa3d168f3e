/*
 * Lists named choices as plain rows without a mark, since it isn't told which one is current. A
 * press hands the choice to the owner and then closes the sheet through its own reference.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Metrics, Typography, useTheme } from '@/theme'
import { Touchable } from '../../ui/Touchable'
import type { BottomSheetProps } from '../bottomSheet/BottomSheet'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useSheetRef } from '../bottomSheet/useSheetRef'

export interface Variant {
  /**
   * Serves as the row's React key, so it must be unique within the list.
   */
  id: string | number
  name: string
}

interface VariantsSheetProps<Item extends Variant> {
  ref?: Ref<BottomSheetHandle>
  variants?: readonly Item[]
  onSelect: (variant: Item) => void
  title?: string
  rightPartText?: string
  height?: BottomSheetProps['height']
}

const { grid, margin } = Metrics

export const rowHeight = grid * 12

// Letters that the client enlarged make a row higher.
const styles = StyleSheet.create({
  row: { minHeight: rowHeight, justifyContent: 'center', paddingHorizontal: margin },
})

/** Picks one of some named choices. */
export const VariantsSheet = <Item extends Variant>({
  ref,
  variants = [],
  onSelect,
  title = '',
  rightPartText,
  height,
}: VariantsSheetProps<Item>) => {
  const sheetRef = useSheetRef(ref)
  const { border } = useTheme().theme.colors
  const { bottom } = useSafeAreaInsets()

  // The owner gets the whole item, with whatever fields it has beyond `id` and `name`.
  const select = (variant: Item) => {
    onSelect(variant)
    sheetRef.current?.dismiss()
  }
  // The safe area replaces the margin and isn't added to it: an inset of 34 leaves 34 under the
  // last row, and 0 falls back to `margin`.
  const rows = (
    <View style={{ marginBottom: bottom || margin }}>
      {variants.map((variant) => (
        <Touchable
          key={variant.id}
          android_ripple={{ color: border }}
          onPress={() => select(variant)}
          style={styles.row}
        >
          <Typography lineHeight="small">{variant.name}</Typography>
        </Touchable>
      ))}
    </View>
  )
  // A sheet as high as its content gets the bare rows; with another height, or none given, they
  // scroll inside it.
  return (
    <BottomSheet ref={sheetRef} height={height} headerProps={{ title, hasCancel: true, rightPartText }}>
      {height === 'CONTENT_HEIGHT' ? rows : <BottomSheetScrollView>{rows}</BottomSheetScrollView>}
    </BottomSheet>
  )
}

/*
 * Frames the introduction of a savings plan: picture, title, the caller's content and a Continue
 * button in one coloured sheet. Unlike in ProductSheet, the button belongs to the scrolling
 * content and not to a footer.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Button } from '../../ui/Button'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { PromoTitle } from './PromoText'
import { SavingsPlanImage } from './SavingsPlanImage'

interface SavingsPlanSheetProps {
  /**
   * Handed straight to BottomSheet, as nothing here needs the handle. Whoever passes it can close
   * the sheet from onSubmit.
   */
  ref?: Ref<BottomSheetHandle>
  title: string
  children?: ReactNode
  /** The sheet doesn't close itself. */
  onSubmit: () => unknown
}

const { grid, margin, window } = Metrics

/**
 * page, block and content all grow, so on a high window the spare height ends up in content and
 * pushes the button to the bottom. If one of them stopped growing, the button would move up under
 * the text. The gap below the picture is 14 grid units in windows higher than 715 and one unit
 * otherwise.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingTop: margin * 2 },
  block: {
    flexGrow: 1,
    marginTop: window.height > 715 ? grid * 14 : grid,
    paddingHorizontal: grid * 10,
    gap: grid * 6,
  },
  content: { flexGrow: 1, gap: grid * 6 },
})

/** The frame of what introduces a savings plan. */
export const SavingsPlanSheet = ({ ref, title, children, onSubmit }: SavingsPlanSheetProps) => {
  const { footerBottomInset } = useBottomSheetFooter()
  return (
    <BottomSheet ref={ref} type="color" marginTop={0} headerProps={{ hasCancel: true }}>
      <BottomSheetScrollView contentContainerStyle={styles.page}>
        <SavingsPlanImage />
        <View style={[styles.block, { paddingBottom: footerBottomInset }]}>
          <PromoTitle>{title}</PromoTitle>
          <View style={styles.content}>{children}</View>
          <View>
            <Button title="Continue" type="secondary" block onPress={onSubmit} />
          </View>
        </View>
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

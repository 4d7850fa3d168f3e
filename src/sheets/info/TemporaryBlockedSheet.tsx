import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Button } from '../../ui/Button'
import { Footer } from '../../ui/Footer'
import { Heading } from '../../ui/Heading'
import { Icon } from '../../ui/Icon'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'

type TemporaryBlockedSheetProps = { ref?: Ref<BottomSheetHandle>; title?: string; children?: ReactNode }

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: margin },
  icon: { alignSelf: 'center', marginBottom: grid * 6 },
  title: { marginBottom: margin },
})

/** Tells that a service takes no new clients for now. */
export const TemporaryBlockedSheet = ({ ref, title, children }: TemporaryBlockedSheetProps) => {
  const sheetRef = useSheetRef(ref)
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheet
      ref={sheetRef}
      footer={
        <Footer>
          <Button title="Close" type="outline" block onPress={() => sheetRef.current?.dismiss()} />
        </Footer>
      }
    >
      <BottomSheetScrollView contentContainerStyle={[styles.content, { paddingBottom: contentMarginBottom }]}>
        <Icon size={48} source="warningCirclePrimary" style={styles.icon} />
        <Heading align="center" style={styles.title}>
          {title}
        </Heading>
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}

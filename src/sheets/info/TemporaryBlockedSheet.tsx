/*
 * Shows a warning icon, a title and the caller's explanation, with one button in the footer. The
 * wayOn object decides the whole shape: without it the button is an outlined "Close"; with it the
 * button carries the caller's title and action, and the header gains a cancel, since the button no
 * longer just closes. Either way the press goes through one handler, which dismisses the sheet
 * first.
 */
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

interface TemporaryBlockedSheetProps {
  ref?: Ref<BottomSheetHandle>
  title?: string
  /**
   * Not wrapped in a text component, so the caller brings its own, as ServiceUnavailableSheet
   * does.
   */
  children?: ReactNode
  /** What the client can do instead. It takes the place of "Close". */
  wayOn?: { title: string; onPress: () => void }
}

const { grid, margin } = Metrics

/**
 * The content fills at least the height of the sheet, so a short explanation is centred and a long
 * one scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: margin },
  icon: { alignSelf: 'center', marginBottom: grid * 6 },
  title: { marginBottom: margin },
})

/** Tells that a service takes no new clients for now. */
export const TemporaryBlockedSheet = ({ ref, title, children, wayOn }: TemporaryBlockedSheetProps) => {
  // The sheet needs a ref of its own to close itself, also when the caller passes none.
  const sheetRef = useSheetRef(ref)
  const { contentMarginBottom } = useBottomSheetFooter()
  const handlePress = () => {
    // Dismissed before the caller's action runs, so an action that navigates or opens another
    // sheet starts with this one already told to close.
    sheetRef.current?.dismiss()
    // Without a way on, the press ends with the dismissal.
    wayOn?.onPress()
  }
  return (
    <BottomSheet
      ref={sheetRef}
      headerProps={wayOn && { hasCancel: true }}
      footer={
        <Footer>
          <Button
            title={wayOn?.title ?? 'Close'}
            type={wayOn ? 'primary' : 'outline'}
            block
            onPress={handlePress}
          />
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

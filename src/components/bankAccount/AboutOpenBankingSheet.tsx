/*
 * Explains open banking in a bottom sheet and lets the client start the link from there. The
 * parent holds the ref and presents the sheet through it; the sheet uses the same ref to close
 * itself before it hands over to the parent's callback. It keeps no state of its own, so whether a
 * link may start is up to that callback.
 */
import type { RefObject } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { BottomSheet } from '../../sheets/bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { Button } from '../../ui/Button'
import { Footer } from '../../ui/Footer'
import { Heading } from '../../ui/Heading'
import { Icon } from '../../ui/Icon'

interface AboutOpenBankingSheetProps {
  ref: RefObject<BottomSheetHandle | null>
  onPressSetupBank: () => unknown
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', paddingHorizontal: margin, paddingVertical: grid * 6, gap: margin },
    text: { color: colors.contentOnBackgroundAdditional },
  })

export const AboutOpenBankingSheet = ({ ref, onPressSetupBank }: AboutOpenBankingSheetProps) => {
  const { primary } = useTheme().theme.colors
  const styles = useStyleSheet(styleSheetCreator)
  // Dismisses first, so that the sheet is told to close before the callback can lead the client
  // elsewhere. While the ref is null the dismissal is skipped and the callback still runs. Its
  // result is returned, so a promise reaches the button's onPress.
  const handleSetup = () => {
    ref.current?.dismiss()
    return onPressSetupBank()
  }
  return (
    <BottomSheet
      ref={ref}
      height="CONTENT_HEIGHT"
      footer={
        <Footer type="paper">
          <Button title="Set up Open Banking" block onPress={handleSetup} />
        </Footer>
      }
    >
      <View style={styles.content}>
        <Icon size={104} source="openBanking" tintColor={primary} />
        <Heading align="center">How Open Banking works</Heading>
        <Typography size={14} align="center" style={styles.text}>
          We offer Open Banking, enabling you to conveniently fund your Brimvale account in seconds. This
          provides a secure link to your banking app or website for you to authorise instant transfers. We
          have partnered with TrueLayer, an FCA-authorised payment institution to offer this service. We need
          your permission to enable this transfer facility.
        </Typography>
      </View>
    </BottomSheet>
  )
}

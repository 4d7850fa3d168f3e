/*
 * Explains to a client why the portfolio cannot be offered and where to turn instead. The main
 * button leads to the managed portfolios and a link in the text to outside advisers; both handlers
 * come from useBrimvaleLinks. The sheet keeps no state and does not receive the answers:
 * useSelfSelectedTermsScreen decides when to present it.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet, SheetPage, useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Button, Footer, Heading, UnderlinedLink, UnorderedTypography } from '@/ui'

const styles = StyleSheet.create({ block: { gap: Metrics.grid * 2 } })

/**
 * One reason for each entry of questions, in the same order. All three are shown whichever
 * question was answered "no", which is why the text above them says that one or more applies. The
 * strings also serve as React keys, so they must stay distinct. No type ties this list to the
 * questions, so a new question needs its reason added by hand.
 */
const reasons = [
  'You have limited investment knowledge and experience',
  'Your financial situation, risk capacity, or timeline may not align with this investment',
  'You are uncertain about your investment objectives and risk tolerance',
]

/** Shown to a client who has answered "no" to any of the questions. */
export const NotOfferSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  const { handlePressOnManaged, handleUnbiased } = useBrimvaleLinks()
  // The ref is passed straight on to BottomSheet, so a present() called by the terms page acts on
  // that sheet.
  return (
    <BottomSheet
      ref={ref}
      headerProps={{ hasCancel: true }}
      footer={
        <Footer>
          <Button title="Take a look at managed portfolios" block onPress={handlePressOnManaged} />
        </Footer>
      }
    >
      <SheetPage>
        <Heading align="center">Unfortunately we cannot offer you this portfolio</Heading>
        <View style={styles.block}>
          <Heading size={16}>Why can’t I proceed with Morrowfold?</Heading>
          <Typography size={14}>
            We recommend further guidance, so that any investment fits your goals, because you have told us
            that one or more of the following applies:
          </Typography>
          {reasons.map((reason) => (
            <UnorderedTypography key={reason} size={14}>
              {reason}
            </UnorderedTypography>
          ))}
        </View>
        <View style={styles.block}>
          <Heading size={16}>Looking for further guidance?</Heading>
          <Typography size={14}>
            If you are unsure of your options, we recommend the guided route of our Managed Portfolio. It
            gives you extra guidance and education, and asks further questions about your financial situation,
            your risk tolerance and your capacity for loss.
          </Typography>
        </View>
        <View style={styles.block}>
          <Heading size={16}>Need advice?</Heading>
          <Typography size={14}>
            Brimvale does not give personal advice. If you are uncertain, you may wish to contact an
            Independent Financial Adviser. We are not affiliated with any adviser, but you can follow this{' '}
            <UnderlinedLink onPress={handleUnbiased}>link to Unbiased Financial Advisors</UnderlinedLink> to
            find support.
          </Typography>
        </View>
      </SheetPage>
    </BottomSheet>
  )
}

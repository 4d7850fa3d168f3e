/*
 * Explains in a helper sheet what a shared portfolio outline reveals. When there is a referral
 * bonus, the title mentions it, and a second paragraph and a link to the terms are added. The
 * amounts come from useReferralBonus, the handler of the link from useBrimvaleLinks.
 */
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useReferralBonus } from '@/hooks'
import { Metrics, Typography } from '@/theme'
import { TextButton } from '../../ui/TextButton'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { HelperSheet } from '../info/HelperSheet'
import { useBrimvaleLinks } from '../links/useBrimvaleLinks'

const styles = StyleSheet.create({ paragraphs: { gap: Metrics.margin } })

/** What a shared outline tells others, and what sharing it may earn. */
export const SharingPortfolioSheet = ({ ref }: { ref?: Ref<BottomSheetHandle> }) => {
  const { handlePressOnTermsReferral } = useBrimvaleLinks()
  const { min, max } = useReferralBonus()
  // Both amounts are needed. If either is missing, empty or zero, the title, the paragraph and the
  // link leave out the bonus together, so no text is built around a missing amount.
  const hasBonus = Boolean(min && max)
  return (
    <HelperSheet
      ref={ref}
      title={`Share Portfolio Outline${hasBonus ? ` & up to ${min} Referral Bonus` : ''}`}
      content={() => (
        <View style={styles.paragraphs}>
          <Typography size={14}>
            The Share Portfolio Outline feature provides a shareable link to your portfolio's outline which
            shows the ETFs you've chosen and their target weights. The link does not provide access to any
            personal data or £ amounts in your portfolio.
          </Typography>
          {hasBonus && (
            <>
              <Typography size={14}>
                {`When you share your link with friends, if they are not yet an Brimvale customer but open and invest in a portfolio via that link, both of you will earn between ${min}-${max} bonus.`}
              </Typography>
              <TextButton title="Referral bonus Ts&Cs apply" onPress={handlePressOnTermsReferral} />
            </>
          )}
        </View>
      )}
    />
  )
}

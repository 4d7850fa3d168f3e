/*
 * Two paragraphs of fixed text, the second ending in a link to the AutoInvest terms. The link is a
 * text nested in its paragraph, so it flows on in the same line, and the explicit space before it
 * is needed because JSX drops whitespace at a line break.
 */
import { StyleSheet, View } from 'react-native'
import { PromoText, useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'

const styles = StyleSheet.create({
  paragraphs: { gap: Metrics.margin },
  link: { textDecorationLine: 'underline' },
})

/** What a savings plan is, and what the client agrees to with one. */
export const PlanDescription = () => {
  const { handlePressOnAutoInvestTerms } = useBrimvaleLinks()
  return (
    <View style={styles.paragraphs}>
      <PromoText>
        A Savings Plan lets you regularly invest in selected securities or your cash portfolio.
      </PromoText>
      <PromoText>
        By setting up a plan, you’re enabling AutoInvest for this portfolio and instructing Brimvale to invest
        after each topup according to your chosen ETF weight, in the next available trading window.{' '}
        <PromoText accessibilityRole="link" onPress={handlePressOnAutoInvestTerms} style={styles.link}>
          More info.
        </PromoText>
      </PromoText>
    </View>
  )
}

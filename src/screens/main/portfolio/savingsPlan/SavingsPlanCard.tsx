import { StyleSheet, View } from 'react-native'
import { Known } from '@/components'
import { describeSavingsPlan, useAppSelector, usePortfolioMoney } from '@/hooks'
import { AnalyticService, trackPlanInterest } from '@/services'
import { getPortfolio, getPortfolioQuickStart, isQuickStartActive } from '@/store'
import { Typography, useTheme } from '@/theme'
import { Icon } from '@/ui'
import { FactChip } from '../facts/FactChip'

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })

const PlanCard = ({ portfolioId }: { portfolioId: number }) => {
  const { primary, contentOnBackgroundPrimary } = useTheme().theme.colors
  const { openSavingsPlan } = usePortfolioMoney()
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId))
  const plan = useAppSelector((state) => describeSavingsPlan(state, portfolioId))
  const isBegun = useAppSelector((state) => isQuickStartActive(getPortfolioQuickStart(state, portfolioId)))

  const handlePress = () => {
    if (portfolio && !plan) {
      if (isBegun) AnalyticService.trackEvent('sp_finish_setup_clicked_label')
      else trackPlanInterest('sp_setup_in_portfolio_clicked', portfolio)
    }
    return openSavingsPlan({ portfolioId })
  }
  return (
    <View style={styles.row}>
      <FactChip onPress={handlePress}>
        {plan ? (
          <Icon size={16} source="successPrimary" />
        ) : (
          <Icon size={16} source="steps" tintColor={primary} />
        )}
        <Typography
          size={14}
          lineHeight="small"
          style={plan ? undefined : { color: contentOnBackgroundPrimary }}
        >
          {plan ?? 'Set up a Savings Plan'}
        </Typography>
        {!plan && <Icon size={16} source="info" tintColor={primary} />}
      </FactChip>
    </View>
  )
}

/** Names the portfolio's savings plan, or invites to one. */
export const SavingsPlanCard = (props: { portfolioId: number }) => (
  <Known needs={['savingsPlans', 'quickStarts']} isMinor>
    <PlanCard {...props} />
  </Known>
)

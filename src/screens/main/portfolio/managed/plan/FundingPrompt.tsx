/*
 * Invites the client to pay into a portfolio that isn't active yet, and opens the way to add funds
 * for that portfolio.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector, useFeatureToggle, usePortfolioMoney } from '@/hooks'
import { getPortfolioOnboardingProgress, isActive } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Button } from '@/ui'

const styles = StyleSheet.create({ prompt: { alignItems: 'center', gap: Metrics.grid * 3 } })

/** Asks for the first payment, unless "Getting started" does. */
export const FundingPrompt = ({ portfolio }: { portfolio: Portfolio }) => {
  const { openAddFunds } = usePortfolioMoney()
  const hasTracker = useFeatureToggle('onboarding-progress-bar')
  const progress = useAppSelector((state) => getPortfolioOnboardingProgress(state, portfolio.id))
  // With the toggle on, the prompt holds back until the progress is COMPLETED, so the client isn't
  // asked twice. With it off, the progress is ignored and each portfolio that isn't active gets
  // the prompt.
  if (isActive(portfolio) || (hasTracker && progress.state !== 'COMPLETED')) return null
  return (
    <View style={styles.prompt}>
      <Typography weight="semibold" align="center">
        Fund your portfolio now
      </Typography>
      <Button title="Add funds" size="small" onPress={() => openAddFunds(portfolio.id)} />
    </View>
  )
}

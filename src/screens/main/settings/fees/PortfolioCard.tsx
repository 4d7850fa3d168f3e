/*
 * Draws one portfolio's card with its yearly charge at the side. The rate comes from the store by
 * the portfolio's preset, save for managed portfolios, which have a fixed one.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { useAppSelector, useFeatureToggle } from '@/hooks'
import { formatPercent } from '@/services'
import { getPreset, hasPreset, isManaged, isSIPP } from '@/store'
import { Typography, useTheme } from '@/theme'
import { FlatPortfolioCard } from '../FlatPortfolioCard'

const styles = StyleSheet.create({ fees: { flexShrink: 1 } })

const Fee = ({ text, color }: { text: string; color?: string }) => (
  <Typography weight="semibold" lineHeight="small" align="right" style={color ? { color } : undefined}>
    {text}
  </Typography>
)

/** What Brimvale charges for one portfolio. */
export const PortfolioCard = ({ portfolio }: { portfolio: Portfolio }) => {
  const { secondary } = useTheme().theme.colors
  const preset = useAppSelector((state) => getPreset(state, portfolio.preset))
  const isPensionFree = useFeatureToggle('zero-sipp-fees')
  // Worked out even for a portfolio without a preset, where "Zero" is shown instead. The pension
  // line is decided separately: a SIPP without a preset reads "Zero" and, with the toggle off,
  // "+0.15% SIPP fee" beneath it.
  const percent = isManaged(portfolio) ? '0.25%' : formatPercent(preset?.fee, { fullFractionalLength: true })
  return (
    <FlatPortfolioCard portfolio={portfolio}>
      <View style={styles.fees}>
        {hasPreset(portfolio) ? (
          <Fee text={`${percent} annual fee`} />
        ) : (
          <Fee text="Zero" color={secondary} />
        )}
        {isSIPP(portfolio) && !isPensionFree && <Fee text="+0.15% SIPP fee" />}
      </View>
    </FlatPortfolioCard>
  )
}

/*
 * Shows the key facts of a self-managed portfolio as a row of chips. Cash is shown throughout,
 * while expense ratio, yield and analytics appear once the row is expanded. Each press is recorded
 * for the portfolio, except on the toggle, which only changes local state. The facts with an
 * explanation go through ExplainedFact, and analytics opens a screen of its own.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Decimal, Portfolio } from '@/api'
import { terExplanation } from '@/components'
import { formatPercent, isZero, navigate, trackPageClick } from '@/services'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon, Picture } from '@/ui'
import { CashFact } from './CashFact'
import { ExplainedFact } from './ExplainedFact'
import { yieldExplanation } from './explanations'
import { FactChip } from './FactChip'
import { FactRow } from './FactRow'
import { FactText } from './FactText'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    picture: { width: 16, height: 16 },
    toggle: { color: colors.contentOnBackgroundPrimary },
  })

/**
 * Both percentages go through here so that they are written with the same number of decimals.
 */
const format = (percent: Decimal) => formatPercent(percent, { fullFractionalLength: true })

/** What to know about a self-managed portfolio: its cash and, on demand, what it costs, yields and holds. */
export const DIYCards = ({ portfolio }: { portfolio: Portfolio }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { secondary } = useTheme().theme.colors
  // Starts collapsed and lives in this component, so a new mount shows the short row again.
  const [isExpanded, setExpanded] = useState(false)
  const { ter, estimated_yield } = portfolio
  // A ratio or yield of zero gets no chip, even when expanded. With both at zero the open row
  // holds cash, Analytics and "Less".
  const hasTER = !isZero(ter)
  const hasYield = !isZero(estimated_yield)
  const openAnalytics = () => {
    trackPageClick(portfolio, 'Analytics')
    navigate('Entities', 'PortfolioAnalyticsScreen', { portfolioId: portfolio.id })
  }
  // The order of the children is the order of the chips. The toggle comes last, so it follows the
  // chips that it reveals, and its label names what the next press does.
  return (
    <FactRow>
      <CashFact portfolio={portfolio} />
      {isExpanded && hasTER && (
        <ExplainedFact
          heading="Portfolio Total Expense Ratio"
          picture="components.securityLabels.ter"
          explanation={terExplanation}
          onOpen={() => trackPageClick(portfolio, 'TER')}
        >
          <FactText figure={format(ter)} label="Portfolio TER" />
        </ExplainedFact>
      )}
      {isExpanded && hasYield && (
        <ExplainedFact
          heading="Yield"
          picture="components.securityLabels.dist"
          explanation={yieldExplanation}
          onOpen={() => trackPageClick(portfolio, 'Yield')}
        >
          <Picture source="components.securityLabels.dist" style={styles.picture} />
          <FactText figure={format(estimated_yield)} label="Yield" />
        </ExplainedFact>
      )}
      {isExpanded && (
        <FactChip onPress={openAnalytics}>
          <Icon size={16} source="pieChart" tintColor={secondary} />
          <Typography size={14} lineHeight="small">
            Analytics
          </Typography>
        </FactChip>
      )}
      <FactChip isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)}>
        <Typography size={14} lineHeight="small" style={styles.toggle}>
          {isExpanded ? 'Less' : 'More'}
        </Typography>
      </FactChip>
    </FactRow>
  )
}

/*
 * Draws the balance, then a headline with weight, target and value for each asset class in the
 * order of `assetClasses`. Whatever the caller passes as children goes into the section of the
 * 'STOCK' class, which lets a tab put its own list between the equities and the classes after
 * them.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import { formatMoney } from '@/services'
import { getAnalysedBalance, getPortfolioAnalytics } from '@/store'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { SectionHeadline } from '../holding/SectionHeadline'
import type { AnalyticsTab } from './AnalyticsTab'
import { getBalanceCaption } from './AnalyticsTab'
import { assetClasses } from './assetClasses'

/**
 * `isFetching` is not needed here: the tabs place this inside `TabPlaceholder`, which deals with
 * loading.
 */
type ClassHeadlinesProps = Omit<AnalyticsTab, 'isFetching'> & {
  /** Stands under "Equities". */
  children?: ReactNode
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    section: { gap: Metrics.grid * 3 },
    caption: { color: colors.contentOnBackgroundMinor },
  })

/** The balance, and each asset class's part of it. */
export const ClassHeadlines = ({ portfolioId, showTarget, children }: ClassHeadlinesProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const balance = useAppSelector((state) => getAnalysedBalance(state, portfolioId))
  // `equity_types` may be absent, and so may a single class in it. The optional chains then pass
  // undefined, and the class keeps its headline instead of dropping out.
  const { equity_types } = useAppSelector((state) => getPortfolioAnalytics(state, portfolioId))
  // A fragment and not a View, so that the balance and the sections become direct children of the
  // column in `TabPlaceholder` and are spaced by its gap.
  return (
    <>
      <View accessible>
        <Typography size={14} align="center" style={styles.caption}>
          {getBalanceCaption(showTarget)}
        </Typography>
        <Typography size={24} weight="semibold" lineHeight="small" align="center">
          {formatMoney(balance, { isFloat: true, requiredPence: true })}
        </Typography>
      </View>
      {assetClasses.map(({ type, name }) => (
        <View key={type} style={styles.section}>
          <SectionHeadline
            title={name}
            actual={equity_types?.[type]?.actual_weight}
            target={equity_types?.[type]?.target_weight ?? undefined}
            amount={equity_types?.[type]?.value}
            showTarget={showTarget}
          />
          {type === 'STOCK' && children}
        </View>
      ))}
    </>
  )
}

/*
 * Lays out the page for cash that is not invested: notifications, total, savings plan, breakdown,
 * actions and a notice about interest. Every block reads from the same portfolio or its id, and
 * the page keeps no state of its own. The buttons come from useCashPortfolio, which settles what
 * can be pressed before CashActions draws them.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { AnimatedBalance, NotificationPanelList } from '@/components'
import { CashActions, CashBreakdown, getHeldCashFigures } from '@/sheets'
import type { Theme } from '@/theme'
import { Typography, useStyleSheet } from '@/theme'
import { PortfolioPage } from '../PortfolioPage'
import { SavingsPlanBanner } from '../savingsPlan/SavingsPlanBanner'
import { SavingsPlanCard } from '../savingsPlan/SavingsPlanCard'
import { NoInterestNotice } from './NoInterestNotice'
import { useCashPortfolio } from './useCashPortfolio'

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({ caption: { color: colors.contentOnBackgroundMinor } })

/** The page of an account's uninvested cash, block by block. */
export const CashPortfolioContent = ({ portfolio }: { portfolio: Portfolio }) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The button for adding cash comes apart from the rows because CashActions takes the two as
  // separate props.
  const { addCash, rows } = useCashPortfolio(portfolio)
  return (
    <PortfolioPage portfolio={portfolio}>
      <NotificationPanelList scope="PORTFOLIO" portfolioId={portfolio.id} />
      <View>
        <Typography size={14} style={styles.caption}>
          Total
        </Typography>
        <AnimatedBalance balance={portfolio.total_cash} />
      </View>
      <SavingsPlanCard portfolioId={portfolio.id} />
      <SavingsPlanBanner portfolioId={portfolio.id} />
      <CashBreakdown figures={getHeldCashFigures(portfolio)} />
      <CashActions portfolio={portfolio} addCash={addCash} rows={rows} />
      <NoInterestNotice />
    </PortfolioPage>
  )
}

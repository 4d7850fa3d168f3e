/*
 * Lists the sheet's destinations in up to three sections: a new portfolio, the client's other DIY
 * portfolios, and those that hold the ETF already. Both lists come from the store, so a card moves
 * between sections when the holdings change. The cards get the same `destination`, so while one
 * choice runs the pressable ones are busy together. The holders are shown for information and
 * can't be pressed.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppSelector } from '@/hooks'
import { getDIYPortfolios, getPortfoliosBySecurity, getSortedPortfolioList } from '@/store'
import { Metrics, Typography, useTheme } from '@/theme'
import { CreatePortfolioCard } from './CreatePortfolioCard'
import { PortfolioCard } from './PortfolioCard'
import type { Destination } from './useChoice'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ list: { padding: margin, gap: grid * 6 }, section: { gap: grid * 3 } })

const Section = ({ caption, children }: { caption: string; children: ReactNode }) => {
  const { contentOnBackgroundMinor: color } = useTheme().theme.colors
  return (
    <View style={styles.section}>
      <Typography accessibilityRole="header" size={14} style={{ color }}>
        {caption}
      </Typography>
      {children}
    </View>
  )
}

/** Where the ETF can go, and where it is already. */
export const PortfolioList = (destination: Destination) => {
  const { securityId } = destination.choice
  // Added below the list so that the last card can be scrolled clear of the system's bottom bar.
  const { bottom } = useSafeAreaInsets()
  const holders = useAppSelector((state) => getPortfoliosBySecurity(state, securityId))
  const portfolios = useAppSelector(getDIYPortfolios)
  // `includes` compares references, so this works as long as both selectors give the same
  // portfolio objects. A copy would put one portfolio in both sections.
  const others = getSortedPortfolioList(portfolios.filter((portfolio) => !holders.includes(portfolio)))
  return (
    <BottomSheetScrollView>
      <View style={[styles.list, { marginBottom: bottom }]}>
        <Section caption="Add this ETF to new portfolio">
          <CreatePortfolioCard {...destination} />
        </Section>
        {others.length > 0 && (
          <Section caption="Add this ETF to existing portfolio">
            {others.map((portfolio) => (
              <PortfolioCard key={portfolio.id} portfolio={portfolio} {...destination} />
            ))}
          </Section>
        )}
        {holders.length > 0 && (
          <Section caption="Portfolios that already hold this ETF">
            {holders.map((portfolio) => (
              <PortfolioCard key={portfolio.id} portfolio={portfolio} disabled {...destination} />
            ))}
          </Section>
        )}
      </View>
    </BottomSheetScrollView>
  )
}

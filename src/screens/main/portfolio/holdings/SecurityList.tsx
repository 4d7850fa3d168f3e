/*
 * Draws a card for adding securities, then one card for each ETF, then a button for the rest of
 * them. What to show and how much of it is decided in `useSecurityList`; this component only lays
 * it out. Pressing the button calls `showAll`, which raises the limit and so removes the button.
 */
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { AddSecuritiesCard } from '@/components'
import type { PeriodType } from '@/store'
import { Metrics } from '@/theme'
import { Button } from '@/ui'
import { PortfolioSecurityCard } from '../cards/PortfolioSecurityCard'
import { useSecurityList } from './useSecurityList'

const styles = StyleSheet.create({ list: { gap: Metrics.grid * 3 } })

export const SecurityList = ({ portfolio, period }: { portfolio: Portfolio; period: PeriodType }) => {
  const { cards, count, hasMore, showAll, handleAddSecurity } = useSecurityList(portfolio, period)
  return (
    <View style={styles.list}>
      <AddSecuritiesCard onPress={handleAddSecurity} />
      {cards.map((card) => (
        <PortfolioSecurityCard key={card.security.security_id} {...card} portfolio={portfolio} showTarget />
      ))}
      {hasMore && <Button title={`Show all ${count} ETFs`} type="outline" block onPress={showAll} />}
    </View>
  )
}

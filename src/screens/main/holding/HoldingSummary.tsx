/*
 * Shows one holding from its description down to the ETFs behind it, or a placeholder until the
 * store has it. useHolding supplies the figures and the sorted portfolios, which feed both the
 * chart and the rows. Without a portfolio in the route, the rows are grouped under a title for
 * each portfolio.
 */
import { StyleSheet, View } from 'react-native'
import { HoldingDescription, PortfolioTitle } from '@/components'
import type { EntitiesRoutes } from '@/services'
import { toNumber } from '@/services'
import { Metrics } from '@/theme'
import { Heading, Placeholder } from '@/ui'
import { DistributionChart } from './DistributionChart'
import { HoldingPlaceholder } from './HoldingPlaceholder'
import { SecurityItem } from './SecurityItem'
import { useHolding } from './useHolding'

type HoldingSummaryProps = EntitiesRoutes['HoldingScreen'] & {
  /**
   * Gets the portfolio that the pressed row stands under, since the route's own `portfolioId` may
   * be undefined.
   */
  onSecurityPress: (securityId: number, portfolioId: number) => void
}

const styles = StyleSheet.create({ summary: { gap: Metrics.grid * 6 } })

export const HoldingSummary = ({ type, holdingId, portfolioId, onSecurityPress }: HoldingSummaryProps) => {
  const { holding, holdingPortfolios } = useHolding({ type, holdingId, portfolioId })
  // Compared with undefined and not tested for truth, so that an id of 0 would still count as one
  // portfolio.
  const isOnePortfolio = portfolioId !== undefined
  // With a `portfolioId` of 7 only the entry with id 7 stays; without one the whole list stays, in
  // the order given by useHolding.
  const listed = holdingPortfolios.filter(({ id }) => !isOnePortfolio || id === portfolioId)
  // An ETF found under two portfolios gives two chart entries, because the lists are joined and
  // not merged.
  const values = holdingPortfolios
    .flatMap(({ securities }) => securities)
    .map(({ title, color, actual_weight }) => ({ name: title, color, value: toNumber(actual_weight) }))
  return (
    <Placeholder
      fetching={!holding}
      fetchingContent={() => (
        <HoldingPlaceholder isCompany={type === 'HOLDING'} isOnePortfolio={isOnePortfolio} />
      )}
    >
      {holding && (
        <View style={styles.summary}>
          <HoldingDescription holding={holding} logoSize={36} />
          <Heading size={18}>
            {`Weightings of ${type.toLowerCase()} in ${isOnePortfolio ? 'this portfolio' : 'all portfolios'}`}
          </Heading>
          {isOnePortfolio && <PortfolioTitle portfolioId={portfolioId} />}
          <DistributionChart
            name={holding.name}
            actual={holding.actual_weight}
            target={holding.target_weight}
            totalAmount={holding.total_value}
            values={values}
            isOnePortfolio={isOnePortfolio}
          />
          {listed.map(({ id, securities }) => (
            <View key={id}>
              {!isOnePortfolio && <PortfolioTitle portfolioId={id} />}
              {securities.map((security) => (
                <SecurityItem
                  key={security.id}
                  security={security}
                  totalAmount={holding.total_value}
                  onPress={() => onSecurityPress(security.id, id)}
                />
              ))}
            </View>
          ))}
        </View>
      )}
    </Placeholder>
  )
}

import { StyleSheet, View } from 'react-native'
import type { HoldingKind } from '@/api'
import { HoldingDescription, HoldingSecurityCard, PortfolioTitle } from '@/components'
import { toFinite } from '@/services'
import { Metrics } from '@/theme'
import { Heading } from '@/ui'
import { DistributionChart } from './DistributionChart'
import { useDraftHolding } from './useDraftHolding'

interface DraftHoldingSummaryProps {
  type: HoldingKind
  holdingId: number
  portfolioId: number
}

const { grid } = Metrics

const styles = StyleSheet.create({ summary: { gap: grid * 6 }, cards: { gap: grid * 2 } })

export const DraftHoldingSummary = ({ type, holdingId, portfolioId }: DraftHoldingSummaryProps) => {
  const { holding, distributionValues } = useDraftHolding({ holdingId, type })
  if (!holding) return null
  return (
    <View style={styles.summary}>
      <HoldingDescription holding={holding} logoSize={48} />
      <Heading size={18}>{`Weightings of ${type.toLowerCase()} in this portfolio`}</Heading>
      <PortfolioTitle portfolioId={portfolioId} />
      <DistributionChart
        name={holding.name}
        currentTarget={holding.current_target_weight}
        target={holding.target_weight}
        values={distributionValues}
      />
      <View style={styles.cards}>
        {holding.securities.map(({ id, title, color, current_target_weight, target_weight }) => (
          <HoldingSecurityCard
            key={id}
            title={title}
            color={color}
            actual={toFinite(current_target_weight)}
            target={toFinite(target_weight)}
            review
          />
        ))}
      </View>
    </View>
  )
}

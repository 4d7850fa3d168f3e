/*
 * Draws one set of slices twice, as a chart and as pressable cards, for both regions and sectors.
 * The caller's `type` goes along with a pressed slice's id, so that the sheet knows which kind the
 * id belongs to.
 */
import { StyleSheet, View } from 'react-native'
import type { Slice } from '@/api'
import { CompositionChart, HoldingCard } from '@/components'
import { toFinite, toNumber } from '@/services'
import { Metrics } from '@/theme'
import { EmptyPortfolio } from './EmptyPortfolio'
import { ReviewLabels } from './ReviewLabels'
import type { ReviewTab } from './ReviewTab'

type ReviewedSlicesProps = ReviewTab<Slice> & { title: string; type: 'REGION' | 'SECTOR' }

const { grid } = Metrics

const styles = StyleSheet.create({ list: { gap: grid * 3 }, chart: { marginBottom: grid * 3 } })

/** The regions or the sectors: as a ring, and one by one. */
export const ReviewedSlices = ({
  title,
  type,
  items = [],
  portfolioId,
  isNewPortfolio,
  handleOpenDraftHolding,
}: ReviewedSlicesProps) => {
  // Absent items have become an empty list by now, so no answer and an empty answer look the same
  // here.
  if (items.length === 0) return <EmptyPortfolio />
  // The chart shows the new weights only; the current ones appear just on the cards, and not for a
  // new portfolio.
  const shares = items.map(({ name, color, target_weight }) => ({
    name,
    color,
    value: toNumber(target_weight),
  }))
  return (
    <View style={styles.list}>
      <View style={styles.chart}>
        <CompositionChart title={title} items={shares} />
      </View>
      <ReviewLabels isNewPortfolio={isNewPortfolio} />
      {items.map(({ id, name, color, current_target_weight, target_weight }) => (
        <HoldingCard
          key={id}
          name={name}
          color={color}
          actual={isNewPortfolio ? undefined : toFinite(current_target_weight)}
          target={toFinite(target_weight)}
          review
          onPress={() => handleOpenDraftHolding({ holdingId: id, type, portfolioId })}
        />
      ))}
    </View>
  )
}

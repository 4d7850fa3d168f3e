/*
 * Draws the regions or the sectors of a portfolio as a chart, and again as a card for each slice
 * under the equities headline. Both tabs are one component with a fixed `type`, which picks the
 * chart's title and the store selector. The type also goes out with the slice's id when a card is
 * pressed, so the receiver knows which kind of id it has.
 */
import { useAppSelector } from '@/hooks'
import { percentOf, toFinite, toNumber } from '@/services'
import { getPortfolioAnalytics, getPortfolioRegionsAnalytics, getPortfolioSectorsAnalytics } from '@/store'
import { CompositionChart } from '../compositionChart/CompositionChart'
import { HoldingCard } from '../holding/HoldingCard'
import { WeightLabels } from '../holding/WeightLabels'
import type { PressableTab } from './AnalyticsTab'
import { ClassHeadlines } from './ClassHeadlines'
import { TabPlaceholder } from './TabPlaceholder'

/**
 * `SlicesProps` takes its `type` from these keys, and the pressed card passes the key to
 * `onHoldingPress`, so a new key must also be one that `HoldingPress` accepts.
 */
const kinds = {
  REGION: { title: 'Regions', getSlices: getPortfolioRegionsAnalytics },
  SECTOR: { title: 'Sectors', getSlices: getPortfolioSectorsAnalytics },
}

const shapes = ['balance', 'headline', 'labels', 'rows', 'headline', 'headline', 'headline'] as const

type SlicesProps = PressableTab & { type: keyof typeof kinds }

const Slices = ({ type, portfolioId, isFetching, showTarget, onHoldingPress }: SlicesProps) => {
  const { title, getSlices } = kinds[type]
  const slices = useAppSelector((state) => getSlices(state, portfolioId))
  // Weights are percentages, and the cards also show an amount, worked out from this total: a
  // weight of 15 in a total of 2000 gives 300.
  const total = useAppSelector((state) => getPortfolioAnalytics(state, portfolioId).total_value)
  const shares = slices.map(({ name, color, actual_weight }) => ({
    name,
    color,
    value: toNumber(actual_weight),
  }))
  return (
    <TabPlaceholder isFetching={isFetching} shapes={shapes}>
      <CompositionChart title={title} items={shares} />
      <ClassHeadlines portfolioId={portfolioId} showTarget={showTarget}>
        {slices.length > 0 && <WeightLabels showTarget={showTarget} />}
        {slices.map(({ id, name, color, actual_weight, target_weight }) => (
          <HoldingCard
            key={id}
            name={name}
            color={color}
            amount={percentOf(actual_weight, total)}
            actual={toFinite(actual_weight)}
            target={toFinite(target_weight)}
            onPress={() => onHoldingPress(id, type)}
          />
        ))}
      </ClassHeadlines>
    </TabPlaceholder>
  )
}

/**
 * `type` stands before the spread, but `PressableTab` has no field of that name to replace it.
 */
export const Regions = (props: PressableTab) => <Slices type="REGION" {...props} />

export const Sectors = (props: PressableTab) => <Slices type="SECTOR" {...props} />

import { StyleSheet, View } from 'react-native'
import type { Decimal } from '@/api'
import type { HoldingFilterValues, HoldingSubject } from '@/hooks'
import { useHoldingFiltration } from '@/hooks'
import { formatMoney, pluralize } from '@/services'
import { Metrics, Typography } from '@/theme'
import { HoldingSearch } from '../holding/HoldingSearch'
import { NoHoldings } from '../holding/NoHoldings'
import { FirstRows } from './FirstRows'
import { HoldingTargetCard } from './TargetCards'

type TopHoldingsProps = HoldingSubject & {
  /** What all the companies are worth, in pounds, where the client holds them. */
  totalValue?: Decimal | null
  /** Called with the current search, with which the whole list begins. */
  onShowAll: (filterValues: HoldingFilterValues) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ pane: { gap: grid * 3 }, search: { marginHorizontal: -margin } })

/** The first companies of a ready-made portfolio that fit the search. It stands in a padded page. */
export const TopHoldings = ({ totalValue, onShowAll, ...subject }: TopHoldingsProps) => {
  const filtration = useHoldingFiltration(subject)
  const { hasHoldings, foundHoldings, filterValues, isSearchEnabled, isFilterEnabled } = filtration
  if (!hasHoldings) return null
  const total = totalValue && !isSearchEnabled && !isFilterEnabled ? ` (${formatMoney(totalValue)})` : ''
  return (
    <View style={styles.pane}>
      <HoldingSearch filtration={filtration} style={styles.search} />
      {foundHoldings.length === 0 ? (
        <NoHoldings />
      ) : (
        <Typography size={14} align="right">
          {`${pluralize(foundHoldings.length, 'holding')}${total}`}
        </Typography>
      )}
      <FirstRows
        rows={foundHoldings}
        renderRow={(holding) => <HoldingTargetCard holding={holding} />}
        onShowAll={() => onShowAll(filterValues)}
      />
    </View>
  )
}

/*
 * Lists the companies held through the ETFs, narrowed by a search and filters that live in
 * `useHoldingFiltration`. The object from that hook supplies the found rows and is also given to
 * the search field, so a change there comes back as new rows here. The list is passed to
 * `ClassHeadlines` as children and so stands under the equities. The sheet with the full list is
 * opened through its ref and receives the current filter values.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector, useHoldingFiltration } from '@/hooks'
import { formatMoney, pluralize } from '@/services'
import { getPortfolioAnalytics } from '@/store'
import { Metrics, Typography } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { HoldingListSheet } from '../../sheets/portfolio/HoldingListSheet'
import { FirstRows } from '../breakdown/FirstRows'
import { EquityCard } from '../holding/EquityCard'
import { HoldingSearch } from '../holding/HoldingSearch'
import { HoldingsChart } from '../holding/HoldingsChart'
import { NoHoldings } from '../holding/NoHoldings'
import { WeightLabels } from '../holding/WeightLabels'
import type { PressableTab } from './AnalyticsTab'
import { ClassHeadlines } from './ClassHeadlines'
import { TabPlaceholder } from './TabPlaceholder'

/**
 * Follows the loaded tab from the top: balance, equities headline, search, chips, labels and rows,
 * then the headlines of the three other classes.
 */
const shapes = [
  'balance',
  'headline',
  'search',
  'chips',
  'labels',
  'rows',
  'headline',
  'headline',
  'headline',
] as const

/**
 * The negative margin lets the search reach past the sides of the tab by one `margin` each.
 */
const styles = StyleSheet.create({
  search: { marginHorizontal: -Metrics.margin },
  summary: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
})

/** The companies behind the ETFs: the first that fit the search, and a sheet with all of them. */
export const Holdings = ({ portfolioId, isFetching, showTarget, onHoldingPress }: PressableTab) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const { total_value, equity_types } = useAppSelector((state) => getPortfolioAnalytics(state, portfolioId))
  const filtration = useHoldingFiltration({ type: 'portfolio', analyticSubjectId: portfolioId })
  // `hasHoldings` and an empty `foundHoldings` are different cases. With no holdings at all,
  // neither the search nor `NoHoldings` is drawn; with holdings but no match, both are, so the
  // client can still change the search.
  const { hasHoldings, holdingsCount, foundHoldings, isSearchEnabled, isFilterEnabled } = filtration
  const stocks = equity_types?.STOCK
  // The value is that of all equities, so it is added only while no search or filter is on. Beside
  // three found holdings it would pass for the worth of those three.
  const worth = stocks && !isSearchEnabled && !isFilterEnabled ? ` (${formatMoney(stocks.value)})` : ''
  // The sheet stands outside `TabPlaceholder`, so the change to grey shapes during a fetch does
  // not take it away.
  return (
    <>
      <TabPlaceholder isFetching={isFetching} shapes={shapes}>
        <HoldingsChart count={holdingsCount} equities={stocks?.actual_weight} />
        <ClassHeadlines portfolioId={portfolioId} showTarget={showTarget}>
          {hasHoldings && <HoldingSearch filtration={filtration} style={styles.search} />}
          {hasHoldings && foundHoldings.length === 0 && <NoHoldings />}
          {foundHoldings.length > 0 && (
            <>
              <View style={styles.summary}>
                <Typography size={14} lineHeight="small">
                  {pluralize(foundHoldings.length, 'holding') + worth}
                </Typography>
                <WeightLabels showTarget={showTarget} />
              </View>
              <FirstRows
                rows={foundHoldings}
                limit={50}
                renderRow={(equity) => (
                  <EquityCard equity={equity} total={total_value} onPress={onHoldingPress} />
                )}
                onShowAll={() => sheetRef.current?.present()}
              />
            </>
          )}
        </ClassHeadlines>
      </TabPlaceholder>
      <HoldingListSheet
        ref={sheetRef}
        isSearchMode
        showAmount
        type="portfolio"
        analyticSubjectId={portfolioId}
        filterValues={filtration.filterValues}
        onHoldingPress={onHoldingPress}
      />
    </>
  )
}

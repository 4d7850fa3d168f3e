/*
 * Shows the holdings of an ETF that pass the search and filters, the first of them on the page and
 * the full list in a bottom sheet. One `useHoldingFiltration` object feeds the search box, the
 * rows and the filter values of the sheet, so they share the same state.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useHoldingFiltration } from '@/hooks'
import { Metrics } from '@/theme'
import type { BottomSheetHandle } from '../../../sheets/bottomSheet/createSheetControl'
import { HoldingListSheet } from '../../../sheets/portfolio/HoldingListSheet'
import { FirstRows } from '../../breakdown/FirstRows'
import { EquityCard } from '../../holding/EquityCard'
import { HoldingSearch } from '../../holding/HoldingSearch'
import { NoHoldings } from '../../holding/NoHoldings'
import type { Pane } from './Pane'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ pane: { gap: grid * 3 }, search: { marginHorizontal: -margin } })

/** The first companies of an ETF that fit the search; a sheet lists them all. */
export const Holdings = ({ securityId, review, onHoldingPress }: Pane & { review?: boolean }) => {
  // The sheet is rendered even when there are no rows, and `present()` opens it through this ref.
  const sheetRef = useRef<BottomSheetHandle>(null)
  const filtration = useHoldingFiltration({ type: 'security', analyticSubjectId: securityId })
  // `NoHoldings` needs an active search or filter as well as an empty result. With neither, an
  // empty list shows no message and no rows.
  const { foundHoldings, isSearchEnabled, isFilterEnabled } = filtration
  return (
    <View style={styles.pane}>
      <HoldingSearch filtration={filtration} style={styles.search} />
      {(isSearchEnabled || isFilterEnabled) && foundHoldings.length === 0 && <NoHoldings />}
      {foundHoldings.length > 0 && (
        <FirstRows
          rows={foundHoldings}
          renderRow={(equity) => <EquityCard equity={equity} onPress={onHoldingPress} />}
          onShowAll={() => sheetRef.current?.present()}
        />
      )}
      <HoldingListSheet
        ref={sheetRef}
        isSearchMode
        type="security"
        analyticSubjectId={securityId}
        filterValues={filtration.filterValues}
        review={review}
        onHoldingPress={onHoldingPress}
      />
    </View>
  )
}

/*
 * Draws a row of filter chips and the sheets behind them. The state comes from the parent as
 * `filtration`, so the chips and the transactions below work from the same filters; only the refs
 * to the sheets and the row are kept here. A press on a chip opens its sheet, the sheet reports
 * the choice to `handleFilterSelect`, and the changed state returns through the props.
 */
import { useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { StyleSheet } from 'react-native'
import { Filter, FilterRow } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { DateRangeSheet, FilterSheet } from '@/sheets'
import { Logo, Ticker } from '@/ui'
import { periodOptions, transactionTypeOptions } from './filterOptions'
import type { FilterKey } from './filtersState'
import type { useFilters } from './useFilters'

const styles = StyleSheet.create({ row: { marginBottom: 0 }, logo: { borderRadius: 3 } })

/** The chips above the transactions, and the sheets that they open. */
export const FilterBar = ({ filtration }: { filtration: ReturnType<typeof useFilters> }) => {
  const { filtersState, filters, portfolioOptions, securities, security } = filtration
  const { handleFilterSelect, handleFilterReset } = filtration
  const rowRef = useRef<ScrollView>(null)
  const typeRef = useRef<BottomSheetHandle>(null)
  const periodRef = useRef<BottomSheetHandle>(null)
  const rangeRef = useRef<BottomSheetHandle>(null)
  const portfolioRef = useRef<BottomSheetHandle>(null)
  const securityRef = useRef<BottomSheetHandle>(null)

  // A chip that has just been chosen moves to the start of the row.
  const chosen = JSON.stringify(filtersState)
  // Compares the filters by their text, so the row scrolls back when a choice changes and not
  // whenever a render brings a new object with the same content. It also runs once after the first
  // render, when the row is at its start anyway.
  useEffect(() => {
    rowRef.current?.scrollTo({ x: 0 })
  }, [chosen])

  // Called by the last option of the period sheet, which leads on to the date range sheet instead
  // of naming a period itself.
  const openRange = () => rangeRef.current?.present()
  // The `date` chip has two sheets. With a range chosen, it opens the range sheet directly, so the
  // dates can be adjusted; without one, it opens the named periods. The other keys have one sheet
  // each, and a new `FilterKey` needs an entry in `sheets`.
  const open = (key: FilterKey) => {
    const date = filtersState.date_range ? rangeRef : periodRef
    const sheets = { transaction_type: typeRef, date, portfolio: portfolioRef, security: securityRef }
    sheets[key].current?.present()
  }

  // A `selectedName` of `null` marks a chip as not chosen, and it then shows its general name. The
  // security chip gets a logo only once `security` is there, so it can be selected for a moment
  // without one. The period sheet and the range sheet write to different keys, `date` and
  // `date_range`, though they belong to the same chip.
  return (
    <>
      <FilterRow ref={rowRef} style={styles.row} testID="transaction-filters">
        {filters.map(({ key, name, selectedName }) => (
          <Filter
            key={key}
            title={selectedName ?? name}
            isSelected={selectedName !== null}
            leftPart={
              key === 'security' && security ? (
                <Logo uri={security.logo_uri} size={16} style={styles.logo} />
              ) : undefined
            }
            onSelect={() => open(key)}
            onReset={handleFilterReset(key)}
          />
        ))}
      </FilterRow>
      <FilterSheet
        ref={typeRef}
        title="Select transaction type"
        options={transactionTypeOptions}
        selectedValues={filtersState.transaction_type}
        onSelect={handleFilterSelect('transaction_type')}
      />
      <FilterSheet
        ref={periodRef}
        title="Select time period"
        options={[...periodOptions, { title: 'Select time period...', value: '', onPress: openRange }]}
        selectedValues={filtersState.date}
        onSelect={handleFilterSelect('date')}
      />
      <DateRangeSheet
        ref={rangeRef}
        values={filtersState.date_range}
        max="now"
        onSelect={handleFilterSelect('date_range')}
      />
      <FilterSheet
        ref={portfolioRef}
        title="Select portfolio"
        options={portfolioOptions.map((option) => ({ ...option, verticalAlign: 'top' }))}
        selectedValues={filtersState.portfolio}
        onSelect={handleFilterSelect('portfolio')}
      />
      <FilterSheet
        ref={securityRef}
        title="Select ETF"
        options={securities.map(({ id, title, ticker, logo_uri }) => ({
          title,
          value: id,
          subtitle: <Ticker title={ticker} />,
          leftPart: <Logo uri={logo_uri} size={36} />,
          verticalAlign: 'top',
        }))}
        selectedValues={filtersState.security}
        onSelect={handleFilterSelect('security')}
      />
    </>
  )
}

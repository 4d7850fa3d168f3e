/*
 * Shows the client's reports as a list with filter chips, captions and two filter sheets. The
 * state of the filters lives in `useFilters` and goes into `useReports`, which returns just the
 * reports that pass. A chip opens its sheet through a ref, the sheet's choice changes the state,
 * and the next render narrows the list. Pulling down and the retry of the empty list share one
 * handler.
 */
import { useRef } from 'react'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Filter, FilterRow } from '@/components'
import type { BottomSheetHandle } from '@/sheets'
import { FilterSheet } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { RefreshControl, scrollsToTop } from '@/ui'
import { ListStatus } from '../../ListStatus'
import { Report } from './Report'
import { useFilters } from './useFilters'
import { useReports } from './useReports'

/** At the usual size of letters. */
const listItemHeight = 106

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    chips: { marginBottom: 0 },
    captions: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingHorizontal: margin,
      paddingVertical: grid * 2,
      borderBottomWidth: 1,
      borderBottomColor: colors.border,
    },
    caption: { color: colors.contentOnBackgroundMinor },
    rows: { flexGrow: 1 },
  })

export const ReportListContent = () => {
  const styles = useStyleSheet(styleSheetCreator)
  // Rows grow with the user's letter size but never shrink below 106: a `fontScale` of 1.5 gives
  // 159, and 0.8 still gives 106. The same number is set as the height of each row and used in
  // `getItemLayout`, where row 3 starts at 3 × height. If the two differed, or a separator came
  // between rows, the list would compute wrong offsets.
  const height = listItemHeight * Math.max(1, useWindowDimensions().fontScale)
  // Each ref belongs to one sheet, and the chips reach them by the filter's key, `type` or `date`.
  // A new filter needs a ref and a sheet of its own.
  const typeRef = useRef<BottomSheetHandle>(null)
  const yearRef = useRef<BottomSheetHandle>(null)
  const {
    filtersState,
    isFilterEnabled,
    filters,
    typeOptions,
    dateOptions,
    handleFilterSelect,
    handleFilterReset,
  } = useFilters()
  // `hasReports` counts what is left after filtering. That is why the chips also stay while a
  // filter is on: otherwise a choice of type and year that no report meets would hide the very
  // chips that can undo it. The captions do go, as there are no rows under them.
  const { reports, hasReports, status, isRefreshing, handleRefresh } = useReports(filtersState)
  return (
    <>
      {(hasReports || isFilterEnabled) && (
        <FilterRow style={styles.chips}>
          {filters.map(({ key, name, selectedName }) => (
            <Filter
              key={key}
              title={selectedName ?? name}
              isSelected={selectedName !== null}
              onSelect={() => ({ type: typeRef, date: yearRef })[key].current?.present()}
              onReset={handleFilterReset(key)}
            />
          ))}
        </FilterRow>
      )}
      {hasReports && (
        <View style={styles.captions}>
          {['Document name', 'Created at'].map((caption) => (
            <Typography key={caption} size={12} lineHeight="small" style={styles.caption}>
              {caption}
            </Typography>
          ))}
        </View>
      )}
      <FlatList
        testID="reports"
        scrollsToTop={scrollsToTop}
        data={reports}
        renderItem={({ item }) => <Report report={item} style={{ height }} />}
        getItemLayout={(_, index) => ({ index, length: height, offset: height * index })}
        contentContainerStyle={styles.rows}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={handleRefresh} />}
        ListEmptyComponent={
          <ListStatus status={status} emptyLines={['No reports to show just yet']} onRetry={handleRefresh} />
        }
      />
      <FilterSheet
        ref={typeRef}
        title="Select report type"
        isAutoHeight
        options={typeOptions}
        selectedValues={filtersState.type}
        onSelect={handleFilterSelect('type')}
      />
      <FilterSheet
        ref={yearRef}
        title="Select year"
        isAutoHeight
        options={dateOptions}
        selectedValues={filtersState.date}
        onSelect={handleFilterSelect('date')}
      />
    </>
  )
}

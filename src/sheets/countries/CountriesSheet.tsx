/*
 * Binds the general search sheet to countries. A typed query runs through searchCountries, each
 * result is drawn as a row of text, and the picked country goes to the caller as a whole record.
 * The sheet itself keeps no state here; the caller opens and closes it through the ref.
 */
import type { Ref } from 'react'
import type { Country } from '@/api'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { SearchSheet } from '../search/SearchSheet'
import { TextRow, textRowHeight } from '../search/TextRow'
import { useCountrySearch } from './useCountrySearch'

interface CountriesSheetProps {
  ref?: Ref<BottomSheetHandle>
  /**
   * May be left out; a pick then has no effect on the caller.
   */
  onSelectCountry?: (country: Country) => void
  /** The name that is searched for at first, and whenever it changes. */
  initialCountry?: string
}

/**
 * Serves both as the list key and as the row's test id, so a change of its form also breaks
 * whatever finds rows by that id.
 */
const getKey = ({ country_id }: Country) => `country-${country_id}`

/** Picks one of the platform's countries. */
export const CountriesSheet = ({ ref, onSelectCountry, initialCountry }: CountriesSheetProps) => {
  const { searchCountries } = useCountrySearch()
  return (
    <SearchSheet<Country>
      ref={ref}
      autoReset
      placeholder="Country"
      filter={searchCountries}
      initialSearchQuery={initialCountry}
      onSelect={(country) => onSelectCountry?.(country)}
      searchResultsListProps={{
        rowHeight: textRowHeight,
        keyExtractor: getKey,
        // Rows must stay as high as textRowHeight, which the list is given as the height of each.
        renderItem: ({ item }) => <TextRow text={item.country} testID={getKey(item)} />,
      }}
    />
  )
}

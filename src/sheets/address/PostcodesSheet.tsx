/*
 * Lets the client type the beginning of a postcode and pick one of the whole postcodes found for
 * it. `SearchSheet` gets `searchPostcodes` as its filter, and the chosen string goes on to the
 * owner. A failed look-up gives an empty list, not an error.
 */
import type { Ref } from 'react'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { SearchSheet } from '../search/SearchSheet'
import { TextRow, textRowHeight } from '../search/TextRow'
import { usePostcodesSearch } from './usePostcodesSearch'

interface PostcodesSheetProps {
  ref?: Ref<BottomSheetHandle>
  onSelectPostcode?: (postcode: string) => void
  initialPostcode?: string
}

/**
 * Serves as list key and as test ID, so the postcodes of one result have to differ.
 */
const getKey = (postcode: string) => `postcode-${postcode}`

/** Picks a whole postcode by its beginning. */
export const PostcodesSheet = ({ ref, onSelectPostcode, initialPostcode }: PostcodesSheetProps) => {
  const { searchPostcodes } = usePostcodesSearch()
  return (
    <SearchSheet<string>
      ref={ref}
      autoReset
      placeholder="Postcode"
      filter={searchPostcodes}
      initialSearchQuery={initialPostcode}
      onSelect={(postcode) => onSelectPostcode?.(postcode)}
      searchResultsListProps={{
        rowHeight: textRowHeight,
        keyExtractor: getKey,
        renderItem: ({ item }) => <TextRow text={item} testID={getKey(item)} />,
      }}
    />
  )
}

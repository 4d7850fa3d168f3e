import { useState } from 'react'
import type { Security } from '@/api'
import { useFoundSecurities } from '@/hooks'
import { initialFiltersState } from '../search/useSecuritiesSearch'

interface CollectionSearch {
  collectionId: number
  /** What the page lists without a search. */
  defaultSecurities: Security[]
}

/** The search within one collection. It belongs to the page alone. */
export const useCollectionSearch = ({ collectionId, defaultSecurities }: CollectionSearch) => {
  const [searchQuery, setSearchQuery] = useState('')
  const [filtersState, setFiltersState] = useState(initialFiltersState)

  // A filter set to "Any" counts as a search: it asks the platform for the whole collection.
  const isEmptySearchQuery = !searchQuery && Object.values(filtersState).every((values) => !values?.length)
  const { securities, isAnswered } = useFoundSecurities({
    query: isEmptySearchQuery
      ? undefined
      : { search: searchQuery || undefined, ...filtersState, collection_id: collectionId },
    unsearched: defaultSecurities,
  })
  return {
    searchQuery,
    setSearchQuery,
    filtersState,
    setFiltersState,
    isEmptySearchQuery,
    searchResultSecurities: securities,
    isAnswered,
  }
}

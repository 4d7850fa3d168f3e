import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import type { SecurityFilters } from '@/api'
import { hasSelectedFilters, useAppDispatch, useAppSelector, useFoundSecurities } from '@/hooks'
import { getVisibleSecurities, NavigationActions } from '@/store'

export interface SearchState {
  searchQuery?: string
  searchFilters?: SecurityFilters
}

/** An ETF was pressed in a list that had this search. */
export interface SecurityPress {
  securityId: number
  searchState: SearchState
}

/** In the order in which they are sent. */
export const initialFiltersState: SecurityFilters = {
  ordering: undefined,
  asset_class: [],
  dividends_type: [],
  provider: [],
  hedged: [],
  esg: [],
}

export const emptySearch: SearchState = { searchQuery: '', searchFilters: initialFiltersState }

/**
 * The search of the whole range. It starts from what it is given and belongs to its list from then on: the journey's
 * parameters may hold the search of a collection by now, or none.
 */
export const useSecuritiesSearch = (initialSearchState: SearchState) => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const visibleSecurities = useAppSelector(getVisibleSecurities)
  const [searchQuery, setSearchQuery] = useState(initialSearchState.searchQuery ?? '')
  const [filtersState, setFiltersState] = useState<SecurityFilters>({
    ...initialFiltersState,
    ...initialSearchState.searchFilters,
  })

  const hasSearch = searchQuery !== '' || hasSelectedFilters(filtersState)
  const { securities, isAnswered } = useFoundSecurities({
    query: hasSearch ? { search: searchQuery, ...filtersState } : undefined,
    unsearched: visibleSecurities,
    isPaused: !isFocused,
  })

  const cancelSearch = () => {
    setSearchQuery('')
    setFiltersState(initialFiltersState)
    dispatch(NavigationActions.setFlowParameters({ parameters: { searchQuery: '', searchFilters: {} } }))
  }
  return {
    searchQuery,
    setSearchQuery,
    filtersState,
    setFiltersState,
    hasSearch,
    searchResultSecurities: securities,
    isAnswered,
    cancelSearch,
  }
}

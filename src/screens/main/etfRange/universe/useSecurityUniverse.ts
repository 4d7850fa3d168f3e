/*
 * Joins the search state, the collapsing header and the press handling into one object for the
 * range screen. The search comes first, because whether it has a query or filters decides if the
 * header starts in search mode. The hook also records a view on focus and cancels the search when
 * the store shows that the journey was cancelled.
 */
import { useAppSelector, useFeatureToggle, useOnChange, useOnFocus } from '@/hooks'
import { AnalyticService } from '@/services'
import type { RootState } from '@/store'
import { getCurrentFlow, getParameters } from '@/store'
import type { SearchState, SecurityPress } from '../search/useSecuritiesSearch'
import { useSecuritiesSearch } from '../search/useSecuritiesSearch'
import { useSecurityPress } from '../search/useSecurityPress'
import { useSearchHeader } from './useSearchHeader'

/** A cancelled ETF journey leaves empty filters behind. Those of a list always have all their keys. */
const isSearchCancelled = (state: RootState) => {
  // With no current flow, '' and {} count as cancelled; an undefined query, missing filters or
  // filters with keys, even empty ones, do not.
  const { searchQuery, searchFilters } = getParameters(state)
  if (getCurrentFlow(state) || searchQuery !== '' || !searchFilters) return false
  return Object.keys(searchFilters).length === 0
}

export const useSecurityUniverse = (
  initialSearchState: SearchState,
  onSecurityPress: (press: SecurityPress) => void,
) => {
  const isPortfolioMarketplaceEnabled = useFeatureToggle('portfolio-marketplace')
  const search = useSecuritiesSearch(initialSearchState)
  const { searchQuery, filtersState, hasSearch, cancelSearch } = search
  const { motion, searchFieldRef, searchMode, setSearchMode } = useSearchHeader({ hasSearch })
  useOnFocus(() => AnalyticService.trackEvent('etfrange_discovery_viewed'))

  const isCancelled = useAppSelector(isSearchCancelled)
  // The searchMode check leaves a list alone that has no search open.
  useOnChange(isCancelled, () => {
    if (isCancelled && searchMode) searchFieldRef.current?.cancel()
  })

  const handleSecurityPress = useSecurityPress((securityId) =>
    onSecurityPress({ securityId, searchState: { searchQuery, searchFilters: filtersState } }),
  )
  const startSearch = () => setSearchMode(true)
  // Both steps are needed: while a query or filter remains, useSearchHeader would switch the
  // search mode on again at the next render.
  const endSearch = () => {
    cancelSearch()
    setSearchMode(false)
  }
  return {
    title: isPortfolioMarketplaceEnabled ? 'Browse investments' : 'Our ETF Range',
    search,
    motion,
    searchFieldRef,
    searchMode,
    startSearch,
    endSearch,
    handleSecurityPress,
  }
}

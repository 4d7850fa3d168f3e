/*
 * Puts together the ETF range screen: the discovery page with its titles, the search results over
 * it, and the search field with its filters on top. useSecurityUniverse owns the search and the
 * motion, and this component hands them to the parts. Typing and filter changes go into the search
 * state, whose results come back to the list. Focusing the field or pressing "show all" starts the
 * search mode, and cancelling the field ends it.
 */
import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { CoverableView } from '@/components'
import { SearchField } from '@/fields'
import type { Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Layout, useBottomTabBar } from '@/ui'
import { SecurityFiltersBlock } from '../filters/SecurityFiltersBlock'
import type { SearchState, SecurityPress } from '../search/useSecuritiesSearch'
import { Discovery } from './Discovery'
import { SearchResults } from './SearchResults'
import { SecurityUniverseScreenMetrics } from './SecurityUniverseScreenMetrics'
import { UniverseTitles } from './UniverseTitles'
import { useSecurityUniverse } from './useSecurityUniverse'

interface SecurityUniverseScreenContentProps {
  /**
   * Read on the first render only, as it seeds useState; a later change of this prop has no
   * effect.
   */
  initialSearchState: SearchState
  /**
   * Receives the query and filters along with the id, so the caller knows which search the press
   * came from.
   */
  onSecurityPress: (press: SecurityPress) => void
  onCollectionPress: (collectionId: number) => void
  /** Gives the header its "Cancel". */
  onCancel?: () => void
  /**
   * Drawn below the body and not over it, so a footer takes height away from the lists.
   */
  renderFooter?: () => ReactNode
  /** ETFs are being picked for a portfolio: those of its draft are marked, and no tab bar floats over the end. */
  showDraftPortfolio?: boolean
}

const { grid, margin } = Metrics

/**
 * The body clips what slides out of it, such as the large title. The search bar has a minimum
 * height only, while the results reserve a fixed padding based on searchBarHeight: a bar that
 * grows much taller would cover their first card.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    body: { flex: 1, overflow: 'hidden' },
    search: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      minHeight: SecurityUniverseScreenMetrics.searchBarHeight,
      paddingVertical: grid * 3,
      backgroundColor: colors.background,
    },
    field: { marginHorizontal: margin },
  })

/**
 * The order here is the order of the chips.
 */
const enabledFilters = ['ordering', 'asset_class', 'provider', 'dividends_type', 'esg', 'hedged'] as const

/** The whole range: its themes and favourites, or what a search has found. */
export const SecurityUniverseScreenContent = ({
  initialSearchState,
  onSecurityPress,
  onCollectionPress,
  onCancel,
  renderFooter,
  showDraftPortfolio = false,
}: SecurityUniverseScreenContentProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const tabBar = useBottomTabBar()
  const { title, search, motion, searchFieldRef, searchMode, startSearch, endSearch, handleSecurityPress } =
    useSecurityUniverse(initialSearchState, onSecurityPress)
  const { searchQuery, setSearchQuery, filtersState, setFiltersState } = search
  // Shared by both lists, so that their last rows can scroll clear of the tab bar; without one,
  // two margins are enough.
  const paddingBottom = showDraftPortfolio ? margin * 2 : tabBar.paddingBottom
  // Sibling order decides what covers what: the results lie over the discovery and titles, the
  // search bar over them all. The discovery stays mounted during a search and so keeps its place.
  // searchKey is a string so that it compares by content: a new filter object with equal values
  // yields the same key and doesn't send the list back to its top.
  return (
    <Layout safeTop>
      <View style={styles.body}>
        <CoverableView isCovered={searchMode}>
          <Discovery
            motion={motion}
            paddingBottom={paddingBottom}
            showDraftPortfolio={showDraftPortfolio}
            onSecurityPress={handleSecurityPress}
            onCollectionPress={onCollectionPress}
            onShowAllPress={startSearch}
          />
          <UniverseTitles title={title} motion={motion} onCancel={onCancel} />
        </CoverableView>
        {searchMode && (
          <SearchResults
            securities={search.searchResultSecurities}
            isAnswered={search.isAnswered}
            searchKey={JSON.stringify([searchQuery, filtersState])}
            paddingBottom={paddingBottom}
            showDraftPortfolio={showDraftPortfolio}
            onSecurityPress={handleSecurityPress}
          />
        )}
        <Animated.View style={[styles.search, motion.searchStyle]}>
          <SearchField
            ref={searchFieldRef}
            returnKeyType="search"
            value={searchQuery}
            onChangeText={setSearchQuery}
            onFocus={startSearch}
            onCancel={endSearch}
            style={styles.field}
          />
          <SecurityFiltersBlock
            enabledFilters={enabledFilters}
            filtersState={filtersState}
            onFiltersStateChange={setFiltersState}
          />
        </Animated.View>
      </View>
      {renderFooter?.()}
    </Layout>
  )
}

/*
 * Draws the scrolling page of collections, popular ETFs, portfolios and recently viewed ETFs that
 * lies under the search. Its scroll offset feeds the shared motion object, which moves the titles
 * and the search bar and in turn shifts and hides this page when a search begins. Content comes in
 * blocks, each wrapped in Known with the data it needs. Presses go straight to the caller's
 * handlers.
 */
import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { Animated, StyleSheet, View } from 'react-native'
import { Known } from '@/components'
import { useAppSelector, useFeatureToggle } from '@/hooks'
import { getCollectionGroupsByLayout } from '@/store'
import { Metrics } from '@/theme'
import { scrollsToTop } from '@/ui'
import { CollectionGroupContainer } from '../discovery/CollectionGroupContainer'
import { ManagedPortfolioBanner } from '../discovery/ManagedPortfolioBanner'
import { PopularETFs } from '../discovery/PopularETFs'
import { RecentlyViewed } from '../discovery/RecentlyViewed'
import { SelfSelectedPortfolios } from '../discovery/SelfSelectedPortfolios'
import { SecurityUniverseScreenMetrics } from './SecurityUniverseScreenMetrics'
import type { useSearchHeader } from './useSearchHeader'

interface DiscoveryProps {
  /**
   * Must be the same object that the titles and the search bar use, or they would not follow this
   * page's scrolling.
   */
  motion: ReturnType<typeof useSearchHeader>['motion']
  /** What stays free at the end. */
  paddingBottom: number
  /**
   * Also removes the whole portfolio block, with the self-selected portfolios and the banner, from
   * the page.
   */
  showDraftPortfolio: boolean
  onSecurityPress: (securityId: number) => void
  onCollectionPress: (collectionId: number) => void
  onShowAllPress: () => void
}

const { grid, margin } = Metrics
const { searchBarTop, searchBarHeight, snapOffsets } = SecurityUniverseScreenMetrics

/**
 * The bars float over the page, so the top margin makes room for them: searchBarTop is 80 + 5
 * grid, searchBarHeight is 80 + 6 grid, and 6 grid of air bring it to 160 + 17 grid.
 */
const styles = StyleSheet.create({
  content: { marginTop: searchBarTop + searchBarHeight + grid * 6, gap: grid * 12 },
  block: { marginHorizontal: margin },
})

/** What the range shows while the client looks for nothing in particular. */
export const Discovery = ({
  motion,
  paddingBottom,
  showDraftPortfolio,
  onSecurityPress,
  onCollectionPress,
  onShowAllPress,
}: DiscoveryProps) => {
  const scrollRef = useRef<ScrollView>(null)
  useScrollToTop(scrollRef)
  // Controls the self-selected portfolios only; the banner beside them doesn't depend on it.
  const hasMarketplace = useFeatureToggle('portfolio-marketplace')
  const featuredGroupCollections = useAppSelector((state) => getCollectionGroupsByLayout(state, 'featured'))
  const blockGroupCollections = useAppSelector((state) => getCollectionGroupsByLayout(state, 'blocks'))

  // Used for the featured and the block groups alike. The slug is the React key, so it must be
  // unique within each of the two lists.
  const drawGroups = (groups: typeof blockGroupCollections) =>
    groups.map((group) => (
      <CollectionGroupContainer
        key={group.slug}
        collectionGroup={group}
        onPress={onCollectionPress}
        style={styles.block}
      />
    ))
  // handleScroll is an Animated.event that uses the native driver except on the web, so this has
  // to be the Animated scroll view. The one snap offset equals the large title's height, so the
  // page doesn't rest with the title half hidden; snapToEnd={false} leaves scrolling free beyond
  // that point.
  return (
    <Animated.ScrollView
      ref={scrollRef}
      scrollsToTop={scrollsToTop}
      onScroll={motion.handleScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      snapToOffsets={snapOffsets}
      snapToEnd={false}
      style={motion.securityListStyle}
      testID="discovery"
    >
      <View style={[styles.content, { paddingBottom }]}>
        <Known needs={['collections', 'securities']}>
          {drawGroups(featuredGroupCollections)}
          <PopularETFs
            showDraftPortfolio={showDraftPortfolio}
            onSecurityPress={onSecurityPress}
            onShowAllPress={onShowAllPress}
            style={styles.block}
          />
        </Known>
        {!showDraftPortfolio && (
          <Known needs={['features']}>
            {hasMarketplace && <SelfSelectedPortfolios style={styles.block} />}
            <ManagedPortfolioBanner style={styles.block} />
          </Known>
        )}
        <Known needs={['collections', 'securities']} isMinor>
          {drawGroups(blockGroupCollections)}
          <RecentlyViewed onPress={onSecurityPress} />
        </Known>
      </View>
    </Animated.ScrollView>
  )
}

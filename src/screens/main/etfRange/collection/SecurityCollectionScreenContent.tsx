import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Stories, useFadingHeader } from '@/components'
import { SearchField } from '@/fields'
import { useFeatureToggle } from '@/hooks'
import { Metrics } from '@/theme'
import { Button, Layout } from '@/ui'
import { PartnerTiles } from '../discovery/PartnerTiles'
import { SecurityFiltersBlock } from '../filters/SecurityFiltersBlock'
import { SecurityList } from '../search/SecurityList'
import { CollectionHeader } from './CollectionHeader'
import { CollectionTop } from './CollectionTop'
import type { CollectionScreenOptions } from './useSecurityCollectionScreen'
import { useSecurityCollectionScreen } from './useSecurityCollectionScreen'

interface SecurityCollectionScreenContentProps extends CollectionScreenOptions {
  /** Marks the ETFs of the portfolio that is being edited. */
  showDraftPortfolio?: boolean
  /** A collection that this one recommends was pressed. */
  onCollectionPress: (collectionId: number) => void
  onPressFullRange: () => void
  /** Gives the header its "Cancel". */
  onCancel?: () => void
  renderFooter?: () => ReactNode
}

const { grid, margin, headerHeight } = Metrics

const styles = StyleSheet.create({
  search: { marginVertical: margin * 2 },
  // Elsewhere the stories reach out over the page's margins, which this page doesn't have.
  stories: { marginHorizontal: 0, marginBottom: grid * 8 },
  partners: { marginHorizontal: margin, marginBottom: margin * 2 },
  field: { marginHorizontal: margin },
  showAll: { margin },
})

/** One collection: what it is about, and its ETFs under a search of their own. */
export const SecurityCollectionScreenContent = ({
  collectionId,
  showDraftPortfolio = false,
  onSecurityPress,
  onCollectionPress,
  onPressFullRange,
  onCancel,
  renderFooter,
}: SecurityCollectionScreenContentProps) => {
  const { top, bottom } = useSafeAreaInsets()
  const { handleScroll, headerContentOpacity, headerTopOpacity } = useFadingHeader()
  const page = useSecurityCollectionScreen({ collectionId, onSecurityPress })
  const { collection, partners, search } = page
  const hasStories = useFeatureToggle('featured-partners-stories-v1')

  const header = (
    <>
      {collection ? (
        <CollectionTop
          collection={collection}
          contentOpacity={headerContentOpacity}
          onPressFullRange={onPressFullRange}
        />
      ) : (
        <View style={{ height: headerHeight + top }} />
      )}
      <View style={styles.search}>
        {collection && hasStories && (
          <Stories
            scope="collection"
            query={{ group: `collection-${collection.slug}` }}
            emptyStoriesMode="hidden"
            style={styles.stories}
          />
        )}
        {partners && (
          <PartnerTiles
            title="Featured partners"
            collections={partners}
            onPress={onCollectionPress}
            style={styles.partners}
          />
        )}
        <SearchField
          returnKeyType="search"
          value={search.searchQuery}
          onChangeText={search.setSearchQuery}
          style={styles.field}
        />
        <SecurityFiltersBlock
          enabledFilters={collection?.filters ?? []}
          filtersState={search.filtersState}
          onFiltersStateChange={search.setFiltersState}
        />
      </View>
    </>
  )
  return (
    <Layout keyboard customHeader testID="collection-page">
      <SecurityList
        securities={search.searchResultSecurities}
        isKnown={page.isKnown}
        itemCategory={collection?.slug}
        event={page.event}
        showDraftPortfolio={showDraftPortfolio}
        onSecurityPress={page.handleSecurityPress}
        ListHeaderComponent={header}
        ListFooterComponent={
          page.isShowAllButtonVisible ? (
            <View style={styles.showAll}>
              <Button
                title={`Show all ${page.count} ETFs`}
                type="outline"
                block
                onPress={page.handleShowAllButtonPress}
              />
            </View>
          ) : null
        }
        contentContainerStyle={{ paddingBottom: grid * 3 + (renderFooter ? 0 : bottom) }}
        // Android would take the search field off the screen, and its keyboard with it.
        removeClippedSubviews={false}
        onScroll={handleScroll}
      />
      <CollectionHeader
        collection={collection}
        backgroundOpacity={headerTopOpacity}
        onBack={page.handleBack}
        onCancel={onCancel}
      />
      {renderFooter?.()}
    </Layout>
  )
}

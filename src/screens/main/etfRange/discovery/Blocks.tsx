/*
 * Lays out a group's collections as rows of tiles and reports a press before handing it on. Each
 * tile's label counts the collection's ETFs through pickVisible on the store's securities, so it
 * can be lower than the length of its id list.
 */
import { StyleSheet, View } from 'react-native'
import type { Collection } from '@/api'
import { Banner } from '@/components'
import { useAppSelector } from '@/hooks'
import { AnalyticService } from '@/services'
import { getSecuritiesById } from '@/store'
import { Metrics } from '@/theme'
import { pickVisible } from '../pickVisible'
import type { GroupProps } from './Block'
import { Block } from './Block'

/**
 * The half is an empty filler beside a lone last tile, which would otherwise stretch over the
 * whole row.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Metrics.grid * 3 }, half: { flex: 1 } })

/**
 * Each even index starts a row. Five collections give 0–1, 2–3 and 4 alone, as slice stops at the
 * end of the array; a missing list gives no rows, and no row is ever empty.
 */
const toPairs = (collections: Collection[] = []) =>
  collections.flatMap((_, index) => (index % 2 === 0 ? [collections.slice(index, index + 2)] : []))

/**
 * Groups with other slugs send no event, though their press still goes through.
 */
const trackPress = (groupSlug: string, id: number) => {
  if (groupSlug === 'collections')
    AnalyticService.trackEvent('etfrange_collection_clicked', { collection_id: id })
  if (groupSlug === 'industries-and-sectors')
    AnalyticService.trackEvent('etfrange_sector_clicked', { sector_id: id })
}

/** Collections as tiles, two in a row. */
export const Blocks = ({ collectionGroup: { slug, title, collections }, onPress, style }: GroupProps) => {
  const securities = useAppSelector(getSecuritiesById)
  const handlePress = (id: number) => {
    trackPress(slug, id)
    onPress(id)
  }
  return (
    <Block title={title} style={style}>
      {toPairs(collections).map((pair) => (
        <View key={pair[0]?.id} style={styles.row}>
          {pair.map((collection) => (
            <Banner
              key={collection.id}
              title={collection.title}
              label={`${pickVisible(securities, collection.security_ids).length} ETFs`}
              icon={collection.icon}
              iconDarkTheme={collection.icon_dark_theme}
              contentStyle={collection.style}
              backgroundImage={collection.background_small}
              backgroundColor={collection.background_color}
              onPress={() => handlePress(collection.id)}
              testID={collection.slug}
            />
          ))}
          {pair.length === 1 && <View style={styles.half} />}
        </View>
      ))}
    </Block>
  )
}

/*
 * Shows the stories of a scope as a horizontal row of tiles, read from the store by `scope` and
 * `query`. Each tile also gets those two, so that it can pass them on when it opens its story.
 * While there are no stories, `emptyStoriesMode` chooses between nothing and a row of blocks.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import type { StoryFilter, StoryScope } from '@/store'
import { getStories } from '@/store'
import { Metrics } from '@/theme'
import { Placeholder } from '../../ui/placeholder/Placeholder'
import { PlaceholderBlock } from '../../ui/placeholder/PlaceholderBlock'
import { StoryAnnounce, tileSize } from './StoryAnnounce'

interface StoriesProps {
  scope: StoryScope
  query?: StoryFilter
  /** What stands there while there are no stories. */
  emptyStoriesMode: 'hidden' | 'skeleton'
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  carousel: { marginHorizontal: -margin, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: grid * 3, paddingHorizontal: margin },
  block: { width: tileSize, height: tileSize },
})

/**
 * The blocks have the size of a plain tile and share the row's style, so the row keeps its height
 * when the stories arrive.
 */
const drawBlocks = () => (
  <View style={styles.row}>
    {[1, 2, 3, 4].map((place) => (
      <PlaceholderBlock key={place} style={styles.block} />
    ))}
  </View>
)

/** A row of tiles that scrolls from edge to edge: it reaches out over the margins of its page. */
export const Stories = ({ scope, query = {}, emptyStoriesMode, style }: StoriesProps) => {
  const stories = useAppSelector((state) => getStories(state, scope, query))
  // Past this line an empty list can only mean `skeleton`, so emptiness alone serves as `fetching`
  // below.
  if (stories.length === 0 && emptyStoriesMode === 'hidden') return null
  return (
    <View style={[styles.carousel, style]}>
      <Placeholder fetching={stories.length === 0} fetchingContent={drawBlocks}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
          {stories.map((story) => (
            <StoryAnnounce key={story.id} {...{ story, scope, query }} />
          ))}
        </ScrollView>
      </Placeholder>
    </View>
  )
}

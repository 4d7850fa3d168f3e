import type { ApiResponse, Story as ContentStory } from '@/api'
import { ContentApi } from '@/api'
import { createLoader } from '../loader'
import type { StoryScope } from './slice'
import { StoryActions } from './slice'
import { prefetchStoryImages, toStory } from './stories'

interface Body {
  data?: ContentStory[]
}

const loadStories = (scope: StoryScope, call: () => Promise<ApiResponse<Body>>) =>
  createLoader(() => ({
    call,
    pick: ({ data }: Body) => data?.map(toStory),
    store: (stories) => {
      prefetchStoryImages(stories)
      return StoryActions.setStories({ stories, scope })
    },
  }))

/** The stories on the pages of ETF collections. */
export const fetchCollectionStoriesIO = loadStories('collection', () => ContentApi.fetchCollectionStories())

/** The stories on the pages of ready-made portfolios. */
export const fetchPortfolioCollectionStoriesIO = loadStories('portfolio', () =>
  ContentApi.fetchPortfolioCollectionsStories(),
)

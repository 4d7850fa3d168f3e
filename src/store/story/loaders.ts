import type { ApiResponse, Story as ContentStory } from '@/api'
import { ContentApi } from '@/api'
import { createLoader } from '../loader'
import { getStoryGroups } from './groups'
import type { Story, StoryScope } from './slice'
import { StoryActions } from './slice'
import { prefetchStoryImages, toStory } from './stories'

interface Body {
  data?: ContentStory[]
}

const toStories = ({ data }: Body) => data?.map(toStory)

const keep = (scope: StoryScope) => (stories: Story[]) => {
  prefetchStoryImages(stories)
  return StoryActions.setStories({ stories, scope })
}

const loadStories = (scope: StoryScope, call: () => Promise<ApiResponse<Body>>) =>
  createLoader(() => ({ call, pick: toStories, store: keep(scope) }))

/** The stories on the pages of ETF collections. */
export const fetchCollectionStoriesIO = loadStories('collection', () => ContentApi.fetchCollectionStories())

/** The stories on the pages of ready-made portfolios. */
export const fetchPortfolioCollectionStoriesIO = loadStories('portfolio', () =>
  ContentApi.fetchPortfolioCollectionsStories(),
)

/** Those for this client. */
export const loadDashboardStories = createLoader<Body, Story[]>((_, getState) => {
  const groups = getStoryGroups(getState())
  return {
    call: () => ContentApi.fetchUserStories(groups),
    pick: toStories,
    // The groups change as the client's data arrives, and answers come in any order.
    store: (stories) =>
      groups.join() === getStoryGroups(getState()).join() ? keep('dashboard')(stories) : [],
  }
})

import type { IOResult } from '@/api'
import { ContentApi } from '@/api'
import { session } from '@/services'
import type { Story } from '@/store'
import { prefetchStoryImages, StoryActions, toStory } from '@/store'
import { useIO } from '../io/useIO'

/** The groups that were last asked for. They change as the client's data arrives, and answers come in any order. */
let latest = ''
session.onEnd(() => {
  latest = ''
})

export const useStoryIO = () => {
  const { isIO, runIO } = useIO()

  /** The stories of any of these groups. */
  const fetchDashboardStoriesIO = async ({
    groups = [],
  }: {
    groups?: string[]
  } = {}): Promise<IOResult<Story[]>> => {
    latest = groups.join()
    const { result: stories, error } = await runIO(() => ContentApi.fetchUserStories(groups), {
      pick: (body) => body?.data?.map(toStory),
      store: (loaded) =>
        loaded && groups.join() === latest
          ? StoryActions.setStories({ stories: loaded, scope: 'dashboard' })
          : [],
    })
    if (error) return { error }
    if (!stories) return { error: { code: 'empty_response' } }
    prefetchStoryImages(stories)
    return { result: stories }
  }

  return { isIO, fetchDashboardStoriesIO, prefetchImages: prefetchStoryImages }
}

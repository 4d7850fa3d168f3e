import { createAppSelector } from '../createAppSelector'
import type { RootState } from '../types'
import type { Story, StoryScope } from './slice'

/** A story must match each field given. */
export type StoryFilter = Partial<Pick<Story, 'id' | 'text' | 'group'>>

const noStories: Story[] = []

export const getStories = createAppSelector(
  [
    ({ story }: RootState, scope: StoryScope) => story.items?.[scope] ?? noStories,
    // As text, so that a filter written anew for each drawing still finds the same list.
    (_state: RootState, _scope: StoryScope, filter?: StoryFilter) => JSON.stringify(filter ?? {}),
  ],
  (stories, filter) => {
    const fields = Object.entries(JSON.parse(filter)) as [keyof StoryFilter, unknown][]
    return stories.filter((story) => fields.every(([field, value]) => story[field] === value))
  },
)

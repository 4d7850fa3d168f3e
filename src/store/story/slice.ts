/*
 * Keeps the stories in one list for each place that shows them, in the app's own shape, which
 * toStory produces. Loaders store a list under its scope, and getStories reads it from there.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'

/** Where the stories are shown. */
export type StoryScope = 'dashboard' | 'collection' | 'portfolio'

/**
 * Fields are optional because toStory turns the service's null into undefined.
 */
export interface StoryStep {
  header?: string
  text?: string
  /** Pictures are addresses. */
  image?: string
  backgroundImage?: string
  bottomImage?: string
  actionButtonText?: string
  actionButtonUrl?: string
}

export interface Story {
  id: number
  text: string
  image?: string
  wideImage?: string
  /** Such as "collection-" and a collection's slug. */
  group: string
  steps: StoryStep[]
}

interface StoryState {
  items: Record<StoryScope, Story[]>
}

const initialState: StoryState = { items: { dashboard: [], collection: [], portfolio: [] } }

const slice = createSlice({
  name: 'story',
  initialState,
  reducers: {
    setStories: (state, { payload }: PayloadAction<{ stories: Story[]; scope: StoryScope }>) => {
      // Replaces one scope and carries the others over, so collection stories leave the
      // dashboard's alone; if items is missing, the empty lists fill in.
      state.items = { ...(state.items ?? initialState.items), [payload.scope]: payload.stories }
    },
  },
})

export const StoryActions = slice.actions
export const reducer = slice.reducer

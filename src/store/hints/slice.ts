import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'

/** Hint key, such as "dashboard" -> whether the client has seen that hint. */
type Hint = Record<string, boolean>

interface HintState {
  items: Hint
}

const initialState: HintState = { items: {} }

export const { reducer, actions: HintActions } = createSlice({
  // The state calls it `hints`.
  name: 'hint',
  initialState,
  reducers: {
    setHints: (state, { payload }: PayloadAction<{ hints: Hint }>) => {
      state.items = payload.hints
    },
    markHint: (state, { payload }: PayloadAction<{ key: string; is_viewed: boolean }>) => {
      state.items[payload.key] = payload.is_viewed
    },
  },
})

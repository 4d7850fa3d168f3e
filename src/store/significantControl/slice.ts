/*
 * Keeps one list, empty until something is stored. A new list replaces the old one whole, so an
 * item absent from the newer list is gone from the state.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { SignificantControl } from '@/api'

interface SignificantControlState {
  /** Who controls a business client: persons and entities. */
  items: SignificantControl[]
}

const initialState: SignificantControlState = { items: [] }

export const { reducer, actions: SignificantControlActions } = createSlice({
  name: 'significantControl',
  initialState,
  reducers: {
    setSignificantControls: (state, { payload }: PayloadAction<{ items: SignificantControl[] }>) => {
      state.items = payload.items
    },
  },
})

import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'

/** Names a change. For each kind and subject only one can be unsettled at a time. */
export interface ChangeName {
  /**
   * Such as "order". Notes stay on the disk when the app is updated: never rename a kind, nor change the shape of
   * what it notes.
   */
  kind: string
  /** The portfolio, where the change concerns one. */
  subject?: number
}

/** A change that has left for the platform, and of which nobody knows yet how it ended. It lies on the disk. */
export interface UnsettledChange<Asked = unknown, Before = unknown> extends ChangeName {
  asked: Asked
  before?: Before
  /** Milliseconds, by the phone's clock. */
  sentAt: number
  /** When the answer was lost; until then, when the request itself left. Missing once it has an answer. */
  lostAt?: number
  /** Tries before it that asked for something else, and may still get through. The newest first. */
  earlier?: UnsettledChange<Asked, Before>[]
}

interface UnsettledChangeState {
  items: Record<string, UnsettledChange | undefined>
}

const initialState: UnsettledChangeState = { items: {} }

export const getChangeKey = ({ kind, subject }: ChangeName) => `${kind}/${subject ?? ''}`

export const { reducer, actions: UnsettledChangeActions } = createSlice({
  name: 'unsettledChanges',
  initialState,
  reducers: {
    noteChange: (state, { payload }: PayloadAction<UnsettledChange>) => {
      state.items[getChangeKey(payload)] = payload
    },
    endChange: (state, { payload }: PayloadAction<ChangeName>) => {
      delete state.items[getChangeKey(payload)]
    },
  },
})

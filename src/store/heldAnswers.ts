import type { Reducer, UnknownAction } from '@reduxjs/toolkit'
import type { ApiResponse } from '@/api'
import type { RootState } from './types'

// The platform answers 304 when the ETag cache has the current body. That says nothing about the slice: its
// stored row may be lost or older. So each slice notes, beside its data, which answers it holds.

type Slice = keyof RootState

/** Path of the request -> ETag and query of the answer. */
interface Held {
  etags?: Record<string, string | undefined>
}

interface HeldAnswer {
  slice: Slice
  path: string
  tag?: string
}

const getTag = ({ status, headers, config }: ApiResponse<unknown>) => {
  const etag = status === 304 ? config.headers['If-None-Match'] : headers.etag
  return etag && `${etag}${config.params ? JSON.stringify(config.params) : ''}`
}

export const isHeld = (state: RootState, slice: Slice, response: ApiResponse<unknown>) => {
  const { etags }: Held = { ...state[slice] }
  const tag = getTag(response)
  return tag !== undefined && etags?.[response.config.url ?? ''] === tag
}

/** Adds to the action that stores an answer which answer it is. */
export const withAnswer = (action: UnknownAction, slice: Slice, response: ApiResponse<unknown>) => {
  const answer: HeldAnswer = { slice, path: response.config.url ?? '', tag: getTag(response) }
  return { ...action, meta: { answer } }
}

const getAnswer = (action: UnknownAction) => (action.meta as { answer?: HeldAnswer } | undefined)?.answer

/** Lets the slice note the answer in the same step that stores its data. */
export const notingAnswers =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    const next = reducer(state, action)
    const answer = getAnswer(action)
    if (!answer) return next
    const slice: Held = next[answer.slice]
    return {
      ...next,
      [answer.slice]: { ...slice, etags: { ...slice.etags, [answer.path]: answer.tag } },
    }
  }

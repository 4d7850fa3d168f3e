import type { Reducer, UnknownAction } from '@reduxjs/toolkit'
import type { ApiResponse } from '@/api'
import type { RootState } from './types'

// The platform answers 304 when the ETag cache has the current body. That says nothing about the slice: its
// stored row may be lost or older. So each slice notes, beside its data, which answers it holds.

type Slice = keyof RootState

interface Held {
  /** Path of the request -> ETag of the answer. */
  etags?: Record<string, string | undefined>
}

interface HeldAnswer {
  slice: Slice
  path: string
  etag?: string
}

/** A 304 confirms the ETag that the request named. */
const getETag = ({ status, headers, config }: ApiResponse<unknown>) =>
  status === 304 ? config.headers['If-None-Match'] : headers.etag

export const isHeld = (state: RootState, slice: Slice, response: ApiResponse<unknown>) => {
  const { etags } = state[slice] as object as Held
  const etag = getETag(response)
  return etag !== undefined && etags?.[response.config.url ?? ''] === etag
}

/** Adds to the action that stores an answer which answer it is. */
export const withAnswer = (action: UnknownAction, slice: Slice, response: ApiResponse<unknown>) => {
  const answer: HeldAnswer = { slice, path: response.config.url ?? '', etag: getETag(response) }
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
    const slice = next[answer.slice] as object as Held
    return {
      ...next,
      [answer.slice]: { ...slice, etags: { ...slice.etags, [answer.path]: answer.etag } },
    }
  }

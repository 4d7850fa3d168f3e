import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import { followsFigures } from './keys'

/** The last answer to a GET on a path, sent back as `If-None-Match` and served when the platform says 304. */
export interface NetworkCacheEntry {
  data: unknown
  etag: string
  /** The request's query, unless it is part of the path. The answer to another query replaces the entry. */
  query?: string
}

/** A set of requests that run together, such as the loads of one screen. */
export interface BatchStatus {
  loading: boolean
  refreshing: boolean
  /** When the last load ended, in ms since the epoch; absent before the first end. */
  lastFetchedAt?: number
  /** How many loads have failed since the last good one. */
  failures?: number
  /**
   * The screen has to load again, however fresh its data are. Goes when a load begins. Where only figures have changed,
   * the screen shows the old ones until then.
   */
  isOutdated?: true | 'figures'
  /** The client has pressed "Try again": the next load is for that press. */
  isAwaited?: true
}

interface NetworkState {
  /** Path of the request as its call writes it -> answer. */
  cache: Record<string, NetworkCacheEntry>
  IOBatchStatus: Record<string, BatchStatus>
  /** The first full load after the login has ended. */
  isDataLoaded: boolean
}

const initialState: NetworkState = { cache: {}, IOBatchStatus: {}, isDataLoaded: false }

const slice = createSlice({
  name: 'network',
  initialState,
  reducers: {
    setCache: (state, { payload }: PayloadAction<{ url: string; cache: NetworkCacheEntry }>) => {
      state.cache[payload.url] = payload.cache
    },
    resetCache: (state, { payload }: PayloadAction<{ url: string }>) => {
      delete state.cache[payload.url]
    },
    setIOBatchStatus: (
      state,
      {
        payload,
      }: PayloadAction<{
        key: string
        loading?: boolean
        refreshing?: boolean
        hasFailed?: boolean
      }>,
    ) => {
      const { key, loading = false, refreshing = false, hasFailed = false } = payload
      const last = state.IOBatchStatus[key]
      const isEnd = (last?.loading && !loading) || (last?.refreshing && !refreshing)
      const isOutdated = last?.isOutdated && !loading && !refreshing
      const isRunning = loading || refreshing
      const lastFetchedAt = isEnd ? Date.now() : last?.isOutdated !== true && last?.lastFetchedAt
      const failures = isRunning || hasFailed ? (last?.failures ?? 0) + Number(hasFailed) : 0
      state.IOBatchStatus[key] = {
        loading,
        refreshing,
        ...(lastFetchedAt && { lastFetchedAt }),
        ...(isOutdated && { isOutdated }),
        ...(failures > 0 && { failures }),
      }
    },
    /** Ignored for a key that has never loaded, since it will load anyway. */
    setIOBatchOutdated: (state, { payload }: PayloadAction<{ key: string; isAwaited?: true }>) => {
      const batch = state.IOBatchStatus[payload.key]
      if (!batch) return
      batch.isOutdated = true
      if (payload.isAwaited) batch.isAwaited = true
      delete batch.failures
    },
    /**
     * These portfolios have other figures than before: what is worked out from them loads again where it shows. Not
     * what is loading just now, which is as new.
     */
    setFiguresOutdated: (state, { payload }: PayloadAction<{ portfolioIds: number[] }>) => {
      for (const [key, batch] of Object.entries(state.IOBatchStatus))
        if (!batch.loading && !batch.refreshing && payload.portfolioIds.some((id) => followsFigures(key, id)))
          batch.isOutdated ??= 'figures'
    },
    /** Money has moved, or is on its way: the list of transactions lacks some, and shows the others until it has them. */
    setTransactionsOutdated: ({ IOBatchStatus: { transactions: batch } }) => {
      if (batch) batch.isOutdated ??= 'figures'
    },
    setDataLoaded: (state, { payload }: PayloadAction<boolean>) => {
      state.isDataLoaded = payload
    },
  },
})

export const NetworkActions = slice.actions
export const reducer = slice.reducer

/*
 * Holds what is known of ETFs: the universe with its providers and collections, and the records,
 * histories and returns of single ETFs by id. The reducers store what they are given without
 * deriving or checking anything, so callers must keep related parts in step. The lists are
 * replaced whole, while the records by id gather one entry at a time.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Security, SecurityHistory, SecurityTotalReturns, SentCollectionGroup } from '@/api'
import type { SecurityProvider } from './providers'

interface SecuritiesState {
  /** The ETF universe, those that aren't shown included. */
  items: Security[]
  /** Ids, the last viewed first. */
  recentlyViewed: number[]
  /** The ETFs that were opened. */
  detailedItems: Record<number, Security | undefined>
  /**
   * Derived from the items by toProviders, but stored apart: setting new items alone leaves the
   * old providers here.
   */
  providers: SecurityProvider[]
  /**
   * Kept as sent, so a group's collections or a collection's security_ids may be null;
   * getSecurityCollections leaves those out.
   */
  collections: SentCollectionGroup[]
  /**
   * Undefined for an id whose history hasn't been stored.
   */
  securityHistories: Record<number, SecurityHistory | undefined>
  securityTotalReturns: Record<number, SecurityTotalReturns | undefined>
}

const initialState: SecuritiesState = {
  items: [],
  recentlyViewed: [],
  detailedItems: {},
  providers: [],
  collections: [],
  securityHistories: {},
  securityTotalReturns: {},
}

export const { reducer, actions: SecurityActions } = createSlice({
  name: 'securities',
  initialState,
  reducers: {
    setSecurities: (state, { payload }: PayloadAction<{ securities: Security[] }>) => {
      state.items = payload.securities
    },
    setProviders: (state, { payload }: PayloadAction<{ providers: SecurityProvider[] }>) => {
      state.providers = payload.providers
    },
    setRecentlyViewed: (state, { payload }: PayloadAction<{ recentlyViewedIds: number[] }>) => {
      state.recentlyViewed = payload.recentlyViewedIds
    },
    setSecurityDetails: (state, { payload }: PayloadAction<{ detailedSecurity: Security }>) => {
      // The key is the record's own id, so opening an ETF again replaces its record and leaves the
      // others.
      state.detailedItems[payload.detailedSecurity.id] = payload.detailedSecurity
    },
    setSecurityHistory: (
      state,
      { payload }: PayloadAction<{ securityId: number; history: SecurityHistory }>,
    ) => {
      state.securityHistories[payload.securityId] = payload.history
    },
    setSecurityTotalReturn: (
      state,
      { payload }: PayloadAction<{ securityId: number; totalReturn: SecurityTotalReturns }>,
    ) => {
      state.securityTotalReturns[payload.securityId] = payload.totalReturn
    },
    setCollections: (state, { payload }: PayloadAction<{ collections: SentCollectionGroup[] }>) => {
      state.collections = payload.collections
    },
  },
})

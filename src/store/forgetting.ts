import type { Reducer } from '@reduxjs/toolkit'
import { createAction } from '@reduxjs/toolkit'
import { NetworkActions } from './network'
import type { RootState } from './types'

// Nobody checks the fields of an answer, so an odd one is stored like any other. A screen that breaks over it
// never gets as far as loading anew, also not after a restart: the answer has to go first.

type Fields = { [Slice in keyof RootState]?: (keyof RootState[Slice])[] }

/** What a page loads for itself as it opens. */
const pageAnswers: Fields = {
  analytics: ['full', 'portfolios', 'securities', 'presets', 'holdings'],
  portfolio: ['histories', 'preset_histories', 'buySellEvents', 'securityDividends'],
  projection: ['projections'],
  questionnaire: ['portfolioAnswers'],
  report: ['items', 'types'],
  securities: ['detailedItems', 'securityHistories', 'securityTotalReturns'],
  transaction: ['transactions', 'transfers'],
}

/** What the refresh of all data brings back. Never what only this phone knows: drafts, choices, open changes. */
const appAnswers: Fields = {
  bankAccount: ['items', 'isLoaded'],
  client: ['content', 'stats', 'allowances'],
  company: ['content'],
  contact: ['items'],
  dictionary: ['options', 'requisites', 'texts', 'yields', 'transferProviders'],
  features: ['items'],
  hints: ['items'],
  network: ['cache', 'IOBatchStatus', 'isDataLoaded'],
  panel: ['client', 'portfolios'],
  pendingOrders: ['items'],
  portfolio: [
    'items',
    'presets',
    'securities',
    'quickstarts',
    'onboarding',
    'transfers_from_nominees',
    'active_sipp_transfers',
  ],
  recurringPayment: ['directDebitSubscriptions', 'openBankingPayments', 'isLoaded'],
  securities: ['items', 'providers', 'collections', 'recentlyViewed'],
  story: ['items'],
}

/** After a screen has broken: every page loads again when the client comes to it. */
export const forgetPageAnswers = createAction('forgetPageAnswers')

/** After the app itself has broken: it loads as after a sign-in. */
export const forgetAllAnswers = createAction('forgetAllAnswers')

const without = (fields: Fields, state: RootState, initial: RootState) => {
  const next: Record<string, object> = { ...state }
  for (const [slice, names] of Object.entries<string[]>(fields)) {
    const emptied = Object.entries(initial[slice as keyof RootState]).filter(([name]) => names.includes(name))
    // Without its `etags` the slice takes unchanged answers again.
    next[slice] = { ...next[slice], ...Object.fromEntries(emptied), etags: undefined }
  }
  return next as unknown as RootState
}

export const forgetting =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    const isAll = forgetAllAnswers.match(action)
    if (!state || !(isAll || forgetPageAnswers.match(action))) return reducer(state, action)
    const initial = reducer(undefined, action)
    const next = without(pageAnswers, state, initial)
    if (isAll) return without(appAnswers, next, initial)
    return Object.keys(next.network.IOBatchStatus)
      .map((key) => NetworkActions.setIOBatchOutdated({ key }))
      .reduce<RootState>(reducer, next)
  }

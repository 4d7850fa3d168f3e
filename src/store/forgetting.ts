import type { Reducer } from '@reduxjs/toolkit'
import { createAction } from '@reduxjs/toolkit'
import { NetworkActions } from './network/slice'
import type { RootState } from './types'

type Fields = { [Slice in keyof RootState]?: (keyof RootState[Slice])[] }

/** What a sign-out keeps, since it belongs to the phone or is the same for every client. Everything else is deleted. */
const keptAtSignOut: Fields = {
  app: ['lastRefreshTime', 'baseURL'],
  dictionary: [
    'options',
    'requisites',
    'texts',
    'yields',
    'transferProviders',
    'bonuses',
    'sippTransfersArticles',
  ],
  features: ['items', 'localItems'],
  // The app store's prompt: the next client isn't asked again at once.
  marketing: ['lastAppReviewRequestDate'],
  securities: ['items', 'providers', 'collections'],
}

// Nobody checks the fields of an answer, so a malformed one is stored like any other. A screen that breaks over it
// never gets as far as loading again, even after a restart: the stored answer has to be deleted first.

/** What a page loads for itself as it opens. */
const pageAnswers: Fields = {
  analytics: ['full', 'portfolios', 'securities', 'presets', 'holdings'],
  portfolio: ['histories', 'preset_histories', 'buySellEvents', 'outlines', 'securityDividends'],
  projection: ['projections'],
  questionnaire: ['portfolioAnswers'],
  report: ['items', 'types'],
  securities: ['detailedItems', 'securityHistories', 'securityTotalReturns'],
  transaction: ['transactions', 'transfers'],
}

/** What the refresh of all data brings back. Never what only this phone knows: drafts, choices, unsettled changes. */
const appAnswers: Fields = {
  bankAccount: ['items', 'trueLayerAccountIds'],
  client: ['content', 'stats', 'allowances'],
  company: ['content'],
  contact: ['items'],
  dictionary: ['options', 'requisites', 'texts', 'yields', 'transferProviders'],
  features: ['items'],
  hints: ['items'],
  network: ['cache', 'IOBatchStatus', 'isDataLoaded'],
  notification: ['notifications'],
  panel: ['client', 'portfolios'],
  pendingOrders: ['items', 'listedAt'],
  portfolio: [
    'items',
    'outdated',
    'presets',
    'securities',
    'quickstarts',
    'onboarding',
    'transfers_from_nominees',
    'active_sipp_transfers',
  ],
  recurringPayment: ['directDebitSubscriptions', 'openBankingPayments'],
  securities: ['items', 'providers', 'collections', 'recentlyViewed'],
  significantControl: ['items'],
  story: ['items'],
}

/** The client leaves, and nothing of theirs stays. */
export const signOut = createAction('signOut')

/** After a screen has broken: every page loads again when the client comes to it. */
export const forgetPageAnswers = createAction('forgetPageAnswers')

/** After the app itself has broken: it loads as after a sign-in. */
export const forgetAllAnswers = createAction('forgetAllAnswers')

/** The first state, with these fields as the second has them, and whether they have loaded. */
const withFields = (state: RootState, fields: Fields, source: RootState) => {
  const next: Record<string, object> = { ...state }
  const takeOver = (slice: string, isTaken: (name: string) => boolean) => {
    const taken = Object.entries(source[slice as keyof RootState]).filter(([name]) => isTaken(name))
    next[slice] = { ...next[slice], ...Object.fromEntries(taken) }
  }
  for (const [slice, names] of Object.entries<string[]>(fields)) {
    takeOver(slice, (name) => names.includes(name))
    takeOver('loaded', (place) => names.some((name) => place === `${slice}/${name}`))
  }
  return next as unknown as RootState
}

/** Lets the root state forget what the actions above name. */
export const forgetting =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state) return reducer(state, action)
    const getInitial = () => reducer(undefined, action)
    if (signOut.match(action)) return withFields(getInitial(), keptAtSignOut, state)
    if (forgetAllAnswers.match(action))
      return withFields(withFields(state, pageAnswers, getInitial()), appAnswers, getInitial())
    if (!forgetPageAnswers.match(action)) return reducer(state, action)
    return Object.keys(state.network.IOBatchStatus)
      .map((key) => NetworkActions.setIOBatchOutdated({ key }))
      .reduce<RootState>(reducer, withFields(state, pageAnswers, getInitial()))
  }

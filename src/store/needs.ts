import { defaultErrorMessage } from '@/api'
import { NotificationService, session, watchShownScreen } from '@/services'
import { fetchAuthFactorsIO } from './auth/loaders'
import { loadBankAccounts, loadTrueLayerAccounts } from './bankAccount/loaders'
import { loadAllowances, loadClient, loadClientStats } from './client/loaders'
import { loadCompany } from './company/loaders'
import { loadContacts } from './contact/loaders'
import { fetchOptionsIO, fetchRequisitesIO, fetchTransfersProvidersIO } from './dictionary/loaders'
import { fetchFeaturesIO } from './features/loaders'
import type { Loader } from './loader'
import { loadNotifications } from './notification/loaders'
import { loadPendingOrders } from './pendingOrders/loaders'
import type { OfPortfolio } from './portfolio/loaders'
import {
  fetchPortfolioIO,
  loadActiveSIPPTransfers,
  loadPortfolioISATransfers,
  loadPortfolioSecurities,
  loadPortfolios,
  loadPresets,
  loadQuickStarts,
} from './portfolio/loaders'
import { isISA, isSIPP } from './portfolio/predicates'
import { getPortfolio } from './portfolio/selectors'
import { loadSavingsPlans } from './recurringPayment/loaders'
import { loadReportTypes } from './report/loaders'
import { fetchCollectionsIO, fetchSecuritiesIO } from './securities/loaders'
import { loadSignificantControls } from './significantControl/loaders'
import type { AppDispatch, RootState } from './types'
import { isLoaded } from './unloaded'

interface Need<Of> {
  /** What the store keeps of it; undefined, null or `unloaded` until it has come. */
  read: (state: RootState, of: Of) => unknown
  loads: (of: Of) => ReturnType<Loader<Of, unknown>>[]
  /** What to say when it can't be loaded, where the usual words would mislead. */
  getFailureText?: (state: RootState, of: Of) => string | undefined
}

const need = (read: (state: RootState) => unknown, ...loaders: Loader<void, unknown>[]): Need<unknown> => ({
  read,
  loads: () => loaders.map((loader) => loader.join()),
})

const ofPortfolio = (
  read: (state: RootState, portfolioId: number) => unknown,
  loader: Loader<OfPortfolio, unknown>,
): Need<OfPortfolio> => ({
  read: (state, { portfolioId }) => read(state, portfolioId),
  loads: ({ portfolioId }) => [loader.join({ portfolioId })],
})

/** The allowances, or "none" for a portfolio whose payments count towards no allowance. */
const getPaymentAllowance = (state: RootState, { portfolioId }: OfPortfolio) => {
  const portfolio = getPortfolio(state, portfolioId)
  return isISA(portfolio) || isSIPP(portfolio) ? state.client.allowances : 'none'
}

/** Whatever a screen, a sheet, a journey or a press can need to know: where the store keeps it, and who loads it. */
const needs = {
  /** Which features are switched on. */
  features: need(({ features }) => features.items, fetchFeaturesIO),
  client: need(({ client }) => client.content.id, loadClient),
  clientStats: need(({ client }) => client.stats, loadClientStats),
  allowances: need(({ client }) => client.allowances, loadAllowances),
  /** The allowance that payments into a portfolio use up, where there is one. */
  paymentAllowance: { read: getPaymentAllowance, loads: () => [loadAllowances.join()] },
  /** The second factors that are set up. */
  authFactors: need(({ auth }) => auth.auth_factors, fetchAuthFactorsIO),
  contacts: need(({ contact }) => contact.items, loadContacts),
  company: need(({ company }) => company.content, loadCompany),
  significantControls: need(({ significantControl }) => significantControl.items, loadSignificantControls),
  notifications: need(({ notification }) => notification.notifications, loadNotifications),
  reportTypes: need(({ report }) => report.types, loadReportTypes),
  /** The platform's lists and limits, such as countries and the least first payment. */
  options: need(({ dictionary }) => dictionary.options, fetchOptionsIO),
  /** The bank details for manual transfers. */
  requisites: need(({ dictionary }) => dictionary.requisites, fetchRequisitesIO),
  transferProviders: need(({ dictionary }) => dictionary.transferProviders, fetchTransfersProvidersIO),
  bankAccounts: need(({ bankAccount }) => bankAccount.items, loadBankAccounts),
  /**
   * The accounts from which instant payments can be drawn. The store only lists their ids, so the accounts must be
   * known too.
   */
  linkedBankAccounts: need(
    ({ bankAccount }) => (isLoaded(bankAccount.items) ? bankAccount.trueLayerAccountIds : undefined),
    loadBankAccounts,
    loadTrueLayerAccounts,
  ),
  savingsPlans: need(({ recurringPayment }) => recurringPayment.directDebitSubscriptions, loadSavingsPlans),
  /** The savings plans that were chosen together with a portfolio. */
  quickStarts: need(({ portfolio }) => portfolio.quickstarts, loadQuickStarts),
  pendingOrders: need(({ pendingOrders }) => pendingOrders.items, loadPendingOrders),
  /** The ETF universe. */
  securities: need(({ securities }) => securities.items, fetchSecuritiesIO),
  collections: need(({ securities }) => securities.collections, fetchCollectionsIO),
  /** The managed and ready-made portfolios on offer, which the client's own follow. */
  presets: need(({ portfolio }) => portfolio.presets, loadPresets),
  /** The portfolios. Features decide which kinds are shown, so those must be known too. */
  portfolios: need(
    ({ features, portfolio }) => (isLoaded(features.items) ? portfolio.items : undefined),
    fetchFeaturesIO,
    loadPortfolios,
  ),
  /** One portfolio, with the effects of the last change. */
  latestPortfolio: {
    ...ofPortfolio(({ portfolio }, id) => (portfolio.outdated[id] ? undefined : id), fetchPortfolioIO),
    getFailureText: ({ portfolio }: RootState, { portfolioId }: OfPortfolio) =>
      portfolio.outdated[portfolioId]?.failureText,
  },
  /** The ETFs of a portfolio. */
  holdings: ofPortfolio(({ portfolio }, id) => portfolio.securities[id], loadPortfolioSecurities),
  /** The transfers into an ISA that are on their way. */
  isaTransfers: ofPortfolio(
    ({ portfolio }, id) => portfolio.transfers_from_nominees[id],
    loadPortfolioISATransfers,
  ),
  pensionTransfers: need(({ portfolio }) => portfolio.active_sipp_transfers, loadActiveSIPPTransfers),
}

export type NeedName = keyof typeof needs

type ParamsOf<Name extends NeedName> = Parameters<(typeof needs)[Name]['read']>[1]

/** The needs that can be read and loaded with parameters of this type. */
export type NeedOf<Params> = {
  [Name in NeedName]: Params extends ParamsOf<Name> ? Name : never
}[NeedName]

const getUnknown = (state: RootState, names: readonly NeedName[], of: unknown) =>
  names.map((name) => needs[name] as Need<unknown>).filter(({ read }) => !isLoaded(read(state, of)))

/** Whether all of this has ever loaded. */
export const isKnown = <Params>(state: RootState, names: readonly NeedOf<Params>[], of?: Params) =>
  getUnknown(state, names, of).length === 0

/** What to say when these can't be loaded, if not the usual words. */
export const getFailureText = (state: RootState, names: readonly NeedName[], of: unknown) =>
  getUnknown(state, names, of)
    .map((unknown) => unknown.getFailureText?.(state, of))
    .find(Boolean)

/** Loads what isn't known yet. Answers whether everything is known now. */
export const learn =
  <Params>(names: readonly NeedOf<Params>[], of?: Params) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const isSignedOut = session.watch()
    const getLoads = () => getUnknown(getState(), names, of).flatMap(({ loads }) => loads(of))
    // Tried twice, so that a short interruption doesn't lead to an error message.
    for (let tries = 0; tries < 2 && !isSignedOut() && getLoads().length > 0; tries += 1)
      await Promise.all(getLoads().map((load) => dispatch(load)))
    return getLoads().length === 0
  }

/**
 * For a press, a link or a sheet whose action depends on data: `dispatch(whenKnown(['client'], () => ...))`. Acts at
 * once when all of it is known. Otherwise it loads the data first, and acts unless the client has moved on; a toast
 * tells when the data can't be loaded.
 */
export const whenKnown =
  <Params>(names: readonly NeedOf<Params>[], act: () => unknown, of?: Params) =>
  (dispatch: AppDispatch, getState: () => RootState): unknown => {
    if (isKnown(getState(), names, of)) return act()
    const isSignedOut = session.watch()
    const hasMovedOn = watchShownScreen()
    return dispatch(learn(names, of)).then((isAllKnown) => {
      if (isSignedOut() || hasMovedOn()) return undefined
      return isAllKnown ? act() : NotificationService.showError(defaultErrorMessage)
    })
  }

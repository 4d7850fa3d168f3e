import type { HoldingKind } from '@/api'
import { defaultErrorMessage } from '@/api'
import { NotificationService, session, watchShownScreen } from '@/services'
import { loadBreakdown, loadHolding } from './analytics/loaders'
import { getHoldingAnalytics, getPortfolioAnalytics, isBreakdownMissing } from './analytics/selectors'
import { fetchAuthFactorsIO } from './auth/loaders'
import { loadBankAccounts, loadTrueLayerAccounts } from './bankAccount/loaders'
import { loadAllowances, loadClient, loadClientStats } from './client/loaders'
import { loadCompany } from './company/loaders'
import { loadContacts } from './contact/loaders'
import { fetchOptionsIO, fetchRequisitesIO, fetchTransfersProvidersIO } from './dictionary/loaders'
import { fetchFeaturesIO } from './features/loaders'
import { hasLoaded } from './loaded/selectors'
import type { LoadedField } from './loaded/slice'
import type { Loader } from './loader'
import { loadNotifications } from './notification/loaders'
import { loadPendingOrders } from './pendingOrders/loaders'
import { getPortfolioOutline } from './portfolio/detailSelectors'
import type { OfPortfolio } from './portfolio/loaders'
import {
  fetchPortfolioIO,
  loadActiveSIPPTransfers,
  loadOutline,
  loadPortfolioISATransfers,
  loadPortfolioSecurities,
  loadPortfolios,
  loadPresets,
  loadQuickStarts,
} from './portfolio/loaders'
import { isISA, isSIPP } from './portfolio/predicates'
import { getPaymentReference, getPortfolio } from './portfolio/selectors'
import { loadSavingsPlans } from './recurringPayment/loaders'
import { getReportLoader, loadReportTypes } from './report/loaders'
import { fetchCollectionsIO, fetchSecuritiesIO } from './securities/loaders'
import { loadSignificantControls } from './significantControl/loaders'
import type { AppDispatch, RootState } from './types'

interface Need<Of> {
  isKnown: (state: RootState, of: Of) => boolean
  loads: (of: Of) => ReturnType<Loader<Of, unknown>>[]
  /** What to say when it can't be loaded, where the usual words would mislead. */
  getFailureText?: (state: RootState, of: Of) => string | undefined
}

const need = (
  isKnown: (state: RootState) => boolean,
  ...loaders: Loader<void, unknown>[]
): Need<unknown> => ({ isKnown, loads: () => loaders.map((loader) => loader.join()) })

const loaded =
  (...fields: LoadedField[]) =>
  (state: RootState) =>
    fields.every((field) => hasLoaded(state, field))

const ofPortfolio = (
  isKnown: (state: RootState, portfolioId: number) => boolean,
  loader: Loader<OfPortfolio, unknown>,
): Need<OfPortfolio> => ({
  isKnown: (state, { portfolioId }) => isKnown(state, portfolioId),
  loads: ({ portfolioId }) => [loader.join({ portfolioId })],
})

interface OfAnalytics {
  portfolioId?: number
}

interface OfHolding extends OfAnalytics {
  id: number
  type: HoldingKind
}

/** Payments into any other portfolio count towards no allowance. */
const isPaymentAllowanceKnown = (state: RootState, { portfolioId }: OfPortfolio) => {
  const portfolio = getPortfolio(state, portfolioId)
  return !(isISA(portfolio) || isSIPP(portfolio)) || hasLoaded(state, 'client/allowances')
}

/** The client's statements, by which a report whose answer was lost is told from earlier ones. */
const reports: Need<unknown> = {
  isKnown: loaded('report/items'),
  loads: () => [(dispatch, getState) => dispatch(getReportLoader(getState()).join())],
}

/** Whatever a screen, a sheet, a journey or a press can need to know, and who loads it. */
const needs = {
  /** Which features are switched on. */
  features: need(loaded('features/items'), fetchFeaturesIO),
  client: need(({ client }) => client.content.id !== null, loadClient),
  clientStats: need(loaded('client/stats'), loadClientStats),
  allowances: need(loaded('client/allowances'), loadAllowances),
  /** The allowance that payments into a portfolio use up, where there is one. */
  paymentAllowance: { isKnown: isPaymentAllowanceKnown, loads: () => [loadAllowances.join()] },
  /** The second factors that are set up. */
  authFactors: need(({ auth }) => Boolean(auth.auth_factors), fetchAuthFactorsIO),
  contacts: need(loaded('contact/items'), loadContacts),
  company: need(({ company }) => Boolean(company.content), loadCompany),
  significantControls: need(loaded('significantControl/items'), loadSignificantControls),
  notifications: need(loaded('notification/notifications'), loadNotifications),
  reports,
  reportTypes: need(loaded('report/types'), loadReportTypes),
  /** The platform's lists and limits, such as countries and the least first payment. */
  options: need(loaded('dictionary/options'), fetchOptionsIO),
  /** The bank details for manual transfers. */
  requisites: need(loaded('dictionary/requisites'), fetchRequisitesIO),
  transferProviders: need(loaded('dictionary/transferProviders'), fetchTransfersProvidersIO),
  bankAccounts: need(loaded('bankAccount/items'), loadBankAccounts),
  /**
   * The accounts from which instant payments can be drawn. The store only lists their ids, so the accounts must be
   * known too.
   */
  linkedBankAccounts: need(
    loaded('bankAccount/items', 'bankAccount/trueLayerAccountIds'),
    loadBankAccounts,
    loadTrueLayerAccounts,
  ),
  savingsPlans: need(loaded('recurringPayment/directDebitSubscriptions'), loadSavingsPlans),
  /** The savings plans that were chosen together with a portfolio. */
  quickStarts: need(loaded('portfolio/quickstarts'), loadQuickStarts),
  pendingOrders: need(loaded('pendingOrders/items'), loadPendingOrders),
  /** The ETF universe. */
  securities: need(loaded('securities/items'), fetchSecuritiesIO),
  collections: need(loaded('securities/collections'), fetchCollectionsIO),
  /** The managed and ready-made portfolios on offer, which the client's own follow. */
  presets: need(loaded('portfolio/presets'), loadPresets),
  /** The portfolios. Features decide which kinds are shown, so those must be known too. */
  portfolios: need(loaded('features/items', 'portfolio/items'), fetchFeaturesIO, loadPortfolios),
  /** One portfolio, with the effects of the last change. */
  latestPortfolio: {
    ...ofPortfolio(({ portfolio }, id) => !portfolio.outdated[id], fetchPortfolioIO),
    getFailureText: ({ portfolio }: RootState, { portfolioId }: OfPortfolio) =>
      portfolio.outdated[portfolioId]?.failureText,
  },
  /** The portfolio may be newer than the list that the phone has. */
  paymentReference: ofPortfolio((state, id) => Boolean(getPaymentReference(state, id)), fetchPortfolioIO),
  /** The ETFs of a portfolio. */
  holdings: ofPortfolio(({ portfolio }, id) => Boolean(portfolio.securities[id]), loadPortfolioSecurities),
  /** The transfers into an ISA that are on their way. */
  isaTransfers: ofPortfolio(
    ({ portfolio }, id) => Boolean(portfolio.transfers_from_nominees[id]),
    loadPortfolioISATransfers,
  ),
  /** Where a portfolio's money lies; without a portfolio, the whole account's. */
  breakdown: {
    isKnown: (state: RootState, { portfolioId }: OfAnalytics) =>
      !isBreakdownMissing(getPortfolioAnalytics(state, portfolioId)),
    loads: ({ portfolioId }: OfAnalytics) => [loadBreakdown.join({ portfolio_id: portfolioId })],
  },
  /** How much the client owns of a company, region or sector. */
  holding: {
    isKnown: (state: RootState, slice: OfHolding) => Boolean(getHoldingAnalytics(state, slice)),
    loads: ({ portfolioId, ...slice }: OfHolding) => [
      loadHolding.join({ ...slice, portfolio_id: portfolioId }),
    ],
  },
  /** What the public link of a portfolio shows. */
  outline: ofPortfolio((state, id) => Boolean(getPortfolioOutline(state, id)), loadOutline),
  pensionTransfers: need(
    ({ portfolio }) => Boolean(portfolio.active_sipp_transfers),
    loadActiveSIPPTransfers,
  ),
}

export type NeedName = keyof typeof needs

type ParamsOf<Name extends NeedName> = Parameters<(typeof needs)[Name]['isKnown']>[1]

/** The needs that can be read and loaded with parameters of this type. */
export type NeedOf<Params> = {
  [Name in NeedName]: Params extends ParamsOf<Name> ? Name : never
}[NeedName]

const getUnknown = (state: RootState, names: readonly NeedName[], of: unknown) =>
  names.map((name) => needs[name] as Need<unknown>).filter((each) => !each.isKnown(state, of))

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

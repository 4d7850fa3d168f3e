import { AnalyticsActions } from './analytics'
import { AppActions } from './app'
import { AuthActions, getScope } from './auth'
import { BankAccountActions } from './bankAccount'
import { ClientActions, getClient } from './client'
import { CompanyActions } from './company'
import { ContactActions } from './contact'
import { HintActions } from './hints'
import { MarketingActions } from './marketing'
import { NavigationActions } from './navigation'
import { getCache, NetworkActions } from './network'
import { NotificationActions } from './notification'
import { OpenChangeActions } from './openChanges'
import { PanelActions } from './panel'
import { PendingOrderActions } from './pendingOrders'
import { PortfolioActions } from './portfolio'
import { ProjectionActions } from './projection'
import { QuestionnaireActions } from './questionnaire'
import { RecurringPaymentActions } from './recurringPayment'
import { ReportActions } from './report'
import { SecurityActions } from './securities'
import { SignificantControlActions } from './significantControl'
import { StoryActions } from './story'
import { TransactionActions } from './transaction'

/**
 * What the rooms above the store read from it and tell it, by way of `StoreService.links`:
 * `store.dispatch(links.setCache({ ... }))`, `links.getClient(store.getState())`.
 */
export const links = {
  getClient,
  getScope,
  getCache,
  setCache: NetworkActions.setCache,
  setAPIVersionDeprecated: AppActions.setAPIVersionDeprecated,
  loginSuccess: AuthActions.loginSuccess,
  logout: AuthActions.logout,

  /**
   * Dispatched in this order when a client signs out: everything that belongs to that client. Dictionary,
   * feature flags and the ETF range belong to the platform and stay.
   */
  resets: [
    AnalyticsActions.reset,
    AppActions.reset,
    AuthActions.reset,
    ClientActions.reset,
    ContactActions.reset,
    MarketingActions.reset,
    NavigationActions.reset,
    NotificationActions.reset,
    PanelActions.reset,
    PortfolioActions.reset,
    QuestionnaireActions.reset,
    ReportActions.reset,
    StoryActions.reset,
    TransactionActions.reset,
    NetworkActions.reset,
    CompanyActions.reset,
    BankAccountActions.reset,
    RecurringPaymentActions.reset,
    PendingOrderActions.reset,
    OpenChangeActions.reset,
    SignificantControlActions.reset,
    ProjectionActions.reset,
    HintActions.reset,
    SecurityActions.forgetViewed,
  ],
}

export type StoreLinks = typeof links & {
  /** Writes to the disk at once what else waits for a moment. */
  flush: () => Promise<void>
}

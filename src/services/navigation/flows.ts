/*
 * Names the guided journeys and derives, from the `FlowEvents` table that the families fill, the
 * types for what their screens report. A family that adds a screen there widens these types
 * without a change here. The mapped types pair each screen with its own events, so a mismatched
 * pair fails to compile.
 */
import type { FlowEvents } from './routes'

/** The guided journeys. Their tables stand in `flows/`. */
export type FlowName =
  | 'auth-2fa-login'
  | 'client-activate2FA'
  | 'client-after-login'
  | 'client-disable2FA'
  | 'client-edit-phone'
  | 'client-isa-declaration'
  | 'client-logout2FA'
  | 'client-new'
  | 'client-recovery-code'
  | 'client-registration'
  | 'client-setup2FA-v2'
  | 'client-setup2FA-v3'
  | 'client-sipp-declaration'
  | 'client-support'
  | 'money-direct-debit'
  | 'money-manual-payment'
  | 'money-recurring-payment-setup'
  | 'money-recurring-payment-stop'
  | 'money-truelayer-payment'
  | 'money-truelayer-setup-bank'
  | 'money-withdraw-funds'
  | 'portfolio-auto-invest'
  | 'portfolio-create'
  | 'portfolio-create-order'
  | 'portfolio-create-self-selected-dashboard'
  | 'portfolio-create-self-selected-etf-range'
  | 'portfolio-edit-diy-etf-range'
  | 'portfolio-edit-diy-quick-start'
  | 'portfolio-edit-diy-universe'
  | 'portfolio-edit-diy-weights'
  | 'portfolio-edit-managed'
  | 'portfolio-rebalancing'
  | 'portfolio-retake-questionnaire'
  | 'portfolio-show-order'
  | 'portfolio-transfer-isa'
  | 'portfolio-transfer-isa-dashboard'
  | 'portfolio-transfer-isa-prefilled'
  | 'portfolio-transfer-sipp'
  | 'portfolio-transfer-sipp-dashboard'
  | 'portfolio-yearly-review'

/**
 * Only screens with an entry in `FlowEvents`; a route that reports nothing is not among them.
 */
export type FlowScreen = keyof FlowEvents

/**
 * The events of all screens in one union, no longer tied to a screen: 'details' fits here, but in
 * a `FlowReport` not beside PortfolioAnswersScreen.
 */
export type FlowEvent = FlowEvents[FlowScreen]

/** A screen with one of its own events. */
export type FlowReport = { [Screen in FlowScreen]: { screen: Screen; event: FlowEvents[Screen] } }[FlowScreen]

/** Where a journey begins: at its start, or as if a screen had reported. */
export type FlowEntry =
  | { screen?: undefined; event?: FlowEvent }
  | { [Screen in FlowScreen]: { screen: Screen; event?: FlowEvents[Screen] } }[FlowScreen]

export type Parameters = Record<string, unknown>

/** One product-analytics service. */
export interface AnalyticPlugin {
  init: () => Promise<void>
  identifyClient: (client: { clientId: string }) => Promise<void>
  trackEvent: (name: string, parameters?: Parameters) => Promise<void>
  trackScreen: (name: string, parameters?: Parameters) => Promise<void>
  /** The client has signed out. */
  reset: () => Promise<void>
}

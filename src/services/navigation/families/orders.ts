/** What stands in the way of an order, or of editing a portfolio. */
export type RestrictionType =
  'PORTFOLIO' | 'SECURITY' | 'WITHDRAWAL' | 'UNSETTLED_TRADES' | 'NO_TRADING' | 'EDIT'

/**
 * Each screen here stands in both maps under the same name: the first tells what it is opened
 * with, the second what it can report. Renaming one means renaming both.
 */
declare module '../routes' {
  interface TunnelsRoutes {
    /**
     * A sale is the one side that can be named in advance; otherwise `type` is left out.
     */
    BuySellScreen: { portfolioId: number; securityId?: number; type?: 'SELL' }
    ReviewOrderScreen: { orderId: number }
    RestrictionScreen: { type: RestrictionType }
    AutoInvestOffScreen: { portfolioId: number }
    OrdersPlacedScreen: { portfolioId: number; securityId?: number }
    TradingWarningScreen: { errorMessage?: string }
    ApproveCancellationScreen: { portfolioId: number }
    SuccessCancellationScreen: undefined
  }

  interface FlowEvents {
    BuySellScreen: 'next' | 'FAILED'
    ReviewOrderScreen: 'next' | 'FAILED'
    RestrictionScreen: 'next' | 'support'
    AutoInvestOffScreen: 'next'
    OrdersPlacedScreen: 'next' | 'back'
    TradingWarningScreen: 'next'
    /**
     * "changed" is an outcome apart from "FAILED", so a flow can answer the two differently.
     */
    ApproveCancellationScreen: 'next' | 'changed' | 'FAILED'
    SuccessCancellationScreen: 'next'
  }
}

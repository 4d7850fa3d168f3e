/*
 * Adds the withdrawal screens to the shared maps.
 */
import type { Decimal } from '@/api'

declare module '../routes' {
  interface TunnelsRoutes {
    WithdrawFundsScreen: { portfolioId: number }
    /**
     * The amount is required here, so it must be known before this screen opens.
     */
    ISALimitScreen: { portfolioId: number; debit: Decimal }
  }

  interface FlowEvents {
    WithdrawFundsScreen: 'details' | 'confirm' | 'support'
    ISALimitScreen: 'confirm'
  }
}

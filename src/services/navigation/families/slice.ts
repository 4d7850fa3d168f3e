import type { HoldingKind } from '@/api'

declare module '../routes' {
  interface EntitiesRoutes {
    SecuritySliceScreen: { securityId: number; portfolioId: number }
    /** Without a portfolio: across all of them. */
    HoldingScreen: { holdingId: number; type: HoldingKind; portfolioId?: number }
  }
}
